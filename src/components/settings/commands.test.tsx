import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { openForResult } from '@/core/navigation/answers';
import type { DeviceValues } from '@/device/capabilities/DeviceValues';
import { cloudSettingContext } from '@/device/cloudSettings/cloudSettingContext';
import { networkSettings } from '@/device/directSettings/networkSettings';
import { checkSetting } from '@/device/settings/checkSetting';
import { type CloudSettingCode, settingMap } from '@/device/settings/settingMap';
import { settingMessageText } from '@/device/settings/settingMessageText';
import { SettingCommand } from './SettingCommand';
import { TextCommand } from './TextCommand';

jest.mock('@/core/navigation/answers', () => ({ openForResult: jest.fn() }));
jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

/** A storage inverter of an older make with two PV inputs. */
const sn = 'A110240001730056';

let edits: DeviceValues;
const reload = jest.fn();

/** A page with one row over the values of a device. */
function Page({ code, read }: { code: CloudSettingCode; read: DeviceValues }) {
  const [edited, setEdited] = useState<DeviceValues>({});
  edits = edited;
  const context = cloudSettingContext({ sn, values: read, edited, ratedPower: 10 });
  const rowOf = (rowCode: CloudSettingCode) => {
    const setting = settingMap[rowCode];
    const value = context.current(rowCode);
    const message = checkSetting(setting, String(value), context);
    const change = (next: string | number) => setEdited((before) => ({ ...before, [rowCode]: next }));
    return {
      ...{ code: rowCode, setting, context, contextNow: () => context, value, change, reload, isDisabled: false },
      message: message && settingMessageText(message),
    };
  };
  return (
    <>
      <SettingCommand code={code} rowOf={rowOf} />
      <Button title="Refresh" onPress={() => setEdited({})} />
    </>
  );
}

beforeEach(() => {
  reload.mockClear();
  return switchLanguage('en');
});

describe('a number', () => {
  const input = () => screen.getByLabelText('Undervoltage limit 1');
  const show = (value: string) =>
    render(<Page code="undervoltageLimitValue" read={{ undervoltageLimitValue: value }} />);

  it('counts as typed last, with comma or point, before the field is left', async () => {
    await switchLanguage('de');
    render(<Page code="undervoltageLimitValue" read={{ undervoltageLimitValue: '184.0' }} />);
    const field = screen.getByLabelText('Unterspannungsgrenze 1');
    expect(field.props.value).toBe('184,0');
    fireEvent.changeText(field, '190,5');
    expect(edits).toEqual({ undervoltageLimitValue: '190.5' });
    fireEvent.changeText(field, '191.');
    expect(field.props.value).toBe('191.');
    fireEvent(field, 'blur');
    expect(field.props.value).toBe('191,0');
  });

  it('tells what is wrong while it is typed, and makes no 0 of it', () => {
    show('184.0');
    for (const typed of ['18a', '', '9999']) {
      fireEvent.changeText(input(), typed);
      expect(screen.getByRole('alert')).toHaveTextContent(/^Value range/);
      expect(edits).toEqual({ undervoltageLimitValue: typed });
    }
  });

  it('takes a thousand with a comma for no number, which stays to be seen', () => {
    render(<Page code="ctRate" read={{ ctRate: 5 }} />);
    const field = screen.getByLabelText('CT ratio');
    fireEvent.changeText(field, '1,000');
    fireEvent(field, 'blur');
    expect(Number(edits.ctRate)).toBe(Number.NaN);
    expect(field.props.value).toBe('1,000');
    expect(screen.getByRole('alert')).toHaveTextContent('Enter a number');
  });

  it.each([
    ['pfFactor', '1.000', 1],
    ['c_upPowerPct', '1.250', Number.NaN],
  ] as const)(
    'with the point of another language can only be a thousand where its range has one: %s, %s is %d',
    async (code, typed, value) => {
      await switchLanguage('de');
      render(<Page code={code} read={{ noPowerControlModel: 1, [code]: '0.950' }} />);
      fireEvent.changeText(screen.getByDisplayValue('0,950'), typed);
      expect(Number(edits[code])).toBe(value);
    },
  );

  it('shows the value of the device as soon as the page drops the change', () => {
    show('184.0');
    fireEvent.changeText(input(), '190');
    fireEvent.press(screen.getByText('Refresh'));
    expect(input().props.value).toBe('184.0');
  });
});

it('takes an address from a keyboard without a point', () => {
  const change = jest.fn();
  const context = cloudSettingContext({ sn, values: {} });
  const row = { code: 'IP', setting: networkSettings.IP, context, contextNow: () => context } as const;
  render(<TextCommand row={{ ...row, value: '', change, reload, isDisabled: false }} />);
  fireEvent.changeText(screen.getByLabelText('IP Address'), '192,168,0,7');
  expect(change).toHaveBeenCalledWith('192.168.0.7');
});

it('asks before a switch on an older machine turns off what shares its output', () => {
  render(<Page code="quickSwitch" read={{ quickSwitch: 0, HardwareVersion1: 0, HardwareVersion2: 0 }} />);
  const press = () => fireEvent.press(screen.getByRole('switch'));
  press();
  fireEvent.press(screen.getByText('Cancel'));
  expect(edits).toEqual({});
  press();
  fireEvent.press(screen.getByText('OK'));
  expect(edits).toEqual({ quickSwitch: 1 });
  press();
  expect(edits).toEqual({ quickSwitch: 0 });
});

it('shows a switch for each PV input and writes them as one value', () => {
  render(<Page code="MPPTScanning" read={{ MPPTScanning: 1 }} />);
  const [first, second] = screen.getAllByRole('switch');
  expect([first, second].map(({ props }) => props['aria-checked'] ?? props.accessibilityState.checked)).toEqual([
    true,
    false,
  ]);
  fireEvent.press(second);
  expect(edits).toEqual({ MPPTScanning: 3 });
});

it('takes the choice of the page that it opens', async () => {
  jest.mocked(openForResult).mockResolvedValue({ value: 258 });
  render(<Page code="workMode" read={{ workMode: 257 }} />);
  fireEvent.press(screen.getByRole('button', { name: 'Work mode: General mode' }));
  await screen.findByText('Economic mode');
  expect(openForResult).toHaveBeenCalledWith(
    '/screens/paramsController/workModel',
    expect.objectContaining({ settingCode: 'workMode', sn, defaultValue: { value: 257, valueName: 'General mode' } }),
    undefined,
  );
  expect(edits).toEqual({ workMode: 258 });
});

it('reads again when a page that writes by itself was left without an answer', async () => {
  jest.mocked(openForResult).mockResolvedValue(undefined);
  render(<Page code="workMode" read={{ workMode: 257 }} />);
  fireEvent.press(screen.getByRole('button', { name: 'Work mode: General mode' }));
  await waitFor(() => expect(reload).toHaveBeenCalled());
});
