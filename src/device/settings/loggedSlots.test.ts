import { loggedSlots } from './loggedSlots';

test('a logged slot is read like one of the device, whatever the case of its names', () => {
  const charging = {
    TOUWorkMode: '0402',
    TOUStartTime: '0800',
    TOUEndTime: '0B1E',
    TOUParameter1: '00001388',
    TOUParameter3: '0032',
    touparameter4: '0384',
    TOUParameter5: '0001',
    remark: 'FFFF',
  };
  const selling = { TOUWorkMode: '0401', TOUStartTime: '0B1E', TOUEndTime: '1700', TOUParameter1: 'FFFFFC18' };
  expect(loggedSlots([charging, selling])).toMatchObject([
    {
      timeRange: '08:00-11:30',
      toUWorkMode: 1026,
      toUUpPower: '5.000',
      toUPowerChargeLimit: '5.0',
      toUChargingEndSoc: '90.0',
      toUPVForbidden: 1,
    },
    { timeRange: '11:30-23:00', toUWorkMode: 1025, toUUpPower: '-1.000' },
  ]);
  expect(loggedSlots(null)).toEqual([]);
});
