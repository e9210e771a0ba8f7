import { choice, keysAfter, label, number, options } from '../settingBuilders';
import { is, version } from '../settingConditions';
import type { NumberSetting, RangeText, SettingCondition, SettingTable } from '../settingTypes';

const text = keysAfter('directConnection.reactivePowerControl.');
type Title = Parameters<typeof text>[0];

const fixedFactor = [is('noPowerControlModel', 1)];
const fixedShare = [is('noPowerControlModel', 2)];

/** Power factor by output power: three points of a power and its factor. */
const factorCurve = [is('noPowerControlModel', 3)];
const curvePower = (key: Title, range: RangeText) => number(text(key), range, '%', 10, factorCurve);
const curveFactor = (key: Title) => number(text(key), '[0.800, 1.000]', '', 1000, factorCurve);

/** Reactive power by grid voltage: four points of a voltage and its share. */
const voltageCurve: readonly SettingCondition[] = [is('noPowerControlModel', 4)];
const curvePoint = (key: Title, range: RangeText, unit: 'V' | '%' | 's'): NumberSetting =>
  number(text(key), range, unit, 10, voltageCurve);
const threshold = (key: Title) => number(text(key), '[0.0, 100.0]', '%', 10, [...voltageCurve, version('arm >= 1.18')]);

export const reactivePowerSettings = {
  noPowerControlModel: choice(
    text('noPowerControlModel'),
    options(
      [0, label('OFF'), text('pfFixed')],
      [1, label('PF'), text('pfFixedAdjust')],
      [2, label('Qt'), text('qtFixedAdjust')],
      [3, label('Cosφ(P)'), text('pfChangeByPower')],
      [4, label('Q(U)'), text('quChangeByPower')],
    ),
    [version('arm >= 0.1')],
  ),
  pfFactor: number(text('powerFactor'), '(-1.000, 1.000]', '', 1000, fixedFactor),
  qParam: number(text('qParams'), '[-60.0, 60.0]', 'Pn%', 10, fixedShare),
  pfPwoerA: curvePower('PFcurveAtPowerPointA', '[0.0, 100.0]'),
  powerAPf: curveFactor('powerAPf'),
  pfPwoerB: curvePower('pfPwoerB', '[20.0, 100.0]'),
  powerBPf: curveFactor('powerBPf'),
  pfPwoerC: curvePower('pfPwoerC', '[20.0, 100.0]'),
  powerCPf: curveFactor('powerCPf'),
  quPoint1voltage: curvePoint('quPoint1voltage', '[184.0, 230.0]', 'V'),
  quPoint1NoPowerPercent: curvePoint('quPoint1NoPowerPercent', '[0.0, 60.0]', '%'),
  quPoint2voltage: curvePoint('quPoint2voltage', '[184.0, 230.0]', 'V'),
  quPoint2NoPowerPercent: curvePoint('quPoint2NoPowerPercent', '[-60.0, 60.0]', '%'),
  quPoint3voltage: curvePoint('quPoint3voltage', '[230.0, 276.0]', 'V'),
  quPoint3NoPowerPercent: curvePoint('quPoint3NoPowerPercent', '[-60.0, 60.0]', '%'),
  quPoint4voltage: curvePoint('quPoint4voltage', '[230.0, 276.0]', 'V'),
  quPoint4NoPowerPercent: curvePoint('quPoint4NoPowerPercent', '[-60.0, 0.0]', '%'),
  quMinPfLimit: number(text('quMinPfLimit'), '[0.1, 0.8]', '', 1000, voltageCurve),
  quTimeConstant: curvePoint('quTimeConstant', '[0.0, 60.0]', 's'),
  InQUPowerThreshold: threshold('InQUPowerThreshold'),
  OutQUPowerThreshold: threshold('OutQUPowerThreshold'),
} satisfies SettingTable;
