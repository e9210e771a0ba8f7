/*
 * Tests the date selector through its buttons and tabs, with the real store and the English texts.
 * The clock is set a day later than the station's date, so a limit taken from the phone instead of
 * the page would show up. One small page feeds each reported event back as props, while other
 * cases leave the selector to move by itself or change its props from outside.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { store } from '@/core/store/store';
import { DatePickerSelect } from './DatePickerSelect';
import { type DateKind, dateOfKind } from './dateSteps';
import type { DateNavEvent } from './useDateNavigation';

const stationDate = '2024-03-01';
/**
 * Shared by the tests, so it is cleared before each one; otherwise the call counts would add up.
 */
const reported = jest.fn();

/** A history page: it keeps what is reported and starts each kind at the station's date. */
function Page() {
  const [params, setParams] = useState({ date: stationDate, dateType: 'day' as DateKind });
  // Passed for the arrows and the calendar but not for the tabs, so opening a tab adds no call to
  // `reported`.
  const follow = (event: DateNavEvent) => {
    reported(event);
    setParams({ date: event.currentDate, dateType: event.currentType });
  };
  return (
    <DatePickerSelect
      params={params}
      defaultDate={params.date}
      defaultDateType={params.dateType}
      rightDisabledDate={stationDate}
      tabCallback={({ currentType }) =>
        setParams({ date: dateOfKind(stationDate, currentType), dateType: currentType })
      }
      previousDayCallback={follow}
      nextDayCallback={follow}
      pickerConfirmCallback={follow}
    />
  );
}

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const show = (page: ReactElement) => render(page, { wrapper });

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const openTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
const lastEvent = () => reported.mock.lastCall?.[0];

beforeAll(() => switchLanguage('en'));
// Months count from 0 here, so this is 2 March 2024, 03:00 local time.
beforeEach(() => {
  // The phone is a day ahead of the station.
  jest.useFakeTimers({ now: new Date(2024, 2, 2, 3) });
  reported.mockClear();
});
// Timers still waiting run inside `act` and before the real clock returns, so that state changes
// they cause are handled within the test that started them.
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

it('goes through days, months and years, never beyond the date of the station', () => {
  show(<Page />);
  press('Later');
  expect(reported).not.toHaveBeenCalled();
  press('Earlier');
  // 2024 is a leap year, so the day before 1 March is 29 February.
  expect(lastEvent()).toEqual({ currentDate: '2024-02-29', currentTabIndex: 0, currentType: 'day' });
  expect(screen.getByText('2024.02.29')).toBeTruthy();

  // The month tab starts again at the station's month, where Later is blocked. Three steps back
  // then go 2024-02, 2024-01, 2023-12, across the turn of the year.
  openTab('Month');
  press('Later');
  press('Earlier');
  press('Earlier');
  press('Earlier');
  expect(lastEvent()).toEqual({ currentDate: '2023-12', currentTabIndex: 1, currentType: 'month' });

  openTab('Lifetime');
  press('Earlier');
  press('Later');
  // One day step and three month steps make four; the presses under Lifetime add none.
  expect(reported).toHaveBeenCalledTimes(4);
});

it('offers no day in its calendar that the station has not reached', async () => {
  show(<Page />);
  await act(async () => press(stationDate.replaceAll('-', '.')));
  // `queryByText` throws when several texts match, so this passes with exactly one '02'. A day 02
  // beside the month 02 would fail it.
  expect(screen.queryByText('02', { exact: true })).toBeTruthy();
  press('OK');
  expect(lastEvent()).toEqual({ currentDate: '2024-03-01', currentTabIndex: 0, currentType: 'day' });
});

it('moves by itself on a page that only listens, and starts no later than the last day', () => {
  const tabs = jest.fn();
  // No date is given, so the start would be the phone's 2 March; the limit holds it at 1 March.
  show(<DatePickerSelect rightDisabledDate={stationDate} tabCallback={tabs} />);
  expect(screen.getByText('2024.03.01')).toBeTruthy();
  press('Earlier');
  press('Earlier');
  expect(screen.getByText('2024.02.28')).toBeTruthy();
  openTab('Day');
  // Opening a tab, even the one already open, goes back to the latest date allowed, not to the 28
  // February reached with the arrows.
  expect(tabs).toHaveBeenLastCalledWith({ currentDate: stationDate, currentTabIndex: 0, currentType: 'day' });
  expect(screen.getByText('2024.03.01')).toBeTruthy();
});

it('follows another kind asked for by the page, also one without a tab', () => {
  const previous = jest.fn();
  const { rerender } = show(<DatePickerSelect params={{ date: '', dateType: 'day' }} />);
  rerender(
    <DatePickerSelect
      tabList={[{ dateType: 'day', pickerType: 'DD.MM.YYYY', name: 'Day' }]}
      params={{ date: '2023', dateType: 'year' }}
      defaultDate="2023"
      defaultDateType="year"
      previousDayCallback={previous}
    />,
  );
  press('Earlier');
  // No tab has the kind 'year', so the index is -1, yet the arrows still step by years.
  expect(previous).toHaveBeenCalledWith({ currentDate: '2022', currentTabIndex: -1, currentType: 'year' });
});
