import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Ref, useState } from 'react';
import { Provider } from 'react-redux';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { store } from '@/core/store/store';
import type { FormFieldOption, FormRecord } from './formFieldOption';
import { OptionsForm, type OptionsFormHandle } from './OptionsForm';

type Props = Partial<Parameters<typeof OptionsForm>[0]>;

const shown = (option: Partial<FormFieldOption> & { key: string }): FormFieldOption => ({
  title: option.key,
  isShown: true,
  ...option,
});

/** A page that keeps the record, as pages do. */
function Page({ start = {}, ...form }: Props & { start?: FormRecord; ref?: Ref<OptionsFormHandle> }) {
  const [value, setValue] = useState(start);
  return (
    <Provider store={store}>
      <OptionsForm value={value} onChange={setValue} {...form} />
    </Provider>
  );
}

const field = (name: string) => screen.getByLabelText(name);
const confirm = () => {
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  // Until then the button takes a second press for a slip.
  act(() => jest.advanceTimersByTime(1000));
};

beforeEach(async () => {
  jest.useFakeTimers();
  await switchLanguage('en');
});

describe('a text that is still being typed', () => {
  const options = [
    shown({ key: 'price', type: 'inputNumber', isRequired: true }),
    shown({ key: 'note', type: 'textUncontrolled' }),
  ];

  it.each(['12,5', '12.5'])('is in the confirmed record: %s', (typed) => {
    const onConfirm = jest.fn();
    render(<Page options={options} onConfirm={onConfirm} />);
    fireEvent(field('price'), 'focus');
    fireEvent.changeText(field('price'), typed);
    fireEvent.changeText(field('note'), 'roof');
    confirm();
    expect(onConfirm).toHaveBeenCalledWith({ price: '12.5', note: 'roof' });
  });

  it('is there for pages with a button of their own', () => {
    let form: OptionsFormHandle | null = null;
    const hold = (handle: OptionsFormHandle | null) => {
      form = handle;
    };
    render(<Page ref={hold} options={options} pure />);
    fireEvent.changeText(field('price'), '7');
    act(() => expect(form?.verifyForm()).toBe(false));
    expect(form!.value).toEqual({ price: '7' });
  });

  it('is refused when it is no number, and accepted once it is one', () => {
    const onConfirm = jest.fn();
    render(<Page options={options} onConfirm={onConfirm} />);
    fireEvent.changeText(field('price'), '12a');
    confirm();
    expect(screen.getByRole('alert')).toHaveTextContent('Enter a number');
    expect(onConfirm).not.toHaveBeenCalled();

    fireEvent.changeText(field('price'), '12');
    expect(screen.queryByRole('alert')).toBeNull();
    confirm();
    expect(onConfirm).toHaveBeenCalledWith({ price: '12' });
  });
});

it('keeps the reports of all fields that report in one turn', () => {
  const onConfirm = jest.fn();
  const options = [shown({ key: 'export', type: 'switch' }), shown({ key: 'import.limit', type: 'switch' })];
  render(<Page options={options} start={{ name: 'Roof' }} onConfirm={onConfirm} />);
  confirm();
  expect(onConfirm).toHaveBeenCalledWith({ name: 'Roof', export: false, 'import.limit': false });
});

test.each<[string, Partial<FormFieldOption>, unknown, string]>([
  ['an empty text', {}, '', 'name Required Fields'],
  ['blanks', {}, '  ', 'name Required Fields'],
  ['a switch that is off', { type: 'switch' }, false, 'name Required Fields'],
  ['a page link without a value', { type: 'customize-pick' }, { text: 'Roof' }, 'name Required Fields'],
  ['the own check before the general one', { verify: () => 'Too short' }, '', 'Too short'],
  ['a chosen option that stands for 0', { type: 'pick', options: [{ value: 0, text: 'Off' }] }, 0, ''],
  ['the same, written as the option list has it', { type: 'pick', options: [{ key: 0, header: 'Off' }] }, 0, ''],
  [
    'an option that is not among the options',
    { type: 'pick', options: [{ value: 1, text: 'On' }] },
    0,
    'name Required Fields',
  ],
  ['the number 0', { type: 'inputNumber' }, 0, ''],
  ['a hidden field', { isShown: false }, '', ''],
  ['a field that may be empty', { isRequired: false, verify: () => 'Too short' }, 'a', ''],
  ['a number field that may be empty', { isRequired: false, type: 'inputNumber' }, 'abc', 'Enter a number'],
])('checks %s', (_, option, value, expected) => {
  const onError = jest.fn();
  render(
    <Page options={[shown({ key: 'name', isRequired: true, ...option })]} start={{ name: value }} onError={onError} />,
  );
  confirm();
  expect(onError.mock.calls).toEqual(expected ? [[{ name: expected }]] : []);
});

test.each<[string, Partial<FormFieldOption>, unknown, boolean]>([
  ['is refused when it is wrong', {}, 'a', true],
  ['may still be empty', {}, '', false],
  ['is left to whoever may change it', { readOnly: true }, 'a', false],
])('where all is verified, an optional text %s', (_, option, value, isRefused) => {
  const onConfirm = jest.fn();
  const options = [shown({ key: 'name', verify: () => 'Too short', ...option })];
  render(<Page options={options} start={{ name: value }} verifyed onConfirm={onConfirm} />);
  confirm();
  expect(onConfirm).toHaveBeenCalledTimes(isRefused ? 0 : 1);
});

it('checks by itself after every change and leaves the focus where it is', () => {
  const onError = jest.fn();
  render(<Page options={[shown({ key: 'name', isRequired: true })]} autoVerify onError={onError} />);
  expect(screen.getByRole('alert')).toHaveTextContent('name Required Fields');
  fireEvent.changeText(field('name'), 'Roof');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
});

describe('what is wrong with a refused form', () => {
  const alerts = () => screen.queryAllByRole('alert').map(({ props }) => props.children);

  it.each([undefined, 'inputNumber'] as const)('is said as often as it is refused (%s)', (type) => {
    // A rule that says nothing of an empty field.
    const verify = (text: string) => text?.length > 3 && 'Too long';
    render(<Page options={[shown({ key: 'name', type, isRequired: true, verify })]} />);
    confirm();
    fireEvent(field('name'), 'focus');
    fireEvent(field('name'), 'blur');
    confirm();
    expect(alerts()).toEqual(['name Required Fields']);
    fireEvent.changeText(field('name'), '5');
    expect(alerts()).toEqual([]);
    fireEvent.changeText(field('name'), '');
    confirm();
    expect(alerts()).toEqual(['name Required Fields']);
  });

  it('is said no longer once another field has set it right', () => {
    let first = '';
    const verify = (text: string) => text !== first && 'They differ';
    render(<Page options={[shown({ key: 'first' }), shown({ key: 'second', isRequired: true, verify })]} />);
    const write = (name: string, text: string) => {
      if (name === 'first') first = text;
      fireEvent.changeText(field(name), text);
    };
    write('first', 'Sun');
    write('second', 'Sunny');
    confirm();
    expect(alerts()).toEqual(['They differ']);
    write('first', 'Sunny');
    expect(alerts()).toEqual([]);
  });
});

it('shows an error of the page, also the same one again', () => {
  const options = [shown({ key: 'name' })];
  const view = render(<Page options={options} error={{ name: 'Taken' }} />);
  fireEvent.changeText(field('name'), 'Roof');
  expect(screen.queryByRole('alert')).toBeNull();
  view.rerender(<Page options={options} error={{ name: 'Taken' }} />);
  expect(screen.getByRole('alert')).toHaveTextContent('Taken');
});
