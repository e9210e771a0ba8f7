/*
 * Lets the older interface add, change and delete stations and devices by translating its requests
 * for the current interface's handlers. A change renames its fields, picks the route for the
 * account's role and calls that handler through one merged table. Adding and updating a station
 * afterwards write some values, such as the module count, straight into the station's facts. The
 * reads mostly take their answers from the plant and reshape them.
 */
import type { DeviceBindingV1, StationRecordV1 } from '@/core/navigation/params/v1/records';
import type { RelateDevices } from '@/v1/api/device';
import { CloudError } from '../CloudError';
import { onboardingRoutes, stock } from '../onboarding';
import type { Call, Routes } from '../router';
import { ownStationOf, stationOf, stationRoutes } from '../station';
import { stationFormRoutes } from '../stationForm';
import { wordsFor } from './language';
import { pageOf, stationRecord } from './stations';

/**
 * Handlers are looked up by their exact route name, without any path matching. A name passed to
 * order must therefore equal a key here, placeholder included, and its params must be given by
 * hand.
 */
const current = { ...stationRoutes.change, ...stationFormRoutes.change, ...onboardingRoutes.change };

/** Has the cloud of the current interface do it. */
const order = (call: Call, name: string, given: Partial<Call>) => current[name]({ ...call, ...given });

/**
 * The result becomes part of a route name. Every user type except OWNER takes the distributor's
 * routes.
 */
const areaOf = ({ account }: Call) => (account.userType === 'OWNER' ? 'owner' : 'distributor');

const organisationWith = ({ plant }: Call, code?: string) => plant.organisations.find((each) => each.code === code);

/** The form under the names of the current interface, without what is not told. */
function formOf(station: Partial<StationRecordV1>) {
  // The address names shift: the approximate address becomes `address`, and the old `address`
  // becomes `detailedAddress`. Type 1 becomes 'config.station.type.1', and a capacity of '10.5'
  // becomes the number 10.5.
  const form = {
    name: station.name,
    address: station.approximateAddress,
    detailedAddress: station.address,
    lon: station.longitude,
    lat: station.latitude,
    country: station.countryId,
    timeZoneId: station.timeZoneId,
    currencyUnitId: station.currencyId,
    stationTypeId: station.powerstationType && `config.station.type.${station.powerstationType}`,
    joinGridDate: station.installTime,
    installedCapacity: station.componentCapacity && Number(station.componentCapacity),
    eleValence: station.income && Number(station.income),
    imgUrl: station.powerStationPhotos,
  };
  // update spreads this over the stored form, where a key holding undefined would wipe out the
  // stored value. Empty texts, zeros and null stay in and do overwrite.
  return Object.fromEntries(Object.entries(form).filter(([, value]) => value !== undefined));
}

function insert(call: Call) {
  const { email: ownerEmail = '', distributorCode: orgCode, totalNumberOfComponents: modules } = call.body;
  // A code that no organisation has gives an empty id instead of an error here.
  const orgId = organisationWith(call, orgCode)?.id ?? '';
  const body = { ...formOf(call.body), orgCode };
  const id = order(call, `POST /app/${areaOf(call)}/station/add`, { body, query: { orgId, ownerEmail } });
  // The form has no field for the module count, so it is set once the handler has returned the new
  // station's id.
  stationOf(call, String(id)).facts.modules = modules;
  return id;
}

function update(call: Call) {
  const { id, email, distributorCode: orgCode, totalNumberOfComponents, installTime }: StationRecordV1 = call.body;
  const { facts } = ownStationOf(call, String(id));
  // Without a code the station keeps its organisation; a code that is given but matches none
  // empties the id.
  const orgId = orgCode === undefined ? facts.organisationId : (organisationWith(call, orgCode)?.id ?? '');
  // Starting from the stored form lets a request bring only some of the fields that formOf knows;
  // the others keep their values.
  order(call, `POST /app/${areaOf(call)}/station/edit`, {
    body: { ...facts.form, ...formOf(call.body), orgCode },
    query: { stationId: String(id), orgId, ownerEmail: email ?? facts.ownerEmail },
  });
  // An empty date changes nothing, whereas a module count of 0 is stored, because only undefined
  // is skipped there.
  if (installTime) facts.form.joinGridDate = installTime;
  if (totalNumberOfComponents !== undefined) facts.modules = totalNumberOfComponents;
  // Only an empty text clears the owner. A missing email was already replaced by the stored one in
  // the order above.
  if (email === '') facts.ownerEmail = '';
}

/** Smart devices with those that belong to them: one out of the box, and one that has long been in a station. */
const smartDevices: Record<string, string[]> = {
  A1L02501001000A2: ['A100250000312045', 'A100240000520015'],
  A1L02401006000A6: ['A110240000130045', 'A110250000141018'],
};

/**
 * The serial of any member finds its whole group. Asking for A100240000520015 gives
 * A1L02501001000A2 as the smart device and both of its companions in the list.
 */
