/*
 * Answers requests about stations, their devices and the accounts they are shared with. A handler
 * for a single station finds it through stationOf, which also checks that the account may see it;
 * ownStationOf adds the check for changes. Lists over several stations start from plant.stationsOf
 * and are then filtered and shaped by the views. Shares and followed stations are written straight
 * to the objects that the reads use, so the next read shows them.
 */
import type { DeviceFacts } from '../plant/facts';
import type { Station, StationStatus } from '../plant/Station';
import { CloudError, notFound, refused } from './CloudError';
import type { Call, Routes } from './router';
import { stationChart } from './stationChart';
import {
  deviceRow,
  energyBalance,
  energyFlow,
  generatorRow,
  overview,
  productionTotals,
  stationCard,
  stationDetail,
  stationHeader,
} from './stationViews';

/**
 * An id given by the caller goes first, then the path, the query and the body, which may be
 * missing. A station that the account may not see gives the same answer as one that does not
 * exist.
 */
export function stationOf({ plant, account, params, query, body }: Call, id?: string): Station {
  const wanted = id ?? params.stationId ?? query.stationId ?? body?.stationId;
  const station = plant.stations.find((each) => each.id === wanted);
  if (!station || !plant.maySee(account, station)) throw notFound('Station');
  return station;
}

/** A station that is merely shared with somebody is not theirs to change. */
export function ownStationOf(call: Call, id?: string): Station {
  // Runs first, so an invisible station is not found, while a visible one that is merely shared is
  // refused. Accounts of other types than OWNER pass once they may see the station.
  const station = stationOf(call, id);
  if (call.account.userType === 'OWNER' && call.plant.isSharedWith(station, call.account)) throw refused();
  return station;
}

/**
 * The match runs over the devices of the whole plant, so the right to see the station is checked
 * afterwards. The result holds the device together with its station.
 */
export function deviceOf(call: Call, match: (device: DeviceFacts) => boolean) {
  const found = call.plant.device(match);
  if (!found || !call.plant.maySee(call.account, found.station)) throw notFound('Device');
  return found;
}

/**
 * Generators stand among a station's other devices but are listed by a route of their own, so
 * devices leaves them out.
 */
const isGenerator = (device: DeviceFacts) => device.kind === 'DIESEL_GENERATOR';

/** Lists come as such or as one text with commas; an empty one does not narrow anything. */
function isAmong(value: string, wanted: unknown): boolean {
  // String makes "A,B" of the array ["A", "B"] and leaves a text as it is. Splitting an empty text
  // gives one empty entry, which the filter drops, so that the length check below works.
  const list = String(wanted ?? '')
    .split(',')
    .filter(Boolean);
  return list.length === 0 || list.includes(value);
}

function devices(call: Call, filter: Record<string, unknown>) {
  const station = stationOf(call);
  // The filter is a body for owners and a query for distributors, so its values are turned into
  // text before use.
  const text = String(filter.nameSnSearchFilter ?? '').toLowerCase();
  return station.devices
    .filter((device) => !isGenerator(device) && isAmong(device.kind, filter.deviceTypes))
    .filter((device) => isAmong(station.deviceStatus(device), filter.inverterStatusEnums))
    .filter(({ name, serial }) => `${name} ${serial}`.toLowerCase().includes(text))
    .map((device) => deviceRow(station, device));
}

function removeDevice(call: Call, id: string) {
  const { station, device } = deviceOf(call, (each) => each.id === id);
  // The station's id is passed on, so the right to change is checked where the device really is,
  // whatever stationId the request carries.
  ownStationOf(call, station.id).removeDevice(device);
}

/**
 * The keys are the names under which searchStations returns its counts, the values the status that
 * each one counts.
 */
const statusNames: Record<string, StationStatus> = {
  normalNum: 'ONLINE',
  partiallyOfflineNum: 'PARTIALLY_OFFLINE',
  faultNum: 'FAULT',
  offlineNum: 'OFFLINE',
};

function searchStations({ plant, account, body }: Call) {
  const text = String(body.nameSearch ?? '').toLowerCase();
  const organisation = String(body.orgSearch ?? '').toLowerCase();
  // Holds the stations that pass every filter except the status. The counts are taken from it, so
  // they stay the same whichever status is selected.
  const found = plant
    .stationsOf(account)
    .filter(({ facts: { form, ownerEmail, devices: all } }) =>
      [form.name, ownerEmail, ...all.map(({ serial }) => serial)].some((each) => each.toLowerCase().includes(text)),
    )
    .filter(({ facts }) => {
      // A station without a known organisation gives a single space here, which passes an empty
      // search but matches no name or code.
      const { name = '', code = '' } = plant.organisations.find(({ id }) => id === facts.organisationId) ?? {};
      return `${name} ${code}`.toLowerCase().includes(organisation);
    })
    .filter(({ facts }) => isAmong(facts.form.stationTypeId, body.stationTypeIds))
    .filter(({ id }) => !body.followSearch || account.followed.has(id));
  // The status narrows just the rows. They are sorted by joinGridDate as text, in descending
  // order.
  const wanted = found
    .filter(({ status }) => !body.status || body.status === 'ALL' || status === body.status)
    .sort((a, b) => b.facts.form.joinGridDate.localeCompare(a.facts.form.joinGridDate));
  const size = Number(body.pageSize) || 10;
  // 23 stations at 10 per page make 3 pages, and the third begins at index 20.
  const first = (Math.max(1, Number(body.pageNo) || 1) - 1) * size;
  const counts = Object.entries(statusNames).map(([name, status]) => [
    name,
    found.filter((station) => station.status === status).length,
  ]);
  return {
    pageVO: {
      content: wanted
        .slice(first, first + size)
        .map((station) => ({ stationId: station.id, ...stationCard(station, account) })),
      totalPageCount: Math.ceil(wanted.length / size),
    },
    stationStatus: { allNum: found.length, ...Object.fromEntries(counts) },
  };
}

