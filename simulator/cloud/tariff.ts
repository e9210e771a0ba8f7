import type { DynamicPriceUserSetting } from '@/api/types';
import { countries } from '@/i18n/reference/countries';
import { dateText } from '../plant/calendar';
import type { DeviceFacts } from '../plant/facts';
import { timeZoneName } from '../plant/regions';
import { bySerial } from './device';
import { firstRule, priceDay } from './priceDay';
import type { Call, Routes } from './router';
import { ownStationOf } from './station';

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

const marketOf = (name: string, biddingZone: string[]) => {
  const country = countries.find(({ v }) => v === name || v.endsWith(`(${name})`))!;
  return { countryName: country.v, countryKey: country.k, biddingZone };
};
const markets = Object.entries(biddingZones).map((market) => marketOf(...market));
const sweden = marketOf('Sweden', biddingZones.Sweden);
const sources = {
  ENTSOE: markets,
  OCTOPUS: [marketOf('United Kingdom', ['London', 'Midlands', 'Yorkshire'])],
  ELPRISETJUSTNU: [sweden],
  NORDPOOL: [marketOf('Norway', biddingZones.Norway), sweden, marketOf('Denmark', biddingZones.Denmark)],
};

const currencies: Record<string, string | undefined> = { NORDPOOL: 'Kr', OCTOPUS: '£', ELPRISETJUSTNU: 'Kr' };

/** Of an inverter whose prices nobody has set up yet. */
const unset: NonNullable<DeviceFacts['priceMode']> = { hasCfg: false, using: false };
const priceModeOf = (call: Call) => bySerial(call, call.params.sn).device.priceMode ?? unset;

function settingOf(call: Call): DynamicPriceUserSetting {
  const { station, device } = bySerial(call, call.params.sn);
  const { basic, rule, hasCfg, using } = device.priceMode ?? unset;
  const online = station.deviceStatus(device) !== 'OFFLINE';
  const countryName = countries.find(({ k }) => k === basic?.countryId)?.v;
  const unit = currencies[basic?.source ?? ''] ?? '€';
  return { countryName, unit, ...basic, hasCfg, using, online, advancedDynamicSetting: rule ?? null };
}

/** Keeps what the client changed; while the mode runs, the inverter gets a new plan of the day. */
function keep(call: Call, change: Partial<DeviceFacts['priceMode']>) {
  const { station, device } = bySerial(call, call.params.sn);
  ownStationOf(call, station.id);
  device.priceMode = { ...priceModeOf(call), ...change };
  if (device.priceMode.using) call.relay.startPlan(device.serial);
  return true;
}

const problems = [
  {
    type: 'INTELLIGENT_MODE_SOURCE',
    logDetail: 'No prices for the next day',
    reason: 'The price source has not published the prices in time.',
    description: 'Without prices the inverter runs in general mode. The cloud asks again every hour.',
  },
  {
    type: 'INTELLIGENT_MODE_PLAN',
    logDetail: 'The plan could not be sent to the inverter',
    reason: 'The inverter was offline.',
    description: 'Check the connection of the datalogger.',
  },
];

/** One problem every three days. */
function errorLog(call: Call) {
  const { station } = bySerial(call, call.params.sn);
  const { source = 'ENTSOE', countryName = 'Deutschland (Germany)', biddingZone = 'DE-LU' } = settingOf(call);
  const { pageNo, pageSize } = call.body;
  const entries = Array.from({ length: 23 }, (_, place) => ({
    ...problems[place % problems.length],
    id: `price-log-${place}`,
    time: `${dateText(station.today - 1 - 3 * place)} 14:05:00`,
    stationUTC: timeZoneName(station.facts.form.timeZoneId),
    stationName: station.facts.form.name,
    ...(place % problems.length === 0 && { dataSource: source, country: countryName, bzn: biddingZone }),
  }));
  return {
    content: entries.slice((pageNo - 1) * pageSize, pageNo * pageSize),
    totalPageCount: Math.ceil(entries.length / pageSize),
  };
}

export const tariffRoutes: Routes = {
  read: {
    'GET /dynamic_elec_price/bzn': ({ query }) => (query.isAllSource ? sources : markets),
    'GET /dynamic_elec_price/user_settings/:sn': settingOf,
    'GET /dynamic_elec_price/user_advanced_settings/:sn': (call) => priceModeOf(call).rule ?? firstRule,
    'GET /dynamic_elec_price/strategy/:sn/:date': (call) =>
      priceDay(settingOf(call), priceModeOf(call).rule ?? firstRule, call.params.date),
    'POST /dynamic_elec_price/error_logs/:sn': errorLog,
  },
  change: {
    'POST /dynamic_elec_price/user_settings/:sn': (call) =>
      keep(call, { hasCfg: true, basic: { ...priceModeOf(call).basic, ...call.body } }),
    'POST /dynamic_elec_price/user_advanced_settings/:sn': (call) => keep(call, { rule: call.body }),
    'POST /dynamic_elec_price/strategy/:sn': (call) => keep(call, { using: true }),
    'GET /dynamic_elec_price/setting/using/:sn/:flag': (call) => keep(call, { using: call.params.flag === '1' }),
  },
};
