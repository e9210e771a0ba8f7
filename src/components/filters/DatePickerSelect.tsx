/*
 * Lets the user move through the days, months or years of a chart. The navigation hook holds the
 * date and the kind; tabs, arrows and calendar each call one of its functions, which returns an
 * event that goes straight to the page's matching callback. The page may feed the event back as
 * props or just listen. Two pairs of limits apply, one for the arrows and one for the calendar,
 * and the arrows' pair falls back on the other.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CalendarDatePicker } from '@/components/forms/CalendarDatePicker';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { formatDateString } from '@/core/format/dates';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { DateTabs } from './DateTabs';
import { type DateKind, dateOfKind, isAtLimit } from './dateSteps';
import { type DateNavEvent, type DateTab, useDateNavigation } from './useDateNavigation';

interface DatePickerSelectProps {
  /**
   * Replaces the four built-in tabs. A kind without a tab here can still be shown.
   */
  tabList?: readonly DateTab[];
  /** Writes the date shown; else it is written in the tab's or the user's pattern. */
  textOf?: (date: string, kind: DateKind) => string;
  isShowTab?: boolean;
  /** The page's request; its kind chooses the tab. */
  params?: { date: string; dateType: DateKind };
  /** The date shown; the present one when empty. */
  defaultDate?: string;
  defaultDateType?: DateKind;
  /** First and last day, "YYYY-MM-DD". Pages give the station's own date as the last one. */
  leftDisabledDate?: string;
  /**
   * When left out it comes from `defaultDate`, turned into a day; with neither given it stays
   * empty and the calendar gets no upper limit. The defaults below build on one another from left
   * to right, so their order matters.
   */
  rightDisabledDate?: string;
  /** Other limits for the arrows alone. */
  minDate?: string;
  maxDate?: string;
  /** The tabs take no presses, while the page loads. */
  disabled?: boolean;
  /** On one line, for charts that fill the turned screen. */
  isFullScreen?: boolean;
  tabCallback?: (event: DateNavEvent) => void;
  previousDayCallback?: (event: DateNavEvent) => void;
  nextDayCallback?: (event: DateNavEvent) => void;
  pickerConfirmCallback?: (event: DateNavEvent) => void;
}

/**
 * Stands in for missing callbacks, so the handlers can call them unchecked. The hook's functions
 * run as their arguments either way, which is why the selector also moves on a page that passes
 * none.
 */
const ignore = () => {};

