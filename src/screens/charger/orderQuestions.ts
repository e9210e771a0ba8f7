import type { ChargerTimeGroup } from '@/api/deviceApi';
import { isTimeOverlap } from '@/device/capabilities/timeOverlap';
import type { TextKey } from '@/i18n/dictionary';
import { type ChargeModeName, runModes } from './chargeStatus';

const changeMode: TextKey = 'charging.pop.changeMode';
/** The inverter may have its export limit on, with which charging can stop. */
const otherWorkMode: TextKey = 'charging.pop.workModeTips';

const isGeneral = (workMode: string) => workMode === 'GENERAL_MODE';

/** What the user has to agree to before charging starts now. */
export function questionsOfStart(status: string, workMode: string, mode: ChargeModeName): TextKey[] {
  const endsSchedule = status === 'SCHEDULE_CHARGING';
  const asksWorkMode = !isGeneral(workMode) && (!endsSchedule || mode === 'GREEN_CHARGE');
  return [...(endsSchedule ? [changeMode] : []), ...(asksWorkMode ? [otherWorkMode] : [])];
}

/** The same before the charger follows its schedule, and what keeps it from that once all is agreed to. */
export function questionsOfSchedule(
  status: string,
  workMode: string,
  groups: readonly ChargerTimeGroup[],
): { questions: TextKey[]; refusal?: TextKey } {
  const isGreen = groups.some(({ chargingModeSelection }) => chargingModeSelection === runModes.GREEN_CHARGE);
  const asksWorkMode = isGreen && !isGeneral(workMode);
  const finding = (!asksWorkMode && isTimeOverlap(groups)) || undefined;
  return {
    questions: [...(status === 'CHARGING' ? [changeMode] : []), ...(asksWorkMode ? [otherWorkMode] : [])],
    refusal: finding?.tip,
  };
}
