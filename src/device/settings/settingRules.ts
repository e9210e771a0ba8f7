import { i18nFormat } from '@/core/i18n/i18nCore';
import type { TextKey } from '@/i18n/dictionary';
import { newAndOldMachines } from '../capabilities/deviceFeatures';
import { kindOf } from '../identity/familyOf';
import type { RegisterField } from '../protocol/registerAddressMap';
import type { Command, RenewedValue, SettingEdits } from './commandTypes';
import { gen2GridPages, gridPages } from './gridPages';
import { coupledScan } from './pvInputs';
import type { CurrentValue, SettingCode, SettingContext, SettingSection } from './settingTypes';
import { sharedSections } from './sharedSections';

/** What settings have to do with others, on whichever page they stand. */
export interface SettingRule {
  codes: readonly SettingCode[];
  /** What the rule looks at besides; read with its settings. */
  reads?: readonly RegisterField[];
  /** Settings without a row of their own: the rows of `codes` draw them. */
  holds?: readonly SettingCode[];
  /**
   * What a change brings along for as long as it stands, also where the device holds it already; undefined takes a
   * change back.
   */
  couple?(changed: SettingCode, context: SettingContext): SettingEdits;
  /** Why these changes cannot be sent. */
  refuse?(edits: SettingEdits, context: SettingContext): TextKey | undefined;
  /** What is written with them. */
  alongWith?(edits: SettingEdits, context: SettingContext): readonly Command[];
}

const is = (value: CurrentValue, wanted: number) => String(value) === String(wanted);

/** No register takes it, so nothing is written beside what the device has not told. */
const unknown = Number.NaN;

const codesOf = (sections: readonly SettingSection[]) => sections.flatMap(({ options }) => options.flat());

/** Switch 14a, remote control through the DI port and a generator behind a transfer switch exclude each other. */
const inputConflict: SettingRule = {
  codes: ['Switch_14a', 'DIPortSetting', 'DieselSelectionOfAccessMethod'],
  reads: ['Switch_14a', 'DIPortSetting', 'DieselSelectionOfAccessMethod'],
  refuse(edits, { sn, current, read }) {
    const kind = kindOf(sn);
    const isHybrid = kind === 'hybrid';
    const hasInputs = isHybrid || kind === 'secondHybrid';
    const hasSwitch = isHybrid && is(read('DieselSelectionOfAccessMethod'), 2);
    const hasDrm = hasInputs && is(current('DIPortSetting'), 1);
    const has14a = hasInputs && is(current('Switch_14a'), 1);

    if (is(edits.Switch_14a, 1)) {
      if (hasSwitch) return 'Switch14aOnWithATSTips';
      if (hasDrm) return 'Switch14aOnWithDRMTips';
    }
    if (is(edits.DIPortSetting, 1)) {
      if (hasSwitch) return 'DRMWithATSOnTips';
      if (has14a) return 'DRMWithSwitch14aOnTips';
    }
    if (is(edits.DieselSelectionOfAccessMethod, 2) && isHybrid) {
      if (hasDrm) return 'ATSWithDRMOnTips';
      if (has14a) return 'ATSWithSwitch14aOnTips';
    }
    return undefined;
  },
};

/** A device by itself has nobody whose silence it could watch for. */
const watchdog: SettingRule = {
  codes: ['deviceRole'],
  couple: (_, { current, read }) =>
    is(current('deviceRole'), 0) && !is(read('deviceRole'), 0) ? { commsWatchDog: 0 } : {},
};

const inputs: SettingRule = {
  codes: ['MPPTConnection'],
  couple(_, { sn, current, read }) {
    const word = current('MPPTScanning');
    if (!is(current('MPPTConnection'), 1) || word === undefined || word === null) return {};
    const next = coupledScan(Number(word), sn);
    return { MPPTScanning: is(read('MPPTScanning'), next) ? undefined : next };
  },
};

