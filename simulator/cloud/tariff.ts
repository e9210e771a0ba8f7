import { countries } from '@/i18n/reference/countries';
import { bySerial } from './device';
import type { Call, Routes } from './router';

/** The zones of the day-ahead market, by country. */
const biddingZones: Record<string, string[]> = {
  Austria: ['AT'],
  Denmark: ['DK1', 'DK2'],
  Germany: ['DE-LU'],
  Netherlands: ['NL'],
  Norway: ['NO1', 'NO2', 'NO3', 'NO4', 'NO5'],
  Poland: ['PL'],
  Sweden: ['SE1', 'SE2', 'SE3', 'SE4'],
};

const markets = Object.entries(biddingZones).map(([name, biddingZone]) => {
  const country = countries.find(({ v }) => v.endsWith(`(${name})`))!;
  return { countryName: country.v, countryKey: country.k, biddingZone };
});

const priceModeOf = (call: Call) => bySerial(call, call.params.sn).device.priceMode ?? { hasCfg: false, using: false };

export const tariffRoutes: Routes = {
  read: {
    'GET /dynamic_elec_price/bzn': ({ query }) => (query.isAllSource ? { ENTSOE: markets } : markets),
    'GET /dynamic_elec_price/user_settings/:sn': (call) => priceModeOf(call),
  },
  change: {
    'GET /dynamic_elec_price/setting/using/:sn/:flag': (call) => {
      const { device } = bySerial(call, call.params.sn);
      device.priceMode = { ...priceModeOf(call), using: call.params.flag === '1' };
      return true;
    },
  },
};
