/*
 * Runs the firmware upgrades of the simulated plant and words them for the app. An upgrade is
 * stored as a record with its order time and a failure flag; its state is worked out from the
 * plant's clock on every request, so no timer is needed. Orders come in through the change routes,
 * pass the checks in order and go to the front of plant.upgrades, which the lists, records and
 * details read. A device's own firmware field is brought forward lazily, when something asks
 * whether it is old.
 */
import type { BurnStatus } from '@/api/firmwareUpgradeApi';
import type { DeviceFacts, Firmware, Upgrade } from '../plant/facts';
import type { Plant } from '../plant/Plant';
import { CloudError, notFound } from './CloudError';
import { bySerial } from './device';
import type { Call, Routes } from './router';
import { deviceOf, ownStationOf, stationOf } from './station';

/**
 * In the units of the plant's clock, as is partTime. With two parts, a successful upgrade ends
 * 3000 + 2 * 4000 = 11000 after its order.
 */
const waitTime = 3000;
/** Each part takes so long to be transferred. */
const partTime = 4000;

export const latest: Firmware = { arm: [5, 18], dsp: [4, 33] };
/**
 * Transferred in this order: the index gives a part its time slot in detail, and the length sets
 * the total time in statusOf. The station check shows the texts of parts[1], so the ARM part has
 * to stay second.
 */
export const parts = [
  {
    firmwareId: 'fw-71',
    firmwareType: 'DSP',
    hardwareVersionDesc: [
      { v: 'English', desc: 'Steadier charging at low temperatures.' },
      { v: 'Deutsch', desc: 'Stabileres Laden bei niedrigen Temperaturen.' },
      { v: '中文简体', desc: '低温下充电更稳定。' },
    ],
  },
  {
    firmwareId: 'fw-70',
    firmwareType: 'ARM',
    hardwareVersionDesc: [
      { v: 'English', desc: 'Better support for grid codes.\nShorter restart after a grid failure.' },
      { v: 'Deutsch', desc: 'Bessere Unterstützung der Netzregeln.\nKürzerer Neustart nach einem Netzausfall.' },
      { v: '中文简体', desc: '改进对并网规范的支持。\n缩短电网故障后的重启时间。' },
    ],
  },
];

const armVersion = ({ arm }: Firmware) => `V${arm.join('.')}`;
/**
 * Both numbers in one text, "V5.18-4.33" for the latest. Upgrades store this text, and versions
 * are compared by it.
 */
export const version = (firmware: Firmware) => `${armVersion(firmware)}-${firmware.dsp.join('.')}`;

/** Models whose stations are asked to bring old firmware up to date. */
const isLargeStorage = ({ model }: DeviceFacts) => /^KXV-(25|30|36|40|50)K/.test(model);

/**
 * Derives the state from the time since the order: 2000 after it is BURN_INIT, 5000 is BURNING,
 * and from 11000 on it is BURN_SUCCESS.
 */
function statusOf({ orderedAt, hasFailed }: Upgrade, now: number): BurnStatus {
  const elapsed = now - orderedAt - waitTime;
  if (elapsed < 0) return 'BURN_INIT';
  if (elapsed < partTime) return 'BURNING';
  // Comes after the check of the first part's time, so an upgrade that is going to fail still
  // shows BURNING until 7000 after its order. That matches detail, where the first part is the one
  // that fails.
  if (hasFailed) return 'BURN_FAILED';
  return elapsed < parts.length * partTime ? 'BURNING' : 'BURN_SUCCESS';
}

/**
 * The pattern matches BURN_INIT and BURNING, but neither BURN_FAILED nor BURN_SUCCESS. After a
 * failure the device therefore counts as waiting again and can be ordered anew.
 */
export const isUpgrading = ({ upgrades, clock }: Plant, { serial }: DeviceFacts) =>
  upgrades.some((upgrade) => upgrade.serial === serial && /INIT|BURNING/.test(statusOf(upgrade, clock.now())));