function relatedDevices({ plant, query }: Call): Partial<RelateDevices> {
  const found = Object.entries(smartDevices).find(([smart, others]) => [smart, ...others].includes(query.sn));
  if (!found) return { hasRelate: false };
  // The smart device is put first so that the destructuring can split it from its companions.
  const [smart, ...deviceInstallList] = [found[0], ...found[1]].map((deviceSn) => {
    const device = plant.device(({ serial }) => serial === deviceSn)?.device;
    // A device counts as installed when the plant knows its serial. Where the stock has no check
    // code, the last six characters serve: A110240000130045 would give 130045.
    return {
      deviceSn,
      checkCode: stock[deviceSn]?.code ?? deviceSn.slice(-6),
      deviceName: device?.name ?? stock[deviceSn]?.model ?? '',
      install: !!device,
    };
  });
  return {
    hasRelate: true,
    smartSn: smart.deviceSn,
    smartCheckCode: smart.checkCode,
    smartName: smart.deviceName,
    install: smart.install,
    deviceInstallList,
  };
}

/**
 * The keys are texts at run time, so a position of '1' finds its entry. Any other position leaves
 * the meter type undefined.
 */
const meterTypes = { 1: 'tripartiteMeter', 2: 'onlineMeter' } as Partial<Record<string, string>>;

/**
 * All devices go into a single order, and the one position sets the meter type for each of them.
 */
function bind(call: Call, stationId: string, devices: Omit<DeviceBindingV1, 'installPosition'>[], position?: string) {
  const body = devices.map(({ deviceSn: sn, deviceCheckCode: code, deviceName }) => ({
    stationId,
    sn,
    code,
    deviceName,
    meterType: meterTypes[position ?? ''],
  }));
  order(call, 'POST /app/owner/station/device/add', { body });
}

function bindSeveral(call: Call) {
  const { stationId, smartSn, smartCheckCode, smartName, deviceInstallList, installPosition } = call.body;
  const smart = { deviceSn: smartSn, deviceCheckCode: smartCheckCode, deviceName: smartName };
  // The companions carry `checkCode`, the name under which relatedDevices hands them out, while
  // bind expects `deviceCheckCode`.
  const others = deviceInstallList.map(({ checkCode, ...device }: { checkCode: string; deviceSn: string }) => ({
    ...device,
    deviceCheckCode: checkCode,
  }));
  // A smart device that is already in the plant is left out, so that only its companions are
  // added.
  const isBound = call.plant.device(({ serial }) => serial === smartSn);
  bind(call, stationId, isBound ? others : [smart, ...others], installPosition);
}

/** Stations and devices that are added, changed and deleted. */
export const wizardRoutesV1: Routes = {
  read: {
    'GET /sys/basePowerStationInfo/getPowerStationTypeList': (call) => [
      { id: '1', name: wordsFor(call)('config.station.type.1') },
      { id: '2', name: wordsFor(call)('config.station.type.2') },
    ],
    'GET /sys/basePowerStationInfo/getPageList': ({ plant, account, query }) =>
      pageOf(
        plant
          .stationsOf(account)
          .map(({ id, facts }) => ({ id, name: facts.form.name }))
          .filter(({ name }) => name.toLowerCase().includes((query.name ?? '').toLowerCase())),
        query,
      ),
    'GET /sys/basePowerStationInfo/get': (call) => stationRecord(call, stationOf(call, call.query.id)),
    'GET /sys/sysOrg/getSelfAndSubOrgTree': ({ plant, query }) => {
      const below = plant.organisationsBelow(query.orgId);
      // The code goes out as `distributorCode`, the name under which insert and update take it
      // back to find the organisation.
      return plant.organisations
        .filter(({ id }) => below.has(id))
        .map(({ id, name, code: distributorCode }) => ({ id, name, distributorCode }));
    },
    'GET /sys/basePowerStationInfo/checkSNandCheckCode': (call) => {
      const { sn, checkCode: code } = call.query;
      const isFree = onboardingRoutes.read!['GET /app/distributor/station/device/isSnExist'];
      // The current check names the code differently and answers with a value; here a falsy answer
      // becomes an error, and success returns nothing.
      if (!isFree({ ...call, query: { sn, code } })) {
        throw new CloudError('1020030', 'The check code is wrong, or the device is in a station already');
      }
    },
    'GET /sys/device/checkRelateDevices': relatedDevices,
  },
  change: {
    'POST /sys/basePowerStationInfo/insert': insert,
    'POST /sys/basePowerStationInfo/update': update,
    'POST /sys/basePowerStationInfo/delete': (call) => {
      // The body is a list of station ids. They are deleted one after the other, so an error ends
      // the loop after the earlier orders were carried out.
      for (const stationId of call.body) {
        order(call, `GET /app/${areaOf(call)}/station/delete/:stationId`, { params: { stationId } });
      }
    },
    'POST /sys/device/insert': (call) => bind(call, call.body.stationId, [call.body], call.body.installPosition),
    'POST /sys/device/batchInsert': bindSeveral,
  },
};
