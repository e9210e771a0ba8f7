import { freeSlot, type SlotLayout, slotFault, slotsInUse } from './slotRules';

const layout = { list: 'LoadManagerTimeArray', start: 'from', end: 'to', shortest: 30 } as SlotLayout;
const slot = (id: number, from?: string, to?: string) => ({ id, enable: !!from, from, to });

test('a new period takes the first place that is free', () => {
  const device = { LoadManagerTimeArray: [slot(7, '18:00', '19:00'), null, slot(9), slot(8, '08:00', '09:00')] };
  expect(slotsInUse(device, layout).map(({ id }) => id)).toEqual([8, 7]);
  expect(freeSlot(device, layout)).toBe(9);
  expect(freeSlot(device, { ...layout, isCounted: true })).toBe(2);
  for (const list of [undefined, null, [], [slot(1, '08:00', '09:00')], [slot(1, '08:00', '09:00'), slot(1)]]) {
    expect(freeSlot({ LoadManagerTimeArray: list }, layout)).toBeUndefined();
  }
});

test.each([
  ['10:00', '10:30', undefined],
  ['10:00', '10:29', 'timeOver30'],
  ['10:00', '10:00', 'startAndEndNotSame'],
  ['23:00', '01:00', 'startTimeRemind'],
  ['09:00', '10:00', 'timeRepeat'],
  ['07:00', '08:00', 'timeRepeat'],
  ['07:00', '11:00', 'timeRepeat'],
  ['22:30', '23:30', 'timeRepeat'],
])('%s to %s', (from, to, fault) => {
  expect(slotFault([from, to], [slot(1, '08:00', '09:00'), slot(2, '23:00', '05:00')], layout)).toBe(fault);
});
