/*
 * Serves the legacy routes on stations: lists, present state, charts, weather and sharing. Lists
 * run through search, which turns the account's stations into legacy records, and one of them is
 * then cut into a page. Routes on a single station find it with stationOf and leave the answer to
 * the functions for its present or its history. Sharing is handed to the handlers of the current
 * interface; reads get their people's fields renamed, changes are passed on as they are.
 */
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import type { TextKey } from '@/i18n/dictionary';
import type { StationShareV1 } from '@/v1/api/station';
import { countryName, currencyName, timeZoneName } from '../../plant/regions';
import type { Station } from '../../plant/Station';
import { kilo } from '../figures';
import type { Call, Routes } from '../router';
import { stationOf, stationRoutes } from '../station';
import { wordsFor } from './language';
import { stationCurve, stationTotals } from './stationHistory';
import { presentOf, sparedBy, weatherAt } from './stationNow';
import { statusCodes } from './statusCodes';

/**
 * Puts the facts of a station, its organisation and its present figures into one flat record. The
 * caller matters in two places: the type is named in the caller's language, and share tells
 * whether the station is shared with this account.
 */
export function stationRecord(call: Call, station: Station): StationRecordV1 {
  const { plant, account } = call;
  const { form, ownerEmail, organisationId, createdBy, modules } = station.facts;
  // A station without an organisation gets empty texts for distributor code and name, so that
  // filters and lists have a text to work with.
  const organisation = plant.organisations.find(({ id }) => id === organisationId);
  // From 1000 kWp on, the value is told in MWp: 2500 becomes 2.5 MWp, while 999 stays 999 kWp.
  // componentCapacity keeps the plain figure either way.
  const isLarge = form.installedCapacity >= 1000;
  // The creator is told by account id if the owner made the station, else by the organisation's
  // code. Current power is null while the station is not heard, which differs from 0 at night. The
  // day's energy asks for a period that begins and ends today.
  return {
    id: station.id,
    name: form.name,
    email: ownerEmail,
    distributorCode: organisation?.code ?? '',
    distributorName: organisation?.name ?? '',
    ...(createdBy === 'BY_OWNER'
      ? { creatorId: plant.accountOf(ownerEmail)?.id }
      : { creatorCode: organisation?.code }),
    powerstationType: form.stationTypeId.split('.').at(-1),
    powerstationTypeName: wordsFor(call)(form.stationTypeId as TextKey),
    installTime: form.joinGridDate,
    componentCapacity: form.installedCapacity,
    componentCapacityValue: form.installedCapacity / (isLarge ? 1000 : 1),
    componentCapacityUnit: isLarge ? 'MWp' : 'kWp',
    totalNumberOfComponents: modules,
    countryId: form.country,
    countryName: countryName(form.country),
    timeZoneId: form.timeZoneId,
    timeZoneName: timeZoneName(form.timeZoneId),
    address: form.detailedAddress ?? '',
    approximateAddress: form.address,
    latitude: form.lat,
    longitude: form.lon,
    income: form.eleValence ?? null,
    currencyId: form.currencyUnitId,
    currency: currencyName(form.currencyUnitId).slice(0, 3),
    powerStationPhotos: form.imgUrl ?? '',
    powerStationStatus: statusCodes[station.status],
    currentPower: station.isHeard ? kilo(station.energy.pvAt(station.minute)) : null,
    ecurrent: kilo(station.energies({ from: station.today, to: station.today }).production),
    powerStationRTCTime: station.lastSeen ?? '',
    share: plant.isSharedWith(station, account),
  };
}

/** An empty filter narrows nothing. */
const isAmong = (values: string | undefined, value: unknown) => !values || values.split(',').includes(String(value));

/**
 * Text and status are tested on the station, type and distributor only on the finished record,
 * since their values are first worked out there. A status filter of "1" also finds stations that
 * are partly offline, as they share that code.
 */
function search(call: Call): StationRecordV1[] {
  const { snOrNameOrEmail = '', status, type, distributorCodes } = call.query;
  // Both sides are put in lower case. An empty text is part of every name, so it keeps all
  // stations.
  const text = snOrNameOrEmail.toLowerCase();
  return call.plant
    .stationsOf(call.account)
    .filter(({ facts: { form, ownerEmail, devices } }) =>
      [form.name, ownerEmail, ...devices.map(({ serial }) => serial)].some((each) => each.toLowerCase().includes(text)),
    )
    .filter((station) => isAmong(status, statusCodes[station.status]))
    .map((station) => stationRecord(call, station))
    .filter(({ powerstationType }) => isAmong(type, powerstationType))
    .filter(({ distributorCode }) => isAmong(distributorCodes, distributorCode));
}

/** One page of a list, as every legacy list comes. */
export function pageOf<Row>(rows: readonly Row[], { pageNum = '1', pageSize = '20' }: Record<string, string>) {
  const [number, size] = [Number(pageNum), Number(pageSize)];
  // Pages count from 1: page 2 of size 20 holds rows 20 to 39, counted from 0. Past the end the
  // data is empty, while the total still counts all rows.
  const data = rows.slice((number - 1) * size, number * size);
  // A last page that is partly filled counts too: 45 rows at 20 a page make 3 pages.
  return { data, total: rows.length, pageNum: number, pageSize: size, pages: Math.ceil(rows.length / size) };
}

/** Sharing is that of the current interface; only people are told of in other words. */
const sharesIn = (name: string) => (call: Call) =>
  (stationRoutes.read![`GET /station/share/${name}`](call) as Record<string, string>[]).map(
    ({ name: username, account: email, imageUrl: avatarPath, ...share }) =>
      ({ ...share, username, firstName: username.split(' ')[0], email, avatarPath }) as unknown as StationShareV1,
  );

/** Stations and what they give. */
export const stationRoutesV1: Routes = {
  read: {
    'GET /sys/basePowerStationInfo/getUserAndStationEntityPageList': (call) => ({
      pageVO: pageOf(search(call), call.query),
    }),
    'GET /sys/basePowerStationInfo/getRole3StationList': search,
    'GET /sys/curve/station/getSingleStationOverview': (call) => sparedBy(stationOf(call, call.query.id)),
    'GET /sys/curve/station/getSingleStationDataV2': (call) => presentOf(stationOf(call, call.query.id)),
    'POST /sys/weather/getWeatherInfo': (call) => ({ now: weatherAt(call) }),
    'POST /sys/curve/station/queryStationCurve': (call) => stationCurve(call, stationOf(call)),
    'POST /sys/curve/station/queryStationBarChart': (call) => stationTotals(call, stationOf(call)),
    'GET /sys/station/share/queryStationSharesMain': sharesIn('queryStationSharesMain'),
    'GET /sys/station/share/queryStationSharesSub': sharesIn('queryStationSharesSub'),
  },
  change: {
    'POST /sys/station/share/insertStationShare': stationRoutes.change!['POST /station/share/insertStationShare'],
    'POST /sys/station/share/deleteStationShare': stationRoutes.change!['POST /station/share/deleteStationShare'],
  },
};