/** Grid codes hold once the device is told to put them into force. Trip times count in periods of the grid code's. */
const gridCodes: SettingRule = {
  codes: [gridPages, gen2GridPages].flatMap((pages) => Object.values(pages).flatMap(({ options }) => codesOf(options))),
  reads: ['safetySetting'],
  alongWith: () => [{ field: 'safeParamsEnable', value: 1 }],
};

/** How the generator is wired is written with whatever is changed. The grid port knows no automatic mode. */
const generator: SettingRule = {
  codes: codesOf(sharedSections.dieselParams),
  couple(changed, { current, read }) {
    if (changed !== 'DieselSelectionOfAccessMethod' || !is(current(changed), 3)) return {};
    return { DieselControlModel: is(read('DieselControlModel'), 0) ? undefined : 0 };
  },
  alongWith({ DieselSelectionOfAccessMethod: changed }, { read }) {
    if (changed !== undefined) return [];
    const field = 'DieselSelectionOfAccessMethod';
    // Somebody may have wired it anew since the page was read.
    const renewed: RenewedValue = { reads: [field], valueFor: (held) => Number(held[field] ?? unknown) };
    return [{ field, value: read(field) ?? unknown, renewed }];
  },
};

const switchOff = (code: 'quickSwitch' | 'LoadControlMode', title: TextKey, value: TextKey): Command => ({
  field: code,
  value: 0,
  lines: [{ code, title: i18nFormat(title), value: i18nFormat(value) }],
});

/** The output DO1 serves the load control or the quick switch. Older machines have to leave one for the other. */
const output: SettingRule = {
  codes: ['LoadControlMode', 'quickSwitch'],
  alongWith(edits, { sn, link, read }) {
    if (link === 'direct') return [];
    const versions = { HardwareVersion1: read('HardwareVersion1'), HardwareVersion2: read('HardwareVersion2') };
    const isOld = newAndOldMachines(sn, versions);
    const commands: Command[] = [];
    if (edits.LoadControlMode !== undefined) {
      if (isOld && is(read('LoadControlMode'), 0)) {
        const title = 'directConnection.inverterRoleSetting.quickSwitch';
        commands.push(switchOff('quickSwitch', title, 'paramsSetting.switchOff'));
      }
      commands.push({ field: 'Do1Value', value: 2 });
    }
    if (edits.quickSwitch !== undefined) {
      if (isOld && is(read('quickSwitch'), 0) && !is(read('LoadControlMode'), 0)) {
        commands.push(switchOff('LoadControlMode', 'LoadControlMode', 'LoadControlMode.Off'));
      }
      commands.push({ field: 'Do1Value', value: 1 });
    }
    return commands;
  },
};

/** The shares of the ripple-control receiver stand in the row of its mode. */
const relays: SettingRule = {
  codes: ['RCRMode'],
  holds: ['RCRPercentDefault', 'RCRPercentK1', 'RCRPercentK2', 'RCRPercentK3', 'RCRPercentK4'],
};

/** Another network has another password. The device takes both together and then joins. */
const network: SettingRule = {
  codes: ['wifiName', 'wifiPassword'],
  couple(changed, { current, read }) {
    if (changed !== 'wifiName') return {};
    return { wifiPassword: current('wifiName') === read('wifiName') ? undefined : '' };
  },
  alongWith: (edits, { read }) => [
    ...(['wifiName', 'wifiPassword'] as const)
      .filter((field) => edits[field] === undefined)
      .map((field) => ({ field, value: read(field) ?? unknown })),
    { field: 'startNetwork', value: 1 },
  ],
};

/** The limit is a share of the whole system's power on a parallel master. */
const exportLimit: SettingRule = { codes: ['upPowerPct'], reads: ['systemRatedPower'] };

export const settingRules: readonly SettingRule[] = [
  inputConflict,
  watchdog,
  inputs,
  gridCodes,
  generator,
  output,
  relays,
  network,
  exportLimit,
];

/** The rules that concern one of these settings. */
export const rulesFor = (codes: readonly SettingCode[]) =>
  settingRules.filter((rule) => rule.codes.some((code) => codes.includes(code)));
