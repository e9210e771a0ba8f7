import type { CommandRules } from '../commands';

const [manual, smart] = ['1', '2'];
/** Each starts the load by a measure of its own, and only one of them does so. */
const triggers = { controlTypeMode3: 'controlTypeMode3SOC', controlTypeMode3SOC: 'controlTypeMode3' } as const;
type Trigger = keyof typeof triggers;
const isTrigger = (code: string): code is Trigger => code in triggers;

const thresholds = { controlTypeMode3: 'exportPowerThresholdMode3', controlTypeMode3SOC: 'startSocMode3' } as const;
const [once, daily] = ['onceRunTimeMinMode3', 'onedayRunTimeMaxMode3'];
const shared = [once, daily, 'importPowerThresholdMode3', 'recoverySocMode3'];

const back = (codes: readonly string[]) => Object.fromEntries(codes.map((code) => [code, undefined]));
const smartCodes = [...Object.keys(triggers), ...Object.values(thresholds), ...shared];

/** The settings of a load that an inverter switches: by hand, or smartly by one of two triggers. */
export const loadRules = {
  codes: ['loadControlMode', 'manualModeRelayStatus', ...smartCodes, 'timingControl'],
  couple(code, value, textOf) {
    if (code === 'loadControlMode') {
      return { ...(value !== manual && back(['manualModeRelayStatus'])), ...(value !== smart && back(smartCodes)) };
    }
    if (!isTrigger(code)) return {};
    const other = triggers[code];
    // One that isn't known may be on.
    if (value === '1') return textOf(other) === '0' ? {} : { [other]: '0' };
    return back([thresholds[code], ...(textOf(other) === '1' ? [] : shared)]);
  },
  check: (code, textOf) =>
    [once, daily].includes(code) && !(textOf(once) && textOf(daily) && Number(textOf(daily)) > Number(textOf(once)))
      ? 'timeMaxOvertimeMin'
      : undefined,
} satisfies CommandRules;

/** What belongs to a trigger that is on. */
export const triggerRows = (trigger: Trigger) => [thresholds[trigger], ...shared];