/** What the device runs now: the new firmware from the moment that its upgrade is done. */
function firmwareOf({ upgrades, clock }: Plant, device: DeviceFacts): Firmware | null {
  // An upgrade towards some other version does not count, because the device is set to latest
  // below.
  const isDone = ({ serial, after }: Upgrade) => serial === device.serial && after === version(latest);
  if (upgrades.some((upgrade) => isDone(upgrade) && statusOf(upgrade, clock.now()) === 'BURN_SUCCESS')) {
    // A mere read changes the plant here. Upgraded devices share the one latest object, so its
    // arrays must not be modified in place.
    device.firmware = latest;
  }
  return device.firmware;
}

export function isOld(plant: Plant, device: DeviceFacts): boolean {
  const firmware = firmwareOf(plant, device);
  // Any difference counts as old, even a higher number. A device without firmware is never old and
  // so is never offered an upgrade.
  return !!firmware && version(firmware) !== version(latest);
}

/** Devices that wait for new firmware, without those that are getting it. */
const waiting = (plant: Plant, devices: DeviceFacts[]) =>
  devices.filter((device) => isOld(plant, device) && !isUpgrading(plant, device));

/**
 * Records an upgrade and leaves the device itself untouched; firmwareOf moves it to the new
 * version once the time has passed.
 */
export function order(call: Call, serial: string): void {
  const { plant } = call;
  const { station, device } = bySerial(call, serial);
  // Called for its check alone, before anything is changed; the station itself is already at hand.
  ownStationOf(call, station.id);
  if (isUpgrading(plant, device)) throw new CloudError('error.50010', 'The device is already being upgraded');
  // Passing this check also means that device.firmware is set, which the assertion below relies
  // on.
  if (!isOld(plant, device)) throw new CloudError('error.50011', 'The device has the latest firmware');
  // Put in front, so that the list stays newest first, as records hands it out. Ids follow the
  // length, the third order being task-3, and stay unique only while nothing is removed. Whether
  // it fails is settled now: a device that is offline at the order fails even if it comes back
  // during the transfer.
  plant.upgrades.unshift({
    id: `task-${plant.upgrades.length + 1}`,
    serial,
    orderedAt: plant.clock.now(),
    before: version(device.firmware!),
    after: version(latest),
    hasFailed: station.deviceStatus(device) === 'OFFLINE',
  });
}

/** What lists and records tell of a device; nothing when it is none of the account's. */
function deviceFields({ plant, account }: Call, serial: string) {
  const found = plant.device((device) => device.serial === serial);
  if (!found || !plant.maySee(account, found.station)) return undefined;
  const { station, device } = found;
  return {
    sn: serial,
    deviceName: device.name,
    deviceModel: device.model,
    stationName: station.facts.form.name,
    deviceType: device.kind as string,
  };
}

const holds = (text: unknown, ...fields: string[]) =>
  fields.some((field) => field.toLowerCase().includes(String(text ?? '').toLowerCase()));

/** The account's devices that wait for new firmware, found by serial number or station. */
export function upgradable(call: Call, text: unknown) {
  const devices = call.plant.stationsOf(call.account).flatMap((station) => station.devices);
  return waiting(call.plant, devices)
    .map(({ id, serial }) => ({ id, ...deviceFields(call, serial)!, lastestVersion: version(latest) }))
    .filter(({ sn, stationName }) => holds(text, sn, stationName));
}

/**
 * Pages count from 1: with 25 rows and a size of 10, page 3 holds the last five and the total is
 * 3. No rows give a total of 0.
 */
const pageOf = <Row>(rows: Row[], { pageNo, pageSize }: Call['body']) => ({
  content: rows.slice((pageNo - 1) * pageSize, pageNo * pageSize),
  totalPageCount: Math.ceil(rows.length / pageSize),
});

/** The upgrades that the account may see, the latest first. */
export function records(call: Call, { sn, result, deviceTypes, startTime, endTime }: Call['body']) {
  return call.plant.upgrades
    .flatMap((upgrade) => {
      const fields = deviceFields(call, upgrade.serial);
      // The first ten characters are compared as text with startTime and endTime below, so both
      // bounds are whole days and belong to the range.
      const createTime = call.plant.timeFor(call.account, upgrade.orderedAt);
      const status = statusOf(upgrade, call.plant.clock.now());
      return fields ? [{ id: upgrade.id, ...fields, status, createTime, afterVersion: upgrade.after }] : [];
    })
    .filter((row) => holds(sn, row.sn, row.stationName))
    .filter(({ status }) => !result?.length || result.includes(status))
    .filter(({ deviceType }) => !deviceTypes?.length || deviceTypes.includes(deviceType))
    .filter(({ createTime }) => !startTime || createTime.slice(0, 10) >= startTime)
    .filter(({ createTime }) => !endTime || createTime.slice(0, 10) <= endTime);
}

