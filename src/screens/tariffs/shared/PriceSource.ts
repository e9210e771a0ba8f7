import { has } from '@/theme/has';

export const NordPool = 'NORDPOOL';
export const Octopus = 'OCTOPUS';
export const Entsoe = 'ENTSOE';
export const entsoeSweden = 'ELPRISETJUSTNU';

/** The sources that an inverter of this edition can follow. */
export const dataSourceOption = [
  ...(has('nordPool') ? [{ text: 'NordPool', value: NordPool }] : []),
  { text: 'Octopus', value: Octopus },
  { text: 'Entsoe', value: Entsoe },
  { text: 'Entsoe-Sweden', value: entsoeSweden },
];

interface PriceForm {
  /** The decimals that a fee may have. */
  feeDecimal: number;
  /** The decimals with which prices are shown. */
  priceDecimal: number;
  unit: string;
}

const form = (decimals: number, unit: string): PriceForm => ({ feeDecimal: decimals, priceDecimal: decimals, unit });

const forms: Record<string, PriceForm | undefined> = {
  [Octopus]: form(3, '£'),
  [Entsoe]: form(5, '€'),
  [entsoeSweden]: form(5, 'Kr'),
};

/** Norway, Sweden and Denmark. The other countries of this source have the euro. */
const countriesWithKrone = ['127', '171', '48'].map((number) => `config.station.country.${number}`);

/** How a source tells prices, or the default source where none is given. */
export function getPriceSourceSetting<Key extends keyof PriceForm>({
  source = Entsoe,
  countryId = '',
  key,
}: {
  source?: string | null;
  countryId?: string | null;
  key: Key;
}): PriceForm[Key] {
  const known =
    source === NordPool ? form(2, countriesWithKrone.includes(countryId ?? '') ? 'Kr' : '€') : forms[source || Entsoe];
  return (known ?? form(5, '€'))[key];
}

const steps = (last: number, step: number) => Array.from({ length: last / step + 1 }, (_, count) => count * step);
const wholeDay = steps(24, 1);
const hourOptions: Record<string, readonly number[] | undefined> = {
  [NordPool]: wholeDay,
  [Octopus]: steps(3, 0.5),
  [Entsoe]: wholeDay,
  [entsoeSweden]: wholeDay,
};

/** How many hours of a day may count as dear or as cheap. */
export const getHourOptions = (source?: string | null): readonly number[] => hourOptions[source || Entsoe] ?? [];

/** What may be typed as a limit of the trigger rule. */
export const regexMap = {
  isInt1To100: /^([1-9]\d?|100)$/,
  isInt0To99: /^(\d|[1-9]\d)$/,
  fiveDecimals: /^-?\d+(\.\d{1,5})?$/,
};
