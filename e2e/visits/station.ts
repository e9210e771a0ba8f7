/*
 * Lists visits to the station, device and charging routes. The sample objects at the top build on
 * one another and are passed whole or spread into params, so related visits agree on station and
 * device. The visitor depends on the route: nobody for the scan that comes from directConnect,
 * atInverter for the capture rod and internet steps, and installer for adding and editing.
 */
import { stationIds } from '../../simulator/plant/seedStations';
import type { stationPages } from '../../src/navigation/pages/station';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

/**
 * The station id comes from the simulator's seed data, so it follows a change there. With as
 * const, from keeps its literal type instead of widening to string.
 */
const station = { stationId: stationIds.lane, from: '/distributor/station/devices' } as const;
/**
 * Goes as it is to editDeviceName and, by way of pending, to addList.
 */
const meter = { sn: 'A1M0250000131142', deviceName: 'Grid meter', meterType: '', type: 'SMART_DEVICE_METER' };
/**
 * The edit visit gets the whole row, swap only its sn and stationId, so both deal with one device.
 * It shares its name with meter but not its serial.
 */
const row = { id: 'dev-1002', name: 'Grid meter', sn: 'A1M0240000231006', stationId: stationIds.lane };
/**
 * The single entry in the deviceList of addList: the meter above, together with its station and
 * the fields of a found device.
 */
const pending = { ...meter, stationId: stationIds.lane, code: '123456', deviceSource: 'AUTO_FIND', checked: true };

/**
 * Shared by five visits, from communicationMethod to addCaptureRods. The first runs as installer,
 * the other four as atInverter. The device's name here is its serial.
 */
const provisioning = { ...station, device: { name: serials.hybrid } };

/**
 * Stands beside params, not inside it, in the home, device and base visits of the charger.
 */
const device = { sn: serials.charger, name: 'Car port' };
/**
 * Passed whole to timecontrol and advanceSetting; timecontrollEdit spreads it and adds
 * timeGroupIndex 0.
 */
const charger = { sn: serials.charger, status: 'READY_TO_CHARGE', dataLoggerFlag: 'A110240001740056' };

export const stationVisits: VisitsOf<typeof stationPages> = {
  '/device/real-time': { params: { sn: 'A110240001740056', name: 'Hybrid inverter' } },
  '/device/history': {},
  '/device/warning': {},
  '/device/base': {},
  '/deviceDg/real-time-dg': { params: { sn: 'A110240000330045', name: 'Diesel generator' } },
  '/deviceDg/history-dg': {},
  '/station/device/replaceDetail': { params: { oldSN: 'A110230001130025', newSN: 'A110240000230025' } },
  '/station/device/captureRodsBase': { params: { sn: 'A1L02401001000A6', deviceName: 'Datalogger' } },
  '/station/device/history-export': {
    params: {
      sn: serials.hybrid,
      otherParamOptions: [{ group: 0, name: 'PV', options: [{ key: 'PpvInput', header: 'PV power', unit: 'kW' }] }],
    },
  },
  '/station/device/scanDevice': { as: 'nobody', params: { from: 'directConnect' } },
  '/station/device/add': { as: 'installer', params: { ...station, type: 'SMART_DEVICE_METER' } },
  '/station/device/addList': { as: 'installer', params: { ...station, deviceList: [pending] } },
  '/station/device/editDeviceName': { as: 'installer', params: meter },
  '/station/device/swap': { as: 'installer', params: { sn: row.sn, stationId: row.stationId } },
  '/station/device/edit': { as: 'installer', params: row },
  '/station/device/selectDeviceType': { as: 'installer', params: station },
  '/station/device/addDg': { as: 'installer', params: { ...station, type: 'add' } },
  '/station/device/barCodeScanner': { as: 'installer', params: { fieldName: 'SN' } },
  '/charging/home': { device },
  '/charging/device': { device },
  '/charging/base': { device },
  '/charging/timecontrol': { params: charger },
  '/charging/timecontrollEdit': { params: { ...charger, timeGroupIndex: 0 } },
  '/charging/advanceSetting': { params: charger },
  '/charging/modedes': { params: { mode: 'Green' } },
  '/charging/warn': { params: { sn: serials.charger } },
  '/station/device/scanCaptureRods': { as: 'installer', params: station },
  // Leaving it ends the session.
  '/station/device/communicationMethod': { as: 'installer', params: provisioning },
  '/station/device/captureRodsWiFiSetting': { as: 'atInverter', params: provisioning },
  '/station/device/captureRodsLanSetting': { as: 'atInverter', params: provisioning },
  '/station/device/internetConfiguration': { as: 'atInverter', params: provisioning },
  '/station/device/addCaptureRods': { as: 'atInverter', params: provisioning },
  '/charging/setting': { as: 'installer' },
  '/station/create': { as: 'installer' },
  '/station/edit': { as: 'installer', params: { type: 'edit', stationId: station.stationId } },
  '/station/success': { as: 'installer', params: { stationId: station.stationId } },
};
