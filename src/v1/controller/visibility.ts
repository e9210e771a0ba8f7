import type { ParameterSettingMap, RawValues } from './types';

const workModes = ['1#1', '1#2'];

/** The values of the controlling setting with which a setting is shown. Others want it to be on. */
const workModeRangeMap: Readonly<Record<string, readonly string[] | undefined>> = Object.fromEntries(
  Object.entries({
    '1': ['chargingmodeselection', 'rsved28108'],
    '2': ['rsved28109'],
    '3': [
      'pfcurvepowera',
      'pfcurvepowerb',
      'pfcurvepowerc',
      'pfpowera',
      'pfpowerb',
      'pfpowerc',
      'pfCurveInVoltage',
      'pfCurveOutVoltage',
    ],
    '4': [
      'qureactive1',
      'qureactive2',
      'qureactive3',
      'qureactive4',
      'quvoltage1',
      'quvoltage2',
      'quvoltage3',
      'quvoltage4',
      'rsved28110',
      'rsved28111',
      'inQUPowerThreshold',
      'outQUPowerThreshold',
    ],
    '1#2': ['chargedischarge'],
  }).flatMap(([value, codes]) => codes.map((code) => [code, [value]])),
);

/** In the wizard these are shown in two work modes, as long as their switch is on. */
const switchesInWizard: Readonly<Record<string, string | undefined>> = {
  gridmaximumcapacityset: 'peakloadshiftswitch',
  gridconnecteddischargedepth: 'gridconnectedsocprotection',
};

const gridCodesWithAutoTest: unknown[] = [24, 36];

/** Hidden by what the device itself tells. */
const customJudgementHiddenMap: Readonly<Record<string, ((values: RawValues) => boolean) | undefined>> = {
  autoTest: ({ deviceType, safetycountry, supportAutoTest }) =>
    !(deviceType === 2 && gridCodesWithAutoTest.includes(safetycountry) && supportAutoTest),
  invertercount: ({ deviceType }) => deviceType === 4,
};

const off = ['', '0', 'false', 'NaN'];

interface Control {
  v3Data: RawValues;
  /** The controlling setting. */
  preJudgment: string;
  workModeRange?: readonly string[];
  /** What it is about to become. */
  val?: unknown;
}

/** Whether a setting is hidden by the one that controls it. */
export function getStatus({ v3Data, preJudgment, workModeRange, val }: Control): boolean {
  const value = String(val ?? v3Data[preJudgment] ?? '');
  return workModeRange?.length ? !workModeRange.includes(value) : off.includes(value);
}

interface Page {
  catalogue: ParameterSettingMap;
  values: RawValues;
  isWizard?: boolean;
  /** What a setting is about to become; undefined without a valid change. */
  changeOf: (code: string) => unknown;
}

/** Whether a setting, or the one that controls it, is hidden. */
export function isHidden(code: string, { catalogue, values, isWizard, changeOf }: Page): boolean {
  const controllerOf = (each: string) => catalogue.settingMap?.[each]?.preJudgment;
  const isHiddenBy = (preJudgment: string, workModeRange?: readonly string[]) =>
    getStatus({ v3Data: values, preJudgment, workModeRange, val: changeOf(preJudgment) });
  const hides = (each: string) => {
    const judge = customJudgementHiddenMap[each];
    if (judge) return judge(values);
    const controller = controllerOf(each);
    return !!controller && isHiddenBy(controller, workModeRangeMap[each]);
  };
  const wizardSwitch = isWizard && switchesInWizard[code];
  if (wizardSwitch) return isHiddenBy('hybirdworkmode', workModes) || isHiddenBy(wizardSwitch);
  const controller = controllerOf(code);
  return hides(code) || (!!controller && hides(controller));
}
