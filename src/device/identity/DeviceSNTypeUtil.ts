import { modelBlocks } from './modelBlocks';

/** Series, power codes and what their models have in common: phases, "相", inputs, "路", power and kind. */
const descriptions: readonly (readonly [series: string, powerCodes: string, text: string])[] = [
  ['01', '135', '单相单路1-3k并网逆变器'],
  ['02', '1245', '单相双路3-6k并网逆变器'],
  ['02', 'ABCD', '单相单路3-6k并网逆变器'],
  ['03', '0123', '单相双路7-10k并网逆变器'],
  ['04', '1245', '单相双路3-6k并网逆变器'],
  ['12', '01234', '三相双路4-25k并网逆变器'],
  ['12', '5689ABCD', '三相三路4-25k并网逆变器'],
  ['16', '0123456789', '三相4路30-60k并网逆变器'],
  ['20', '012', '单相单路1.5-3.3K并网机'],
  ['21', '012345', '三相十路100-150k并网逆变器'],
  ['30', '0123456789', '三相双路4-20k储能逆变器'],
  ['31', '01234567', '单相双路4.2-8k储能逆变器'],
  ['31', '89', '单相单路3-3.6k储能逆变器'],
  ['32', '0123456', '三相四路25-50k储能逆变器'],
  ['40', '0', '单相单路3-6k储能逆变器'],
  ['40', '12345', '单相双路3-6k储能逆变器'],
  ['41', '01234', '三相四路25-50k储能逆变器'],
];

export interface DeviceType {
  /** The maker. */
  brand: string;
  /** The model name. */
  subBrand: string;
  type: string;
  parentBrand: string;
}

const unknown = 'SN ERROR！';
const byModel = new Map<string, DeviceType>();
const byPower = new Map<string, DeviceType>();

for (const [brand, brandCharacters, series, models] of modelBlocks) {
  for (const [power, model] of Object.entries(models)) {
    const type = descriptions.find(([of, powerCodes]) => of === series && powerCodes.includes(power))?.[2] ?? unknown;
    const row = { brand, subBrand: model, type, parentBrand: model };
    byModel.set(series + power + brandCharacters, row);
    if (!byPower.has(series + power)) byPower.set(series + power, { ...row, brand: '--', subBrand: '--' });
  }
}

export const deviceTypes: readonly DeviceType[] = [...byModel.values()];

/** The model of an inverter; of an unknown brand, the first model with the same series and power code. */
export const getElement = (series: string, power: string, firstBrand: string, secondBrand: string): DeviceType =>
  byModel.get(series + power + firstBrand + secondBrand) ??
  byPower.get(series + power) ?? { brand: unknown, subBrand: unknown, type: unknown, parentBrand: unknown };
