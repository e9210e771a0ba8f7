import { questionsOfSchedule, questionsOfStart } from './orderQuestions';

const changeMode = 'charging.pop.changeMode';
const workMode = 'charging.pop.workModeTips';

test.each([
  ['READY_TO_CHARGE', 'GENERAL_MODE', 'GREEN_CHARGE', []],
  ['READY_TO_CHARGE', 'ECONOMIC_MODE', 'FAST_CHARGE', [workMode]],
  ['SCHEDULE', 'GENERAL_MODE', 'FAST_CHARGE', []],
  ['SCHEDULE_CHARGING', 'ECONOMIC_MODE', 'FAST_CHARGE', [changeMode]],
  ['SCHEDULE_CHARGING', 'ECONOMIC_MODE', 'GREEN_CHARGE', [changeMode, workMode]],
] as const)('to start in %s with the inverter in %s and %s', (status, mode, chosen, questions) => {
  expect(questionsOfStart(status, mode, chosen)).toEqual(questions);
});

const group = (startTime: string, endTime: string, chargingModeSelection = 2) => ({
  ...{ timeArrayId: startTime, timeEnable: true, startTime, endTime, chargingModeSelection },
});
const overlap = 'directConnection.chargeManager.daySelectError';

test.each([
  ['at night', 'READY_TO_CHARGE', [group('22:00', '06:00'), group('05:00', '07:00')], [], overlap],
  ['that touch', 'CHARGING', [group('08:00', '12:00'), group('12:00', '14:00')], [changeMode], undefined],
  ['of which one is green', 'FINISHED', [group('08:00', '12:00', 3), group('11:00', '14:00')], [workMode], undefined],
] as const)('to follow times %s in %s', (_, status, groups, questions, refusal) => {
  expect(questionsOfSchedule(status, 'ECONOMIC_MODE', groups)).toEqual({ questions, refusal });
});
