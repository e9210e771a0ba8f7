import type { CommandRules } from '../commands';

const [manual, smart] = ['1', '2'];
/** Each starts the load by a measure of its own, and only one of them does so. */
export const triggers = ['controlTypeMode3', 'controlTypeMode3SOC'] as const;
type Trigger = (typeof triggers)[number];
const otherThan = (code: string) => triggers.find((trigger) => trigger !== code) as Trigger;
const isTrigger = (code: string) => triggers.some((trigger) => trigger === code);

const thresholds = { controlTypeMode3: 'exportPowerThresholdMode3', controlTypeMode3SOC: 'startSocMode3' } as const;
const [once, daily] = ['onceRunTimeMinMode3', 'onedayRunTimeMaxMode3'];
const shared = [once, daily, 'importPowerThresholdMode3', 'recoverySocMode3'];

/** What belongs to a trigger that is on. */
export const triggerRows = (trigger: Trigger) => [thresholds[trigger], ...shared];

/** The settings of a load that an inverter switches: by hand, or smartly by one of two triggers. */
export const loadRules = {
  codes: [
    'loadControlMode',
    'manualModeRelayStatus',
    ...triggers,
    thresholds.controlTypeMode3,
    ...shared,
    thresholds.controlTypeMode3SOC,
    'timingControl',
  ],
  writesInOrder: true,
  shows(code, textOf) {
    if (code === 'loadControlMode') return true;
    const mode = textOf('loadControlMode');
    if (code === 'manualModeRelayStatus') return mode === manual;
    const owners = triggers.filter((trigger) => triggerRows(trigger).includes(code));
    return mode === smart && (!owners.length || owners.some((trigger) => textOf(trigger) === '1'));
  },
  // The threshold of a trigger that gives way to the other one.
  writesHidden: (code, edits) =>
    triggers.some((trigger) => thresholds[trigger] === code && edits[otherThan(trigger)] === '1'),
  // One that isn't known may be on.
  couple: (code, value, textOf) =>
    isTrigger(code) && value === '1' && textOf(otherThan(code)) !== '0' ? { [otherThan(code)]: '0' } : undefined,
  check: (code, textOf) =>
    [once, daily].includes(code) && !(textOf(once) && textOf(daily) && Number(textOf(daily)) > Number(textOf(once)))
      ? 'timeMaxOvertimeMin'
      : undefined,
} satisfies CommandRules;