/** The day, month or year of a history chart: tabs for the kind, arrows for the neighbours, a calendar for the rest. */
export function DatePickerSelect({
  tabList,
  textOf,
  isShowTab = true,
  params,
  defaultDate = '',
  defaultDateType = 'day',
  leftDisabledDate = '2000-01-01',
  rightDisabledDate = defaultDate && dateOfKind(defaultDate, 'day'),
  minDate = leftDisabledDate,
  maxDate = rightDisabledDate,
  disabled = false,
  isFullScreen = false,
  tabCallback = ignore,
  previousDayCallback = ignore,
  nextDayCallback = ignore,
  pickerConfirmCallback = ignore,
}: DatePickerSelectProps) {
  const { t } = useI18nFormat();
  // Read through the store hook, so a change of the user's pattern redraws the date.
  const userFormat = useStore((state) => state.app.dateType) || undefined;
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);

  const tabs = tabList ?? [
    { dateType: 'day', pickerType: 'YYYY.MM.DD', name: t('past.day') },
    { dateType: 'month', pickerType: 'YYYY.MM', name: t('past.month') },
    { dateType: 'year', pickerType: 'YYYY', name: t('past.year') },
    { dateType: 'toDate', pickerType: '', name: t('past.toNow') },
  ];
  // `step`, `moveTo` and `openTab` belong in event handlers only, since they change the date shown
  // as well as returning the event. The arrows' upper limit is also the latest date for the hook.
  const { date, shownKind, tab, tabIndex, moveTo, step, openTab } = useDateNavigation({
    tabs,
    isShowTab,
    askedKind: params?.dateType ?? 'day',
    defaultDate,
    defaultDateType,
    latest: maxDate,
  });

  // Both kinds cover the whole time: there is no date to write, and the calendar button is
  // switched off.
  const isLifetime = shownKind === 'toDate' || shownKind === 'ALL_YEAR';
  // `||` rather than `??`, because a tab may carry an empty pattern, as the built-in 'toDate' one
  // does; the user's pattern then applies, as it does when the kind has no tab.
  const pattern = tab?.pickerType || userFormat;
  // `textOf` goes first, and the common format steps in only if it gives null or undefined. An
  // empty text from either ends as the "to now" label below.
  const dateText = isLifetime ? '' : (textOf?.(date, shownKind) ?? formatDateString(date, shownKind, pattern));

  // Built once and placed by the layout: before the tabs on the full screen, below them otherwise.
  // The arrows check their limit for one step in their own direction, so one can be blocked while
  // the other still works.
  const navigator = (
    <View style={[styles.date, isFullScreen && styles.turnedDate]}>
      <Arrow
        icon="icon_pc_arrow-left_18"
        label={t('past.previous')}
        disabled={isAtLimit(date, shownKind, -1, minDate)}
        onPress={() => previousDayCallback(step(-1))}
      />
      <PressArea disabled={isLifetime} onPress={() => setIsCalendarOpen(true)} hitSlop={8} style={styles.dateButton}>
        {isLifetime && <CustomIcon name="icon_app_calendar_20" size={16} color={appTheme.iconInactive} />}
        <Text style={[styles.dateText, isLifetime && { color: appTheme.iconInactive }]}>
          {dateText || t('past.toNow')}
        </Text>
      </PressArea>
      <Arrow
        icon="icon_pc_arrow-right_18"
        label={t('past.next')}
        disabled={isAtLimit(date, shownKind, 1, maxDate)}
        onPress={() => nextDayCallback(step(1))}
      />
    </View>
  );

  // Outside the full screen the style is just false, and the parts stand one below the other. The
  // calendar keeps to the first and last day, even where the arrows have limits of their own.
  return (
    <View style={isFullScreen && [styles.line, !isShowTab && styles.centered]}>
      {isFullScreen && navigator}
      {isShowTab && (
        <DateTabs
          tabs={tabs}
          active={tabIndex}
          disabled={disabled}
          onPress={(index) => tabCallback(openTab(index))}
          style={isFullScreen ? styles.turnedTabs : styles.tabs}
        />
      )}
      {!isFullScreen && navigator}
      <CalendarDatePicker
        visible={isCalendarOpen}
        fullScreen={isFullScreen}
        format={pattern?.replaceAll('.', '-')}
        defaultTime={date}
        minDate={leftDisabledDate}
        maxDate={rightDisabledDate || undefined}
        confirm={({ value }) => pickerConfirmCallback(moveTo(value.join('-')))}
        onBackdropPress={() => setIsCalendarOpen(false)}
      />
    </View>
  );
}

interface ArrowProps {
  icon: 'icon_pc_arrow-left_18' | 'icon_pc_arrow-right_18';
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The label is the arrow's only name for screen readers and tests, as the icon has no text. Icon
 * 10, padding 12 and hit slop 5 on both sides make a touch area of 44.
 */
const Arrow = ({ icon, label, disabled, onPress }: ArrowProps) => (
  <PressArea aria-label={label} disabled={disabled} onPress={onPress} hitSlop={5} style={styles.arrow}>
    <CustomIcon name={icon} size={10} color={disabled ? appTheme.iconInactive : appTheme.iconColor} />
  </PressArea>
);

/**
 * Digits of equal width keep the arrows from shifting as the date changes; on the full screen a
 * fixed width of 180 does so for longer texts too, and the tabs take the rest.
 */
const styles = myStyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  centered: { justifyContent: 'center' },
  tabs: { paddingBottom: 10, borderBottomWidth: 1, borderColor: appTheme.lineColor },
  turnedTabs: { flex: 1 },
  date: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  turnedDate: { width: 180 },
  dateButton: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dateText: { fontSize: 14, lineHeight: 20, color: appTheme.fontSecondary, fontVariant: ['tabular-nums'] },
  arrow: { padding: 12 },
});
