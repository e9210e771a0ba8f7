import { type AlarmPlace, alarmQuery } from './alarmQuery';

const empty = {
  text: '',
  beginQueryTime: '',
  endQueryTime: '',
  alarmId: '',
  alarmName: '',
  stationId: '',
  alarmType: [],
};
const typed = {
  search: 'arc',
  alarmName: 'fault',
  alarmId: 'E30',
  dateTime: ['2027-06-01', '2027-06-10'],
  type: ['INFO', 'ERROR'],
};
const narrowed = {
  ...empty,
  beginQueryTime: '2027-06-01',
  endQueryTime: '2027-06-10',
  alarmId: 'E30',
  alarmType: ['INFO', 'ERROR'],
};

it.each<[AlarmPlace, string | undefined, object, object | null]>([
  ['everywhere', undefined, {}, empty],
  ['everywhere', undefined, typed, { ...narrowed, text: 'arc', alarmName: 'fault' }],
  ['station', 'st-1', typed, { ...narrowed, text: 'arc', alarmName: 'fault', stationId: 'st-1' }],
  ['device', 'A11', typed, { ...narrowed, text: 'A11', alarmName: 'arc', stationId: 'st-2' }],
  // Without its id the alarms of everybody would show.
  ['station', '', {}, null],
  ['device', '', {}, null],
])('%s %s asks for what was typed', (place, id, filter, expected) => {
  expect(alarmQuery(filter, place, id, 'st-2')).toEqual(expected);
});
