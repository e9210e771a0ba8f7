import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createOneIntlNumber } from '@/core/format/formatHelpers';
import { navigate } from '@/core/navigation/rootNavigation';
import { CommandRow } from './CommandRow';
import type { RawValues, SendItem, SettingConfigItem } from './types';
import { useCommands } from './useCommands';

jest.mock('@/core/navigation/rootNavigation', () => ({
  ...jest.requireActual('@/core/navigation/rootNavigation'),
  navigate: jest.fn(),
}));

jest.mock('../api/deviceSetting', () => ({
  ...jest.requireActual('../api/deviceSetting'),
  getAutoTestPre: async () => ({ isChecked: true }),
}));

const item = (settingCode: string, fields: Partial<SettingConfigItem>): SettingConfigItem => ({
  settingCode,
  settingName: settingCode,
  settingValueType: 'float',
  settingShowCoeff: '10',
  settable: true,
  ...fields,
});
const settingMap = {
  guard: item('guard', { settingValueType: 'boolean' }),
  limit: item('limit', { preJudgment: 'guard', settingValueRule: '{"max":100,"presion":1}' }),
  power: item('power', { settingShowCoeff: '1000', settingValueRule: '{"max":9000,"presion":3}' }),
};

let changes: readonly SendItem[];

function Page({ values, isOutdated }: { values: RawValues; isOutdated?: boolean }) {
  const commands = useCommands(
    {
      key: 'A',
      deviceInfo: { id: 'a', deviceSn: 'A' },
      catalogue: { settingMap },
      values,
      isOutdated,
      isLocked: false,
    },
    { codes: Object.keys(settingMap) },
  );
  changes = commands.changes;
  return commands.rows.map((row) => <CommandRow key={row.item.settingCode} row={row} />);
}

const sent = () => changes.map(({ settingCode, value }) => [settingCode, value]);
const box = () => screen.queryByLabelText('limit');
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('limit'), text);
const held = { guard: 1, limit: 500 };

test('a change of what a reading hides is gone for good', () => {
  render(<Page values={held} />);
  type('60');
  expect(sent()).toEqual([['limit', '60.0']]);
  screen.rerender(<Page values={{ ...held, guard: 0 }} />);
  expect([box(), sent()]).toEqual([null, []]);
  screen.rerender(<Page values={held} />);
  expect([box()?.props.value, sent()]).toEqual(['50.0', []]);
});

test('a change waits until it is known what shows it', () => {
  render(<Page values={held} />);
  type('60');
  screen.rerender(<Page values={{ limit: 500 }} isOutdated />);
  expect([box(), sent()]).toEqual([null, []]);
  screen.rerender(<Page values={held} />);
  expect(sent()).toEqual([['limit', '60.0']]);
});

test('what was set back to the value of the device follows the device', () => {
  render(<Page values={held} />);
  const turn = () => fireEvent.press(screen.getByRole('switch'));
  turn();
  expect(sent()).toEqual([['guard', 0]]);
  turn();
  type('60');
  type('50');
  expect([box()?.props.value, sent()]).toEqual(['50', []]);
  screen.rerender(<Page values={{ guard: 0, limit: 700 }} />);
  expect(sent()).toEqual([]);
  screen.rerender(<Page values={{ guard: 1, limit: 700 }} />);
  expect([box()?.props.value, sent()]).toEqual(['70.0', []]);
});

test('a number is not written anew while it is typed', () => {
  render(<Page values={held} />);
  for (const text of ['5', '50', '50.', '50.5']) {
    type(text);
    expect(box()?.props.value).toBe(text);
  }
  type('50');
  fireEvent(screen.getByLabelText('limit'), 'blur');
  expect([box()?.props.value, sent()]).toEqual(['50.0', []]);
});

test.each([
  ['en', '3,000', '3.5', '3.500'],
  ['de', '3.000', '3,5', '3,500'],
])('%s: "%s" may be meant for a thousand and is refused, "%s" is written', (language, doubtful, plain, shown) => {
  createOneIntlNumber(language);
  render(<Page values={{ power: 2500 }} />);
  const power = screen.getByLabelText('power');
  fireEvent.changeText(power, doubtful);
  expect(sent()).toEqual([]);
  expect(screen.getByText('Enter a number')).toBeOnTheScreen();
  fireEvent.changeText(power, plain);
  fireEvent(power, 'blur');
  expect([power.props.value, sent()]).toEqual([shown, [['power', '3.500']]]);
  createOneIntlNumber('en');
});

test.each([
  [true, false, true],
  [false, false, false],
  [true, true, false],
])('settable %s, locked %s: its page may change it: %s', (settable, isLocked, isOnline) => {
  const link = item('link', { settingValueType: 'custom', forwardUrl: '/pages/configuration/timeGroup', settable });
  const { result } = renderHook(() =>
    useCommands(
      { key: 'A', deviceInfo: { id: 'a', deviceSn: 'A' }, catalogue: { settingMap: { link } }, values: {}, isLocked },
      { codes: ['link'] },
    ),
  );
  result.current.rows[0].open?.();
  expect(navigate).toHaveBeenLastCalledWith(link.forwardUrl, expect.objectContaining({ isOnline }));
});

test('whoever has left while it was asked whether a device can be tested is not called back', async () => {
  jest.mocked(navigate).mockClear();
  const autoTest = item('autoTest', { settingValueType: 'custom', forwardUrl: '/pages/controller/autoTest' });
  const source = { key: 'A', deviceInfo: { id: 'a', deviceSn: 'A' }, catalogue: { settingMap: { autoTest } } };
  const values = { deviceType: 2, safetycountry: 24, supportAutoTest: true };
  const page = { isFocused: () => false };
  const { result } = renderHook(() => useCommands({ ...source, values, isLocked: false }, { codes: ['autoTest'] }), {
    wrapper: ({ children }) => <NavigationContext value={page as never}>{children}</NavigationContext>,
  });
  await act(async () => result.current.rows[0].open?.());
  expect(navigate).not.toHaveBeenCalled();
  page.isFocused = () => true;
  await act(async () => result.current.rows[0].open?.());
  expect(navigate).toHaveBeenCalledTimes(1);
});
