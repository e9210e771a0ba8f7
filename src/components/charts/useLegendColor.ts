import { ink } from '@/theme/ink';

const solar = '#17C2E1';
const battery = '#7EF96C';
const grid = '#429E7D';
const load = '#ED6C00';

const colors: Record<string, string> = {
  PV_POWER: solar,
  BATTERY_POWER: battery,
  METER_POWER: grid,
  LOAD_POWER: load,
  SOC: '#F4B986',
  THIRD_PART_POWER: '#938AFF',
  DIESEL_GENERATOR_POWER: '#EFCDCD',
  CP_CHARGER_OUT_POWER: '#3D4FDB',

  PV_GENERATOR_ELECTRICITY: solar,
  THIRD_GENERATOR_ELECTRICITY: '#FC8FF3',
  BATTERY_CHARGE_ELECTRICITY: battery,
  BATTERY_DISCHARGE_ELECTRICITY: load,
  BUY_ELECTRICITY: '#938AFF',
  SELL_ELECTRICITY: '#F4B986',
  USE_ELECTRICITY: grid,

  PpvInput: solar,
  Battery_P: battery,
  PmeterTotal: grid,

  EpvDay: solar,
  EbatterychargeDaily: battery,
  EbatteryDischargeDaily: load,
  EbuyDay: ink.coral,
  EsellDay: '#B3B6DE',

  profile: '#8D91D3',
  saveCosts: '#32E0CC',
  salesRevenue: '#EAD700',
};

/** The colour that a known series has on every chart. No hook despite its name: import it as `legendColor` in loops. */
export const useLegendColor = (key: string): string | null => (Object.hasOwn(colors, key) ? colors[key] : null);
