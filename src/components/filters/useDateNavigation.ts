import dayjs from 'dayjs';
import { useState } from 'react';
import { type DateKind, dateOfKind, stepDate } from './dateSteps';
import { useChange } from './useChange';

export interface DateTab {
  dateType: DateKind;
  /** The pattern of the date text and of the calendar, such as "DD.MM.YYYY"; empty for the lifetime. */
  pickerType: string;
  name: string;
  /** Stands for `dateType` in the date's text, steps and limits. */
  showDateType?: DateKind;
}

export interface DateNavEvent {
  /** "YYYY-MM-DD", "YYYY-MM", "YYYY" or, for the lifetime, empty. */
  currentDate: string;
  currentTabIndex: number;
  currentType: DateKind;
}

interface DateNavigationOptions {
  tabs: readonly DateTab[];
  isShowTab: boolean;
  /** The kind that the page asks for; it chooses the tab. */
  askedKind: DateKind;
  defaultDate: string;
  defaultDateType: DateKind;
  /** The last day that can be shown. */
  latest?: string;
}

/** The date in view. It moves by itself and follows the page whenever the page's own date or kind changes. */
export function useDateNavigation(options: DateNavigationOptions) {
  const { tabs, isShowTab, askedKind, defaultDate, defaultDateType, latest } = options;
  const tabOf = (kind: DateKind) => tabs.findIndex(({ dateType }) => dateType === kind);

  /** The page's date in the form of a kind; without one the present date, which the station may not have reached yet. */
  const pageDate = (kind: DateKind) => {
    const today = dayjs().format('YYYY-MM-DD');
    return dateOfKind(defaultDate || (latest && latest < today ? latest : today), kind);
  };

  const [chosenTab, setChosenTab] = useState(() => tabOf(askedKind));
  useChange(askedKind, () => setChosenTab(tabOf(askedKind)));
  const tabIndex = isShowTab ? chosenTab : 0;
  const tab: DateTab | undefined = tabs[tabIndex];

  const pagePosition = () => ({ date: pageDate(tab?.showDateType ?? defaultDateType), kind: defaultDateType });
  const [position, setPosition] = useState(pagePosition);
  useChange(`${defaultDate} ${defaultDateType}`, () => setPosition(pagePosition()));
  const { date, kind } = position;

  const moveTo = (currentDate: string): DateNavEvent => {
    setPosition({ date: currentDate, kind });
    return { currentDate, currentTabIndex: tabIndex, currentType: kind };
  };
  const shownKind = tab?.showDateType ?? kind;

  return {
    date,
    /** Of the bounds, the steps and the text. */
    shownKind,
    tabIndex,
    tab,
    moveTo,
    step: (by: 1 | -1) => moveTo(stepDate(date, shownKind, by)),
    openTab(index: number): DateNavEvent {
      const { dateType, showDateType = dateType } = tabs[index];
      setChosenTab(index);
      setPosition({ date: pageDate(showDateType), kind: dateType });
      return { currentDate: pageDate(dateType), currentTabIndex: index, currentType: dateType };
    },
  };
}
