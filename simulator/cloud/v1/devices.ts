import type { SubDeviceV1 } from '@/v1/api/device';
import { kiloOf } from '../detailRows';
import { bySerial } from '../device';
import { attachedTo } from '../liveDetail';
import type { Call, Routes } from '../router';
import { deviceOf, ownStationOf, stationOf } from '../station';
import { wordsIn } from '../words';
import { dayPoints, dayValues, periodPoints, periodValues } from './deviceHistory';
import { deviceNow } from './deviceNow';
import { deviceRecord, isKnown, statusCodes, typeCodes } from './deviceRecord';
import { languageOf } from './languageOf';
import { pageOf } from './stations';

const byId = (call: Call, wanted: string) => deviceOf(call, ({ id }) => id === wanted);

/** By the words of a filter. */
const typesOf: Record<string, number[]> = {
  gridInverter: [1],
  energyStorageInverter: [2],
  collector: [3],
  smart: [4, 5, 6],
};

function search(call: Call) {
  const { snOrName = '', deviceTypeName = '', stationId = '', orgId = '' } = call.query;
  const text = snOrName.toLowerCase();
  const types = deviceTypeName.split(',').flatMap((name) => typesOf[name] ?? []);
  const organisations = call.plant.organisationsBelow(orgId);
  return call.plant
    .stationsOf(call.account)
    .filter(({ id, facts }) => (!stationId || stationId === id) && (!orgId || organisations.has(facts.organisationId)))
    .flatMap((station) => station.devices.filter(isKnown).map((device) => deviceRecord(station, device)))
    .filter(({ deviceType = 0 }) => !types.length || types.includes(deviceType))
    .filter(({ deviceSn, deviceName }) => `${deviceSn} ${deviceName}`.toLowerCase().includes(text))
    .map(({ modelType, ...device }) => ({ ...device, modeltype: modelType }));
}

function subDevices(call: Call): SubDeviceV1[] {
  const { station, device } = byId(call, call.query.id);
  const t = wordsIn(languageOf(call));
  return attachedTo(station, device).map((each) => ({
    id: `attached-${each.id}`,
    deviceId: each.id,
    sn: each.serial,
    status: statusCodes[station.deviceStatus(each)],
    deviceName: each.name,
    type: t(typeCodes[each.kind] === 1 ? 'gridInverter' : 'energyStorageInverter'),
    model: each.model,
  }));
}

const periodRoute = (dateType: string) => (call: Call) =>
  periodValues(bySerial(call, call.body.deviceSn), call.body.time, dateType);

/** Devices and what they measure. */
export const deviceRoutesV1: Routes = {
  read: {
    'GET /sys/device/getListByStation/:stationId': (call) => {
      const station = stationOf(call);
      return station.devices.filter(isKnown).map((device) => deviceRecord(station, device));
    },
    'GET /sys/device/getBaseInfoPageList': (call) => pageOf(search(call), call.query),
    'GET /sys/managerv2/station/devices/query': (call) => {
      const station = stationOf(call);
      return station.devices
        .map((device) => deviceRecord(station, device))
        .map(({ id, parentId }) => ({ id, parentId }));
    },
    'GET /sys/device/getSubDeviceList': subDevices,
    'GET /sys/device/getDeviceDataV3': (call) => {
      const { station, device } = byId(call, call.query.id);
      return deviceNow(call, station, device);
    },
    'GET /sys/realdata/smart/io/:sn': (call) => {
      const { station } = bySerial(call, call.params.sn);
      const { exported, imported } = station.energies(station.lifetime);
      return { totalSoldElectricity: kiloOf(exported), totalBuyElectricity: kiloOf(imported) };
    },
    'GET /sys/deviceMonitorCurve/getDeviceMonitorCurve': (call) => dayPoints(call, bySerial(call, call.query.deviceSn)),
    'GET /sys/deviceMonitorCurve/getDeviceMYNCurve': (call) => periodPoints(call, bySerial(call, call.query.sn)),
    'POST /sys/curve/device/queryRealTimeData': (call) => dayValues(call, bySerial(call, call.body.deviceSn)),
    'POST /sys/curve/device/queryBwPowerDayCurve': periodRoute('MONTH'),
    'POST /sys/curve/device/queryBwPowerMonthCurve': periodRoute('YEAR'),
    'POST /sys/curve/device/queryBwPowerYearCurve': periodRoute('ALL_YEAR'),
  },
  change: {
    'POST /sys/device/update': (call) => {
      const { id, deviceName, installPosition } = call.body;
      const { station, device } = byId(call, id);
      ownStationOf(call, station.id);
      device.name = deviceName;
      if (installPosition) device.meterType = installPosition === 1 ? 'tripartiteMeter' : 'onlineMeter';
    },
    'POST /sys/device/delete': (call) => {
      const found = (call.body as string[]).map((id) => byId(call, id));
      for (const { station, device } of found) ownStationOf(call, station.id).removeDevice(device);
    },
  },
};
