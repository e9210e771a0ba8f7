import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import type { DeviceFacts, DeviceKind } from '../../plant/facts';
import type { DeviceStatus, Station } from '../../plant/Station';
import { kiloOf } from '../detailRows';

/** The kinds that the legacy interface knows; it hears nothing of others. */
export const typeCodes: Partial<Record<DeviceKind, number>> = {
  GRID_INVERTER: 1,
  STORAGE_INVERTER: 2,
  CAPTURE_RODS: 3,
  SMART_DEVICE_COLLECTOR: 5,
  SMART_DEVICE_METER: 6,
};

export const statusCodes: Record<DeviceStatus, number> = { NORMAL: 2, STANDBY: 1, FAULT: 3, OFFLINE: -1 };

/** Where a meter measures: what others produce, or the grid. */
const positionOf = ({ kind, meterType }: DeviceFacts) =>
  kind === 'SMART_DEVICE_METER' ? (meterType === 'tripartiteMeter' ? 1 : 2) : null;

export const isKnown = ({ kind }: DeviceFacts) => kind in typeCodes;

export function deviceRecord(station: Station, device: DeviceFacts): DeviceRecordV1 {
  const { id, serial, name, kind, model, role } = device;
  const { power, today } = station.figuresOf(device);
  const master = role === 'FOLLOWER' && station.devices.find((each) => each.role === 'MASTER');
  return {
    id,
    deviceSn: serial,
    deviceName: name,
    deviceType: typeCodes[kind],
    deviceStatus: statusCodes[station.deviceStatus(device)],
    masterOrSlave: role === 'MASTER' ? 2 : role === 'FOLLOWER' ? 1 : 0,
    parentId: master ? master.id : null,
    installPosition: positionOf(device),
    modelType: model,
    modelTypeCode: model,
    communicationDesc: 'WIFI',
    power: kiloOf(power),
    dayElec: kiloOf(today),
    soc: kind === 'STORAGE_INVERTER' ? (station.now?.soc ?? null) : null,
    stationId: station.id,
    stationName: station.facts.form.name,
  };
}
