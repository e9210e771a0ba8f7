import { loggedSlots } from '@/device/settings/loggedSlots';
import { slotRows } from './slotRows';

test.each([
  [{}, ['0.000 kW', '0.0 kW', '0.0%', 'Off']],
  [{ TOUParameter1: '00001388', TOUParameter4: '0384', TOUParameter5: '0001' }, ['5.000 kW', '0.0 kW', '90.0%', 'On']],
  [{ TOUParameter1: 'zz', TOUParameter3: '', TOUParameter4: 'zz', TOUParameter5: '' }, ['--', '--', '--', '--']],
])('%j is 0 where it was left out, and nothing where it cannot be read', (params, values) => {
  const [slot] = loggedSlots([{ TOUWorkMode: '0402', ...params }]);
  expect(
    slotRows(slot)
      .slice(1)
      .map(({ value }) => value.replace('\u00a0', ' ')),
  ).toEqual(values);
});
