import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import type { SearchFilterOption } from './FilterOption';
import type { FilterRecord } from './filterRecord';
import { SearchFilter } from './SearchFilter';

const types = ['Error', 'Warning', 'Information'].map((text) => ({ value: text, text }));
const options: SearchFilterOption[] = [
  { key: 'alarmName', title: 'Name', use: 'normal-input', placeholder: 'Alarm name' },
  { key: 'dateTime', title: 'Time', use: 'range-date' },
  { key: 'type', title: 'Type', use: 'multi-wide-checkbox', options: types },
  { key: 'groups', title: 'Groups', use: 'multi-check', options: [{ value: 'g', text: 'All types', options: types }] },
];

const reported = jest.fn();
let isOpen: boolean | undefined;

/** A page that keeps what the filter reports. */
function Page({ start, ...others }: { start?: FilterRecord; historyAccount?: ReactNode }) {
  const [value, setValue] = useState(start);
  return (
    <SearchFilter
      {...others}
      options={options}
      value={value}
      onChange={(next) => {
        reported(next);
        setValue(next);
      }}
      onVisible={(isShown) => {
        isOpen = isShown;
      }}
    />
  );
}

const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
const tick = (name: string) => fireEvent.press(screen.getAllByRole('checkbox', { name })[0]);
const isTicked = (name: string) => screen.getAllByRole('checkbox', { name })[0].props.accessibilityState?.checked;
const searchBoxes = () => screen.getAllByLabelText('Search');
/** Picks the day on which the calendar opens: today, or the nearest that its limits allow. */
const pickDay = async (box: string) => {
  await act(async () => press(box));
  press('OK');
};

beforeAll(() => {
  void switchLanguage('en');
  const { measure } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods').default;
  measure.mockImplementation((tell: (...sizes: number[]) => void) => tell(0, 0, 375, 66, 0, 88));
});
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 12) });
  reported.mockClear();
});
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

it('applies what was chosen, keeps it for the next time, and drops what was not confirmed', () => {
  render(<Page />);
  expect(isOpen).toBe(false);
  press('Filter');
  expect(isOpen).toBe(true);
  tick('Warning');
  tick('Error');
  tick('Warning');
  fireEvent.changeText(screen.getByLabelText('Alarm name'), 'grid');
  press('Confirm');
  expect(reported.mock.calls).toEqual([[{ type: ['Error'], alarmName: 'grid' }]]);
  expect(isOpen).toBe(false);
  expect(screen.getByTestId('filter-dot')).toBeTruthy();

  press('Filter');
  expect(isTicked('Error')).toBe(true);
  tick('Error');
  press('Filter');
  press('Filter');
  expect(isTicked('Error')).toBe(true);

  press('Reset');
  expect(reported).toHaveBeenLastCalledWith({});
  expect(screen.queryByTestId('filter-dot')).toBeNull();
});

it('keeps unconfirmed choices while the page shows its search history', () => {
  render(<Page start={{}} historyAccount={<Text>A1</Text>} />);
  press('Filter');
  tick('Error');
  press('Filter');
  press('Filter');
  expect(isTicked('Error')).toBe(true);
});

it('applies the search text when its box is left, and forgets it when emptied', () => {
  render(<Page start={{ type: ['Error'] }} />);
  const [box] = searchBoxes();
  fireEvent.changeText(box, 'A1');
  expect(reported).not.toHaveBeenCalled();
  fireEvent(box, 'blur');
  expect(reported).toHaveBeenLastCalledWith({ type: ['Error'], search: 'A1' });
  fireEvent.changeText(box, '');
  fireEvent(box, 'blur');
  expect(reported).toHaveBeenLastCalledWith({ type: ['Error'] });
});

it('waits for both ends of a time range', async () => {
  render(<Page />);
  press('Filter');
  await pickDay('Start time');
  tick('Error');
  tick('Error');
  press('Confirm');
  expect(reported).not.toHaveBeenCalled();
  await pickDay('End time');
  press('Confirm');
  expect(reported).toHaveBeenCalledWith({ dateTime: ['2026-05-20', '2026-05-20'] });
});

it('takes a filter away after half a time range was dropped', async () => {
  render(<Page start={{ type: ['Error'] }} />);
  press('Filter');
  await pickDay('Start time');
  press('Filter');
  press('Filter');
  tick('Error');
  press('Confirm');
  expect(reported).toHaveBeenCalledWith({});
});

it('takes and drops a whole group of choices', () => {
  render(<Page />);
  press('Filter');
  tick('All types');
  fireEvent.press(screen.getAllByRole('checkbox', { name: 'Warning' })[1]);
  expect(isTicked('All types')).toBe('mixed');
  press('Confirm');
  expect(reported).toHaveBeenLastCalledWith({ groups: { g: [types[0], types[2]] } });
  press('Filter');
  tick('All types');
  press('Confirm');
  expect(reported).toHaveBeenLastCalledWith({});
});
