import { fieldsOf, liveCards } from './liveCards';
import { liveText } from './liveText';

const hybrid = 'A110240000130045';
const titles = (sn: string, deviceRole = 0) =>
  liveCards({ sn, deviceRole }, true, (key) => key).map(({ title, heads }) =>
    [title.split('.').at(-1), heads?.length].join(' '),
  );

test.each([
  [
    '3-phase storage',
    hybrid,
    0,
    ['basicParams ', 'pvInput 2', 'batteryBasicInfo ', 'inverterACParameters 3', 'backupLoad 3', 'gridParameters 3'],
  ],
  [
    'a follower',
    hybrid,
    1,
    ['basicParams ', 'pvInput 2', 'batteryBasicInfo ', 'inverterACParameters 3', 'backupLoad 3'],
  ],
  ['1-phase grid', 'A100240000402045', 0, ['basicParams ', 'pvInput 2', 'inverterACParameters 1', 'gridParameters 1']],
])('the cards of %s', (_, sn, role, cards) => expect(titles(sn, role)).toEqual(cards));

test('without a battery only that is told', () => {
  const fields = fieldsOf(liveCards({ sn: hybrid, deviceRole: 0 }, false, (key) => key));
  expect(fields).toContain('batteryMode');
  expect(fields).not.toContain('SOC');
});

test.each([
  ['WorkStatus', 3, 'device.fault'],
  ['WorkStatus', 6, '--'],
  ['workMode', 258, 'directConnection.quickSetting.economicMode'],
  ['workMode', 260, 'workModel.peakShift'],
  ['batteryMode', 196608, 'No_Battery'],
  ['firmwareVersion', 0x01020a64, 'V01.02.10.100'],
  ['firmwareVersion', null, '--'],
  ['Fgrid', '50.01', '50.01\u00A0Hz'],
  ['Fgrid', null, '--'],
])('%s %s is %s', (field, value, text) => expect(liveText(field, { [field]: value }, hybrid, 'Hz')).toBe(text));

test.each([
  ['-1.20', 'directConnection.params.charge'],
  ['0.50', 'directConnection.params.discharge'],
  ['0.00', '--'],
])('a battery power of %s is %s', (Battery_P, text) => expect(liveText('BMSStatus', { Battery_P }, hybrid)).toBe(text));
