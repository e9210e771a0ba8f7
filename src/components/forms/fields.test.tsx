import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { openForResult } from '@/core/navigation/answers';
import { CalendarDatePicker } from './CalendarDatePicker';
import { MessagePressable } from './MessagePressable';
import { NumberField } from './NumberField';
import { PageLinkField } from './PageLinkField';
import { PickField } from './PickField';
import { PopupSelect } from './PopupSelect';
import { commitAll } from './pendingInputs';
import { TextField } from './TextField';

jest.mock('@/core/navigation/answers', () => ({ openForResult: jest.fn() }));
jest.mock('../kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

beforeEach(async () => {
  jest.useFakeTimers();
  await switchLanguage('en');
});

describe('NumberField outside a form', () => {
  const input = () => screen.getByLabelText('Price');
  const show = (value: number | string, onChange = jest.fn()) => {
    const view = render(<NumberField title="Price" fieldName="price" value={value} onChange={onChange} />);
    const update = (next: number | string) =>
      view.rerender(<NumberField title="Price" fieldName="price" value={next} onChange={onChange} />);
    return { onChange, update };
  };

  it('writes as the language does and reports once, when it is left', async () => {
    await switchLanguage('de');
    const { onChange } = show(12.5);
    expect(input().props.value).toBe('12,5');
    fireEvent.changeText(input(), '13.75');
    expect(onChange).not.toHaveBeenCalled();
    fireEvent(input(), 'blur');
    expect(onChange.mock.calls).toEqual([['13.75', '']]);
    expect(input().props.value).toBe('13,75');
  });

  it('keeps what is being typed when its owner brings another value', () => {
    const { onChange, update } = show('5');
    fireEvent.changeText(input(), '7');
    update('6');
    expect(input().props.value).toBe('7');
    fireEvent(input(), 'blur');
    expect(onChange).toHaveBeenCalledWith('7', '');
  });

  it('takes a thousand with a comma for no number, and shows it as it was typed', () => {
    const { onChange, update } = show('5');
    fireEvent.changeText(input(), '1,250');
    fireEvent(input(), 'blur');
    const [[reported, problem]] = onChange.mock.calls;
    expect([Number(reported), problem]).toEqual([Number.NaN, 'Enter a number']);
    update(reported);
    expect(input().props.value).toBe('1,250');
    expect(screen.getByRole('alert')).toHaveTextContent('Enter a number');
  });

  it('shows a zero, and does not judge what nobody can change', () => {
    const verify = (text: unknown) => (text === '0' ? '' : 'Too much');
    const { rerender } = render(<NumberField title="Price" value={0} verify={verify} />);
    expect(input().props.value).toBe('0');
    expect(screen.queryByRole('alert')).toBeNull();
    rerender(<NumberField title="Price" value="12.5 kWp" verify={verify} mode="view" />);
    expect(screen.getByText('12.5 kWp')).toBeTruthy();
    expect(screen.queryByRole('alert')).toBeNull();
  });

  it('gives its text to a page that asks, and does not report it again', () => {
    const { onChange } = show('');
    fireEvent.changeText(input(), '0,3');
    let typed = {};
    act(() => {
      typed = commitAll();
    });
    expect(typed).toEqual({ price: '0.3' });
    fireEvent(input(), 'blur');
    expect(onChange).toHaveBeenCalledTimes(1);
    expect(commitAll()).toEqual({});
  });
});

function Pause({ onStart }: { onStart: () => void }) {
  useEffect(onStart, [onStart]);
  return null;
}

it('keeps what stands beside a text while the field is disabled, such as a running pause', () => {
  const onStart = jest.fn();
  const field = (disabled: boolean) => (
    <TextField title="Code" value="12" suffix={<Pause onStart={onStart} />} disabled={disabled} />
  );
  const { rerender } = render(field(false));
  rerender(field(true));
  rerender(field(false));
  expect(onStart).toHaveBeenCalledTimes(1);
});

it('offers a date in the order in which the user writes it, without days that a month lacks', () => {
  const confirm = jest.fn();
  render(<CalendarDatePicker visible format="DD.MM.YYYY" defaultTime="2024-01-31" confirm={confirm} />);
  const wheels = screen.getAllByRole('slider');
  expect(wheels.map((wheel) => wheel.props['aria-label'] ?? wheel.props.accessibilityLabel)).toEqual([
    'Day',
    'Month',
    'Year',
  ]);
  fireEvent(wheels[1], 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  fireEvent.press(screen.getByText('OK'));
  expect(confirm).toHaveBeenCalledWith({ value: ['2024', '02', '29'] });
});

/** A page that keeps the choice, as pages do. */
function SelectPage({ onChange, ...select }: Partial<Parameters<typeof PopupSelect>[0]>) {
  const [value, setValue] = useState(select.value);
  return (
    <PopupSelect
      {...select}
      value={value}
      onChange={(next) => {
        setValue(next);
        onChange?.(next);
      }}
    >
      <Text>open</Text>
    </PopupSelect>
  );
}

describe('PopupSelect', () => {
  const series = [
    { key: 1, header: 'PV', unit: 'kW' },
    { key: 2, header: 'Battery', unit: 'V' },
    { key: 3, header: 'Grid', unit: 'A' },
    { key: 4, header: 'Load', unit: 'kW' },
  ];
  const pick = (name: string) => fireEvent.press(screen.getByLabelText(name));
  const chosenBy = (onChange: jest.Mock) => onChange.mock.lastCall?.[0].map(({ header }: { header: string }) => header);

  it('limits the units of grouped options, not their number', () => {
    const onChange = jest.fn();
    const groups = [{ group: 'a', name: 'All', options: series }];
    render(<SelectPage options={groups} orderByGroup value={[{ key: 1, header: '' }]} onChange={onChange} />);
    fireEvent.press(screen.getByText('open'));
    for (const name of ['Battery', 'Grid', 'Load']) pick(name);
    fireEvent.press(screen.getByText('OK'));
    expect(chosenBy(onChange)).toEqual(['PV', 'Battery', 'Load']);
  });

  it('may limit the number of options', () => {
    const onChange = jest.fn();
    render(<SelectPage options={series} mostChosen={2} value={[series[0]]} onChange={onChange} />);
    fireEvent.press(screen.getByText('open'));
    for (const name of ['Battery', 'Grid', 'PV', 'Load']) pick(name);
    fireEvent.press(screen.getByText('OK'));
    expect(chosenBy(onChange)).toEqual(['Battery', 'Load']);
  });

  it('forgets what was ticked when it is left, and wants the least number', () => {
    const onChange = jest.fn();
    render(<SelectPage options={series} minCount={1} value={[series[0]]} onChange={onChange} />);
    fireEvent.press(screen.getByText('open'));
    pick('PV');
    fireEvent.press(screen.getByText('OK'));
    expect(onChange).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('Cancel'));
    fireEvent.press(screen.getByText('open'));
    pick('Grid');
    fireEvent.press(screen.getByText('OK'));
    expect(chosenBy(onChange)).toEqual(['PV', 'Grid']);
  });

  it('takes a single choice at once when there is nothing to confirm it with', () => {
    const onChange = jest.fn();
    render(<SelectPage options={series} maxCount={1} hideHeaderConfirmBtn onChange={onChange} />);
    fireEvent.press(screen.getByText('open'));
    pick('Grid');
    expect(chosenBy(onChange)).toEqual(['Grid']);
    expect(screen.queryByLabelText('PV')).toBeNull();
  });
});

it('acts on an answer only when the box has gone', () => {
  const calls: string[] = [];
  const note = (name: string) => () => calls.push(name);
  render(
    <MessagePressable message="Delete?" onClose={note('close')} onExited={note('exited')} onConfirm={note('confirm')}>
      <Text>Delete</Text>
    </MessagePressable>,
  );
  fireEvent.press(screen.getByText('Delete'));
  fireEvent.press(screen.getByText('OK'));
  expect(calls).toEqual(['close']);
  act(() => jest.runAllTimers());
  expect(calls).toEqual(['close', 'exited', 'confirm']);
});

it('hands the page of Wi-Fi networks no password', async () => {
  jest.mocked(openForResult).mockResolvedValue('Garage');
  const onChange = jest.fn();
  const record = { network: 'Home', password: 'secret' };
  const route = { key: 'a', name: 'a', params: { isFromDirect: true } };
  render(
    <NavigationRouteContext.Provider value={route}>
      <PageLinkField
        type="wifiList"
        title="Wi-Fi"
        fieldName="network"
        topValue={record}
        value="Home"
        onChange={onChange}
      />
    </NavigationRouteContext.Provider>,
  );
  await act(async () => fireEvent.press(screen.getByRole('button')));
  expect(openForResult).toHaveBeenCalledWith('/common/wifiList', { isFromDirect: true }, 'Home');
  expect(onChange).toHaveBeenCalledWith('Garage');
});

test('a hidden option is shown as the value, but cannot be chosen', () => {
  const options = [
    { value: 1, text: 'On' },
    { value: 2, text: 'Factory', hidden: true },
  ];
  render(<PickField title="Mode" options={options} value={2} />);
  expect(screen.getByText('Factory')).toBeTruthy();
  fireEvent.press(screen.getByText('Mode'));
  expect(screen.getAllByText(/On|Factory/).map(({ props }) => props.children)).toEqual(['Factory', 'On']);
});