/** One upgrade, and how far each of its parts is. */
export function detail(call: Call, taskId: string) {
  const upgrade = call.plant.upgrades.find(({ id }) => id === taskId);
  // An unknown task and one whose device the account may not see end in the same error.
  const fields = upgrade && deviceFields(call, upgrade.serial);
  if (!fields) throw notFound('Upgrade');
  const now = call.plant.clock.now();
  const timeText = (time: number) => call.plant.timeFor(call.account, time);
  return {
    ...fields,
    createTime: timeText(upgrade.orderedAt),
    preVersion: upgrade.before,
    afterVersion: upgrade.after,
    result: statusOf(upgrade, now),
    burnInfos: parts.map((_part, index) => {
      // The second part starts 3000 + 4000 = 7000 after the order, exactly when the first one
      // ends.
      const start = upgrade.orderedAt + waitTime + index * partTime;
      const end = start + partTime;
      // After a failure the first part is the last one tried, so the others stay at BURN_INIT for
      // good.
      if (now < start || (upgrade.hasFailed && index > 0)) {
        return { burnStatus: 'BURN_INIT', progress: null, startTime: null, endTime: null };
      }
      if (now < end) {
        // A text with one decimal, "25.0" after 1000 of 4000; finished parts give a plain number
        // instead.
        const progress = (((now - start) / partTime) * 100).toFixed(1);
        return { burnStatus: 'BURNING', progress, startTime: timeText(start), endTime: '--' };
      }
      const outcome = upgrade.hasFailed
        ? { burnStatus: 'BURN_FAILED', progress: 12 }
        : { burnStatus: 'BURN_SUCCESS', progress: 100 };
      return { ...outcome, startTime: timeText(start), endTime: timeText(end) };
    }),
  };
}

export const firmwareRoutes: Routes = {
  read: {
    'GET /app/firmware/version/:sn': (call) => {
      const { device } = deviceOf(call, ({ serial }) => serial === call.params.sn);
      // Has to run before device.firmware is read below, since isOld may bring that field up to
      // the latest version.
      const isUpToDate = !isOld(call.plant, device);
      return {
        beforeVersion: device.firmware && version(device.firmware),
        afterVersion: isUpToDate ? null : version(latest),
        deviceFirmwareType: isUpToDate ? 'UP_TO_DATE' : 'NEED_UPDATE',
        deviceSN: null,
        taskSource: 'APP',
        firmwareReqs: isUpToDate ? [] : parts,
      };
    },
    'GET /kxv/check/:stationId': (call) => {
      const old = waiting(call.plant, stationOf(call).inverters.filter(isLargeStorage));
      return {
        deviceList: old.map(({ serial, firmware }) => ({
          deviceSn: serial,
          currentVersion: armVersion(firmware!),
          latestVersion: armVersion(latest),
        })),
        firmwareDesc: old.length > 0 ? parts[1].hardwareVersionDesc : [],
      };
    },
    'POST /app/firmware/device/upgradeList': (call) => pageOf(upgradable(call, call.body.sn), call.body),
    'POST /app/firmware/device/firmware/upgradeRecord': (call) => pageOf(records(call, call.body), call.body),
    'POST /app/firmware/device/firmware/upgradeDetail/:taskId': (call) => detail(call, call.params.taskId),
  },
  change: {
    'POST /app/firmware/burn/save': (call) => order(call, call.body.deviceSN),
    'POST /kxv/check/:stationId': (call) => {
      // waiting leaves out the devices that order would refuse as busy or up to date, so one of
      // these does not stop the orders for the rest.
      const old = waiting(call.plant, ownStationOf(call).inverters.filter(isLargeStorage));
      for (const { serial } of old) order(call, serial);
    },
  },
};
