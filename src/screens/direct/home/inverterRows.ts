import { quantityText } from '@/core/format/formatHelpers';
import type { directConnect } from '@/core/session/sessionGlobals';
import { dealUpPowerPct03Result } from '@/device/directSettings/directSettingUtil';
import { charsAt } from '@/device/identity/charsAt';
import { InverterWorkMode } from '@/device/identity/InverterWorkMode';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import type { FieldValues } from '@/device/protocol/registerRuns';
import type { SettingOption } from '@/device/settings/settingTypes';
import { getBatteryModelList, getSafeSettingList, getWorkModeList } from '@/device/settings/table/settingOptionLists';
import type { TextKey } from '@/i18n/dictionary';

type Device = Pick<typeof directConnect, 'sn' | 'deviceRole' | 'antiRefluxState'>;

export interface InfoRow {
  title: string;
  /** Empty when it is not known. */
  value: string;
  canCopy?: boolean;
}

const follower = 1;

function factsOf({ sn, deviceRole, antiRefluxState }: Device) {
  const { xiang: phases } = new SNParseUtil().parse(sn);
  const isStorage = charsAt(sn, 3) === '1';
  return {
    isStorage,
    hasMeter: isStorage && deviceRole !== follower,
    hasUnbalancedOutput: isStorage && phases === 3,
    hasLimit: deviceRole !== follower,
    isLimited: deviceRole !== follower && antiRefluxState === 1,
    hasCtRatio: !isStorage && phases === 1,
    hasGridType: !isStorage && phases === 3,
  };
}

/** The fields that `inverterRows` needs. */
export function inverterFields(device: Device): string[] {
  const facts = factsOf(device);
  return [
    'safetySetting',
    ...(facts.isStorage ? ['workMode', 'batteryMode', 'batteryCommState'] : []),
    ...(facts.hasMeter ? ['MeterStatus'] : []),
    ...(facts.hasUnbalancedOutput ? ['connectionUnbalanceOut'] : []),
    ...(facts.isLimited ? ['upPowerPct', 'systemRatedPower'] : []),
    ...(facts.hasCtRatio ? ['ctRate'] : []),
    ...(facts.hasGridType ? ['joinNetType'] : []),
  ];
}

export const nameOf = (options: readonly SettingOption[], value: unknown) =>
  options.find((each) => each.value === value)?.text;

export const workModeOf = (sn: string, value: unknown) =>
  nameOf(getWorkModeList(sn, undefined, true), value) ??
  Object.values(InverterWorkMode).find(({ bytes }) => bytes === value)?.langCodeKey;

/** A number with its unit behind it, as the user's language writes both. */
function spaced(text = ''): string {
  const [, number, unit] = /^(-?[\d.]+)(.*)$/.exec(text) ?? [];
  return number ? quantityText(number, unit) : text;
}

/** What an inverter tells of itself, for people. */
export function inverterRows(device: Device, values: FieldValues, t: (key: TextKey) => string): InfoRow[] {
  const { sn, antiRefluxState } = device;
  const facts = factsOf(device);
  const { subBrand, standardPower = '', productType } = new SNParseUtil().parse(sn);
  const isKnown = (name: string) => values[name] !== undefined && values[name] !== null;

  /** By whether the value is the given one. */
  const either = (value: unknown, expected: number, yes: TextKey, no: TextKey) => {
    if (value === undefined || value === null) return '';
    return t(value === expected ? yes : no);
  };
  const named = (name?: string) => (name ? t(name as TextKey) : '');
  const row = (title: TextKey, value: string) => ({ title: t(title), value });

  const limit = dealUpPowerPct03Result({ sn, deviceType: productType!, standardPower }, values, true);
  return [
    { title: 'SN', value: sn, canCopy: true },
    row('directConnection.index.safetyCode', named(nameOf(getSafeSettingList(sn), values.safetySetting))),
    facts.isStorage && row('inverter.workMode', named(workModeOf(sn, values.workMode))),
    row('directConnection.index.inverterModel', subBrand ?? ''),
    row('directConnection.index.standardPower', spaced(standardPower)),
    facts.isStorage && row('inverter.batteryMode', named(nameOf(getBatteryModelList(sn), values.batteryMode))),
    facts.isStorage &&
      row('directConnection.index.BMSStatus', either(values.batteryCommState, 0, 'device.normal', 'station.fail')),
    facts.hasMeter &&
      row('directConnection.index.meterStatus', either(values.MeterStatus, 1, 'device.normal', 'station.fail')),
    facts.hasUnbalancedOutput &&
      row(
        'directConnection.index.OnGridUnbalancedOutput',
        either(values.connectionUnbalanceOut, 1, 'directConnection.index.open', 'paramsSetting.switchOff'),
      ),
    facts.hasLimit &&
      row(
        'directConnection.index.exportLimit',
        either(antiRefluxState, 0, 'paramsSetting.switchOff', 'directConnection.index.open'),
      ),
    facts.isLimited &&
      row(limit.oldTitileFlag ? 'directConnection.index.feedInGrid' : 'inverter.upPowerPct', spaced(limit.value)),
    facts.hasCtRatio && row('directConnection.index.CTratio', isKnown('ctRate') ? `${values.ctRate}:1` : ''),
    facts.hasGridType &&
      row(
        'directConnection.index.gridType',
        either(values.joinNetType, 1, 'directConnection.index.Delta', 'directConnection.index.Wye'),
      ),
  ].filter((each) => each !== false);
}
