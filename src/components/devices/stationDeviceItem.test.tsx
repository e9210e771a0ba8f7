import type { DeviceRecord } from '@/api/types';
import { deviceRow, generatorRow } from './stationDeviceItem';

const device = { deviceId: 'd', deviceName: 'Stable', status: 'NORMAL', deviceType: 'STORAGE_INVERTER' };

it.each<[Partial<DeviceRecord>, object]>([
  [
    { sn: 'A110240000330045', deviceRole: 'DEVICE_ROLE_P_MASTER', currentP: '5.79', currentPUnit: 'kW' },
    { id: 'd', name: 'Stable', mark: 'M', power: '5.79\u00A0kW', generation: '', ratedPower: null },
  ],
  [
    { sn: 'A110240000330045', deviceRole: 'DEVICE_ROLE_P_FOLLOWER', currentP: 0 },
    { mark: 'S', power: '0' },
  ],
  [
    { sn: 'A1M0240000331006', deviceRole: 'DEVICE_ROLE_P_MASTER', currentP: null },
    { mark: undefined, power: '' },
  ],
])('makes a row of a device: %j', (record, row) => {
  expect(deviceRow({ ...device, ...record } as DeviceRecord)).toMatchObject(row);
});

it('makes a row of a generator, under the serial of its master', () => {
  const row = generatorRow({
    deviceId: 'g',
    deviceName: 'Diesel',
    dieselMasterSn: 'A11',
    status: 'OFFLINE',
    realtimePower: null,
    geToday: 3.5,
  });
  expect(row).toMatchObject({ id: 'g', sn: 'A11', power: '--', generation: '3.5\u00A0kWh' });
});