/**
 * Carries both ends of a share, so that each of the two lists can show the other side. The owner
 * is found by e-mail and the visitor by id; an owner without an account leaves from undefined, and
 * person then gives empty fields.
 */
const shareRow = ({ plant }: Call, station: Station, { accountId, since }: Station['facts']['shares'][number]) => {
  const from = plant.accountOf(station.facts.ownerEmail);
  const to = plant.accounts.find(({ id }) => id === accountId);
  return { from, to, ids: { toUserId: accountId, fromUserId: from?.id }, createTime: station.timeText(since) };
};

const person = (account?: Call['account']) => ({
  name: account?.name,
  account: account?.email,
  imageUrl: account?.image,
});

/** The same figures for owners and installers, under a path of their own each. */
const sharedReads = (area: 'owner' | 'distributor'): Routes['read'] => ({
  [`GET /app/${area}/station/stationCurrentInfo/:stationId/system`]: (call) =>
    stationHeader(stationOf(call), call.account),
  [`GET /app/${area}/station/station/total/ge/:stationId`]: (call) => productionTotals(stationOf(call)),
  [`GET /app/${area}/station/statistics/station/new`]: (call) =>
    stationChart(stationOf(call), call.query.date, call.query.dateType, call.headers.lang),
  [`GET /app/${area}/station/view/history/elec/system/percentage`]: (call) =>
    energyBalance(stationOf(call), call.query.date),
});

export const stationRoutes: Routes = {
  read: {
    ...sharedReads('owner'),
    ...sharedReads('distributor'),
    'GET /pc/distributor/station/stationCurrentInfo/:stationId/system': (call) => energyFlow(stationOf(call)),
    'GET /app/owner/station/myList': ({ plant, account, query }) =>
      plant
        .stationsOf(account)
        .filter(({ facts }) => facts.form.name.toLowerCase().includes((query.searchFilter ?? '').toLowerCase()))
        .map((station) => ({
          _id: station.id,
          isShared: plant.isSharedWith(station, account),
          ...stationCard(station, account),
        })),
    'GET /app/owner/station/query/detail': (call) => stationDetail(stationOf(call), call.plant, call.account),
    'GET /app/distributor/station/station/:stationId': (call) =>
      stationDetail(stationOf(call), call.plant, call.account),
    'POST /app/distributor/station/search': searchStations,
    'GET /app/distributor/station/all/statistics': ({ plant, account }) => overview(plant.stationsOf(account)),
    'POST /app/owner/station/device/list': (call) => devices(call, call.body),
    'POST /app/distributor/station/device/list': (call) => devices(call, call.query),
    'GET /triple/list/station/:stationId': (call) => {
      const station = stationOf(call);
      return station.devices.filter(isGenerator).map((device) => generatorRow(station, device));
    },
    'GET /station/share/queryStationSharesSub': (call) => {
      // Seen from the owner's side: all shares of the station, each with the account that received
      // it.
      const station = stationOf(call);
      return station.facts.shares
        .map((share) => shareRow(call, station, share))
        .map(({ to, ids, createTime }) => ({ ...ids, ...person(to), createTime }));
    },
    'GET /station/share/queryStationSharesMain': (call) => {
      // Seen from the visitor's side: just the caller's own share, with the owner's account.
      const station = stationOf(call);
      return station.facts.shares
        .filter(({ accountId }) => accountId === call.account.id)
        .map((share) => shareRow(call, station, share))
        .map(({ from, ids, createTime }) => ({ ...ids, ...person(from), createTime }));
    },
  },
  change: {
    'GET /app/follow/station/follow/:stationId': (call) => {
      // Following changes the account and not the station, so being allowed to see it is enough.
      call.account.followed.add(stationOf(call).id);
    },
    'GET /app/follow/station/unfollow/:stationId': (call) => {
      call.account.followed.delete(stationOf(call).id);
    },
    'GET /app/owner/station/device/delete': (call) => removeDevice(call, call.query.deviceId),
    'GET /app/distributor/station/device/delete': (call) => removeDevice(call, call.query.deviceId),
    'DELETE /triple/:deviceId': (call) => removeDevice(call, call.params.deviceId),
    'POST /station/share/insertStationShare': (call) => {
      const { facts } = ownStationOf(call);
      const visitor = call.plant.accountOf(String(call.body.email));
      // An unknown e-mail and an account that is no owner get the same answer.
      if (visitor?.userType !== 'OWNER') throw notFound('Account');
      // Neither the owner nor an account that already has a share gets one, so this route adds an
      // account at most once.
      if (visitor.email === facts.ownerEmail || facts.shares.some(({ accountId }) => accountId === visitor.id)) {
        throw new CloudError('error.10409', 'The station is shared with this account already');
      }
      facts.shares.push({ accountId: visitor.id, since: call.plant.clock.now() });
    },
    'POST /station/share/deleteStationShare': (call) => {
      // Not ownStationOf, because visitors may give up their own share. The owner may remove any
      // share; others only the one whose toUserId is their own id.
      const { facts } = stationOf(call);
      const { toUserId } = call.body;
      if (facts.ownerEmail !== call.account.email && toUserId !== call.account.id) throw refused();
      facts.shares = facts.shares.filter(({ accountId }) => accountId !== toUserId);
    },
  },
};
