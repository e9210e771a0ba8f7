import { families, type Series } from './families';
import { modelBlocks } from './modelBlocks';

/** What the models of a series with this power code have in common. */
const descriptionOf = (series: Series, power: string): string | undefined =>
  Object.entries(families[series].models).find(([powerCodes]) => powerCodes.includes(power))?.[1];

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
    const type = descriptionOf(series, power) ?? unknown;
    const row = { brand, subBrand: model, type, parentBrand: model };
    byModel.set(series + power + brandCharacters, row);
    if (!byPower.has(series + power)) byPower.set(series + power, { ...row, brand: '--', subBrand: '--' });
  }
}

/** The model of an inverter; of an unknown brand, the first model with the same series and power code. */
export const getElement = (series: string, power: string, firstBrand: string, secondBrand: string): DeviceType =>
  byModel.get(series + power + firstBrand + secondBrand) ??
  byPower.get(series + power) ?? { brand: unknown, subBrand: unknown, type: unknown, parentBrand: unknown };
