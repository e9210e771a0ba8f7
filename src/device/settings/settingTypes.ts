import type { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import type { RouteName } from '@/core/navigation/RouteParams';
import type { TextKey } from '@/i18n/dictionary';
import type { ByteRule } from '../capabilities/checkByteParts';
import type { SerialRule } from '../capabilities/judgeBySnEquation';
import type { RegisterField } from '../protocol/registerAddressMap';
import type { judgeFnMap } from './judgeFnMap';

/** The bits of the register `customSwitch`, bit 0 first. */
export const switchBits = [
  'backUpDelay',
  'selfCheck',
  'backupBox',
  'outputDelay',
  'balancing',
  'GFCI',
  'activeIsland',
  'parallel',
  'fun8',
  'fun7',
  'fun6',
  'fun5',
  'fun4',
  'fun3',
  'fun2',
  'fun1',
] as const;
export type SwitchBit = (typeof switchBits)[number];

/** Settings whose code names no register: their own pages read and write them. */
type PageCode =
  | 'timeRange'
  | 'toUPowerChargeLimit'
  | 'toUOutputTargetPower'
  | 'toUChargingEndSoc'
  | 'toUDischargeEndSoc'
  | 'toUPVForbidden'
  | 'autoTest'
  | 'chargeManager'
  | 'toUManager'
  | 'OvershootSlope'
  | 'TimingControll'
  | 'powerOn'
  | 'powerOff'
  | 'antiRefluxStateModel';

export type SettingCode = RegisterField | SwitchBit | PageCode;

/** What a condition may ask about the device itself. */
export type DeviceFact = 'sn' | 'deviceType' | 'phase' | 'modelType';

type Blank = '' | ' ';
export type VersionRule = `${'arm' | 'dsp' | 'hardVer'}${Blank}${'>=' | '=' | '<'}${Blank}${number}`;
export type RangeText = `${'[' | '('}${number},${Blank}${number}${']' | ')'}` | `[${number}, ∞)`;

/** `always`: judged also for the families to which `versionMatters` does not apply. */
interface VersionCondition {
  type: 'judgeByVersion';
  rule: VersionRule;
  always?: boolean;
}

export type SettingCondition =
  | { settingCode: SettingCode | DeviceFact; value: number | readonly number[] | readonly string[] }
  | { settingCode: SettingCode | DeviceFact; notEqualValue: number }
  | { type: 'pattern'; settingCode: SettingCode | DeviceFact; value: RegExp }
  | { type: 'fun'; settingCode: SettingCode | DeviceFact; funKey: keyof typeof judgeFnMap }
  | VersionCondition
  | { type: 'juedeBySnChar'; rule: SerialRule }
  | { type: 'juedeByParseValue'; rule: ByteRule }
  /** Always holds. */
  | { type: 'judgeByDeviceInfo' | 'judgeByOdm' };

export type CurrentValue = number | string | null | undefined;

/** All that the rules of a setting may look at, alike for the cloud and the direct link. */
export interface SettingContext {
  sn: string;
  link: 'cloud' | 'direct';
  deviceType: InverterTypeEnum;
  phase?: number;
  /** The model name of a smart meter. */
  modelType?: string;
  /** 0 independent, 1 parallel slave, 2 parallel master; absent when not known. */
  deviceRole?: number;
  /** The device's own rated power in kW. */
  ratedPower?: number;
  /** The rated power of the whole parallel system in kW, as its master tells it. */
  systemRatedPower?: number;
  /** The rated power in W that the device list gives for the model. */
  capacity?: number;
  /** Firmware versions, such as 3.15. */
  arm: number;
  dsp: number;
  /** The intelligent-mode page offers the import limit to every device. */
  intelligentMode?: true;
  /** A setting's value as it is shown: the pending edit, else the answer of an option page, else the value read. */
  current(code: SettingCode): CurrentValue;
  /** The value last read, whatever is being edited. */
  read(code: SettingCode): CurrentValue;
}

/** Alike in every language: "DHCP", "9600", the name of a battery. */
export type Label = string & { readonly isLabel: true };
export type SettingText = TextKey | Label;

/** What is wrong with an input: texts to be shown one after the other. */
export type SettingMessage = readonly (SettingText | { key: TextKey; xxx: string })[];

export type PerDevice<T> = T | ((context: SettingContext) => T);

/** The conditions under which an item is shown; none: always. */
export type Visibility =
  readonly SettingCondition[] | ((context: SettingContext) => readonly SettingCondition[] | 'hidden');

export interface SettingOption {
  value: number;
  text: SettingText;
  desc?: TextKey;
  color?: string;
}

interface Common {
  title: PerDevice<SettingText>;
  prejudgement?: Visibility;
  /** false: firmware conditions hold for every series, not only for those named in `judgeByVersion`. */
  stepVersionCheck?: false;
  /** Help text behind the info icon, or the page that it opens. */
  extraDesc?: TextKey | { route: RouteName };
  /** The register to write when it is not the one named like the setting. */
  submitSettingCode?: RegisterField;
  /** Draws a star before the title. */
  isRequired?: true;
  /** Shown, not changed. */
  showOnly?: PerDevice<boolean>;
}

/** The range text is the rule: bounds, decimals, placeholder and message follow from it. */
export interface NumberSetting extends Common {
  /** A number without a type has no row of its own: another setting's row draws it. */
  type: 'float' | 'range' | '';
  settingValueDesc: PerDevice<RangeText | ''>;
  settingValueUnit: PerDevice<string>;
  /** Register value = shown value x coefficient. */
  settingValueCoeff: 1 | 2 | 10 | 100 | 1000 | 22.624;
  /** Set when the register value is not just shown value x coefficient. */
  conversion?: 'exportLimit' | 'protectionPeriods';
  /** How the range message writes the range: ": [0, 5]" unless said otherwise. "bare" leaves out the words before it. */
  rangeStyle?: 'hyphen' | 'bare';
  /** "7.50" is 7.5, also through the cloud. */
  isNumberJudged?: true;
  /** Typed in digits alone, without leading zeros. */
  isPlain?: true;
  /** While it is shown empty, nothing of the page can be sent. */
  isNeeded?: true;
  /** A test beyond the range: the message key, or nothing when the value is good. */
  crossCheck?: (value: number, context: SettingContext) => TextKey | undefined;
}

export interface SwitchSetting extends Common {
  type: 'switch';
  options?: readonly SettingOption[];
}

export interface ChoiceSetting extends Common {
  type: 'picker' | 'RCRMode_picker';
  options: PerDevice<readonly SettingOption[]>;
}

/** A row that opens a page; without a route the listing page acts on the row itself. */
export interface PageSetting extends Common {
  type: 'page' | 'button' | 'toUPage';
  route?: RouteName;
  /** What the page gives is a text. */
  isText?: true;
  /** The page has written what it gives. */
  isWritten?: true;
  /** Has something to show of an offline device, too. */
  opensOffline?: true;
  /** Told before the page opens. */
  warning?: TextKey;
  options?: PerDevice<readonly SettingOption[]>;
}

export interface TimeSetting extends Common {
  type: 'datePicker' | 'rangePage' | 'command';
}

export interface TextSetting extends Common {
  type: 'string' | 'ipv4';
  isPassword?: true;
  /** Shown when the text cannot be written. */
  message: SettingMessage;
}

export type SettingDefinition = NumberSetting | SwitchSetting | ChoiceSetting | PageSetting | TimeSetting | TextSetting;

/** A key that is no setting code, or an entry of a wrong form, does not compile. */
export type SettingTable = Partial<Record<SettingCode, SettingDefinition>>;

/** One card of a settings page. */
export interface SettingSection<Code extends SettingCode = SettingCode> {
  prejudgement?: Visibility;
  title?: TextKey;
  /** One row each; a pair shares a row. */
  options: readonly (Code | readonly [Code, Code])[];
  /** Those of the options that are the bits of one register, bit 0 first. */
  fromSameRegisterOptions?: readonly Code[];
}

/** A page whose own conditions decide whether a menu offers it. */
export interface SettingPage<Code extends SettingCode = SettingCode> {
  prejudgement?: Visibility;
  options: readonly SettingSection<Code>[];
}
