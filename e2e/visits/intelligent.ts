/*
 * Supplies the params with which the pages for dynamic prices and time plans can be opened
 * directly, using a log entry and slots made up here instead of ones handed on by the page before.
 * Visits that name no visitor are made as an owner.
 */
import type { intelligentPages } from '../../src/navigation/pages/intelligent';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

const sn = serials.hybrid;
const entry = {
  id: '1',
  time: '2025-06-10 14:05:00',
  stationUTC: 'UTC+01:00',
  stationName: 'Hill 7',
  logDetail: 'No prices for the next day',
  type: 'INTELLIGENT_MODE_SOURCE',
  dataSource: 'ENTSOE',
  country: 'Deutschland (Germany)',
  bzn: 'DE-LU',
  reason: 'The price source has not published the prices in time.',
  description: 'Without prices the inverter runs in general mode.',
};

/**
 * 1029 is 0405 in hexadecimal, the form in which a device's registers hold a mode. The power is
 * text with three decimals, not a number.
 */
const slot = { id: 0, timeRange: '08:00-10:30', toUWorkMode: 1029, toUUpPower: '3.000' };
const charging = { toUWorkMode: 1026, toUPowerChargeLimit: '5.0', toUChargingEndSoc: '90.0', toUPVForbidden: 1 };
/**
 * Later spreads win: the mode becomes 1026, id and times are replaced, and toUUpPower stays 3.000
 * from slot.
 */
const night = { ...slot, ...charging, id: 1, timeRange: '22:00-23:59' };

/**
 * The slots must fit together: the edited one is not among its others, and 12:00-13:00 is free
 * between 08:00-10:30 and 22:00-23:59. Times lie on the 30 minutes of intervalMinutes, except
 * 23:59 as the end of the day.
 */
export const intelligentVisits: VisitsOf<typeof intelligentPages> = {
  '/screens/paramsController/dynamicTime': { params: { sn } },
  RevenueDetail: { params: { sn, date: '', dateType: 'toDate' } },
  '/screens/paramsController/IntelligentMode/ErrorLog': { params: { sn } },
  '/screens/paramsController/IntelligentMode/ErrorLog/Detail': { params: { content: entry } },
  '/screens/paramsController/toUManager': { as: 'installer', params: { sn, ratedPower: 10 } },
  '/screens/paramsController/toUManager/edit': {
    as: 'installer',
    params: { curItem: night, others: [slot], intervalMinutes: 30, ratedPower: 10 },
  },
  '/screens/paramsController/toUManager/timeRange': {
    as: 'installer',
    params: { defaultValue: { value: '12:00-13:00' }, others: [slot, night], intervalMinutes: 30 },
  },
  '/screens/paramsController/toUManager/list': { as: 'installer', params: { slots: [slot, night] } },
  '/screens/paramsController/IntelligentMode/StepByStep': { as: 'installer', params: { sn, showAllStep: false } },
  '/screens/paramsController/IntelligentMode/BasicSetting': { as: 'installer', params: { sn, ratedPower: 10 } },
  '/screens/paramsController/IntelligentMode/EletricPriceInstruct': {},
  '/screens/paramsController/IntelligentMode/AdvancedExtraCharge': { params: { sn } },
  '/screens/paramsController/IntelligentMode/PowerGridExplain': {},
  '/screens/paramsController/IntelligentMode/AdvancedSetting': { as: 'installer', params: { sn, ratedPower: 10 } },
  '/screens/paramsController/IntelligentMode/AdvancedSetting/Strategy': { params: { type: 'PERCENTAGE' } },
  '/screens/paramsController/IntelligentMode/AdvancedSetting/InputPrice': {
    params: { sn, priceType: 'abovePrice', price: 0.25, title: 'High price', unit: '€/kWh' },
  },
};
