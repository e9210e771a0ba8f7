/*
 * Puts devices from a fixed stock into stations, and renames or replaces them there. `isFree`
 * compares a serial number and check code with the stock and makes sure that the plant does not
 * hold the device yet; `describe` then turns the stock entry into device facts. Stock entries are
 * not removed on use, so whether a device is taken depends on the plant alone. Diesel generators
 * bypass the stock and are created directly.
 */
import type { DeviceFacts, DeviceKind } from '../plant/facts';
import { CloudError } from './CloudError';
import { bySerial } from './device';
import type { Call, Routes } from './router';
import { deviceOf, ownStationOf } from './station';

/** Devices that were sold and are in no station yet. */
interface Stock {
  kind: DeviceKind;
  /** Chargers have none. */
  code?: string;
  model: string;
  kW?: number;
  /** Connected to it, and found with it. */
  beside?: string[];
  /**
   * Gives the device firmware facts even if it is no inverter, and makes `add` report it as
   * outdated.
   */
  hasOldFirmware?: boolean;
}

export const stock: Record<string, Stock | undefined> = {
  A110250000130048: {
    kind: 'STORAGE_INVERTER',
    code: '480130',
    model: 'KXV-10K-25',
    kW: 10,
    beside: ['A1M0250000131142'],
  },
  A100250000312045: { kind: 'GRID_INVERTER', code: '450312', model: 'QNV-10K', kW: 10 },
  A100240000520015: { kind: 'GRID_INVERTER', code: '150052', model: 'Q7ZD-2.5K', kW: 2.5 },
  A110250000141018: { kind: 'STORAGE_INVERTER', code: '180141', model: 'K2XV-30K-150', kW: 30 },
  A1M0250000131142: { kind: 'SMART_DEVICE_METER', code: '421311', model: 'QMK-MA(3P)' },
  A1A0250000100052: { kind: 'CHARGING_STATION', model: '', kW: 7, hasOldFirmware: true },
  A1L02501001000A2: { kind: 'CAPTURE_RODS', code: '200100', model: 'T9KF' },
};

/**
 * Shared by stock devices and generators and never reset here, so the numbers in new ids do not
 * repeat while the module stays loaded.
 */
let count = 0;

/**
 * The serial must be in `stock`, which callers make sure of with `isFree`; an unknown one would
 * throw at the destructuring. `more` is spread last and so can override the fields above it.
 */
function describe(serial: string, name: string, more: Partial<DeviceFacts> = {}): DeviceFacts {
  const { kind, model, kW = 0, hasOldFirmware } = stock[serial]!;
  return {
    id: `dev-new-${++count}`,
    kind,
    name,
    serial,
    model,
    ratedPower: kW * 1000,
    role: null,
    firmware: kind.endsWith('INVERTER') || hasOldFirmware ? { arm: [5, 17], dsp: [4, 32] } : null,
    incidents: [],
    ...more,
  };
}

/** Whether a device is in no station and its check code is right. */
const isFree = ({ plant }: Call, serial: string, code: string) =>
  !!stock[serial] && (stock[serial].code ?? '') === (code ?? '') && !plant.device((device) => device.serial === serial);

function add(call: Call) {
  const devices: { stationId: string; sn: string; code: string; deviceName: string; meterType?: string }[] = call.body;
  const serials = new Set(devices.map(({ sn }) => sn));
  // All devices are checked before the first one is added. The set catches a serial listed twice
  // in one request: both entries would pass `isFree`, because neither is in the plant yet.
  if (serials.size < devices.length || !devices.every(({ sn, code }) => isFree(call, sn, code))) {
    throw new CloudError('error.10409', 'One of the devices is in a station already');
  }
  for (const { stationId, sn, deviceName, meterType } of devices) {
    ownStationOf(call, stationId).addDevice(describe(sn, deviceName, { meterType: meterType || undefined }));
  }
  // Tells the distributor route which of the added devices need new firmware; the owner route
  // drops this result.
  return devices.filter(({ sn }) => stock[sn]?.hasOldFirmware).map(({ sn }) => ({ sn }));
}

function edit(call: Call) {
  const { deviceId, deviceName, meterType } = call.query;
  const { station, device } = deviceOf(call, ({ id }) => id === deviceId);
  ownStationOf(call, station.id);
  // The name is always written, but a missing meter type leaves the present one alone.
  Object.assign(device, { name: deviceName, ...(meterType && { meterType }) });
}

/**
 * Scanning lists the neighbours of a device that are still free. Each is checked against its own
 * stock code, so only its presence in the plant can rule it out: A110250000130048 yields the meter
 * A1M0250000131142 until that is added.
 */
export const onboardingRoutes: Routes = {
  read: {
    'GET /app/distributor/station/device/isSnExist': (call) => isFree(call, call.query.sn, call.query.code),
    'GET /app/owner/inverter/scanDevice': (call) =>
      (stock[call.query.addSns]?.beside ?? [])
        .filter((sn) => isFree(call, sn, stock[sn]?.code ?? ''))
        .map((sn) => ({ sn, type: stock[sn]?.kind, deviceSource: 'AUTO_FIND', code: stock[sn]?.code })),
    'GET /triple/check/dg/:stationId': (call) => {
      const { devices, inverters } = ownStationOf(call);
      const hasGenerator = devices.some(({ kind }) => kind === 'DIESEL_GENERATOR');
      // A station that has a generator gives an empty list; otherwise the serials of its storage
      // inverters are returned.
      return hasGenerator
        ? []
        : inverters.filter(({ kind }) => kind === 'STORAGE_INVERTER').map(({ serial }) => serial);
    },
  },
  change: {
    'POST /app/owner/station/device/add': (call) => void add(call),
    'POST /app/distributor/station/device/add': (call) => {
      const outdated = add(call);
      return { needBurnEntities: outdated.length ? [{ needBurnSNInfoList: outdated }] : [] };
    },
    'POST /app/owner/station/device/edit': edit,
    'GET /app/distributor/station/device/edit': edit,
    'POST /device/replace': (call) => {
      const { oldDeviceSN, deviceSN, checkCode, deviceName, remarks: remark = '' } = call.body;
      const { station, device } = bySerial(call, oldDeviceSN);
      // The new device must be of the same kind as the old one. This is tested before the removal,
      // so a false answer leaves the station unchanged.
      if (!isFree(call, deviceSN, checkCode) || stock[deviceSN]?.kind !== device.kind) return false;
      station.removeDevice(device);
      const { serial, model } = device;
      // Serial and model are those of the old device. The record is stored on the new one, which
      // keeps the trace of the exchange after the old device has left the station.
      const replaced = { serial, model, time: call.plant.clock.now(), operator: call.account.email, remark };
      station.addDevice(describe(deviceSN, deviceName, { replaced }));
      return true;
    },
    'POST /triple/add/dg': (call) => {
      const { deviceName } = call.body;
      ownStationOf(call).addDevice({
        id: `dg-${++count}`,
        kind: 'DIESEL_GENERATOR',
        name: deviceName,
        serial: '',
        model: '',
        ratedPower: 8000,
        role: null,
        firmware: null,
        incidents: [],
      });
    },
    'POST /triple/edit/dg': (call) => {
      const { station, device } = deviceOf(call, ({ id }) => id === call.body.deviceId);
      ownStationOf(call, station.id);
      device.name = call.body.deviceName;
    },
  },
};
