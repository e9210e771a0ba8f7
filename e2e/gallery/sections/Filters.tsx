import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { DatePickerSelect } from '@/components/filters/DatePickerSelect';
import { type DateKind, dateOfKind } from '@/components/filters/dateSteps';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { NormalTextInput } from '@/components/filters/NormalTextInput';
import { ParamsSelect } from '@/components/filters/ParamsSelect';
import { SearchFilter } from '@/components/filters/SearchFilter';
import { SearchTextInput } from '@/components/filters/SearchTextInput';
import type { DateNavEvent } from '@/components/filters/useDateNavigation';
import { getAlarmTypeName, getStatusIcon, getStatusIconColor } from '@/components/icons/alarmLevel';
import { Button } from '@/components/kit/Button';
import { TouchRow } from '@/components/kit/TouchRow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { linkLostDialogs } from '@/device/link/linkLost';
import TcpLinkLostDialog from '@/screens/direct/linkLost/TcpLinkLostDialog';
import { Example, Examples } from '../Examples';

const levels = ['ERROR', 'WARNING', 'INFO'];

/** A list with every kind of filter. */
export function Filters() {
  const { t } = useI18nFormat();
  const [value, setValue] = useState<FilterRecord>();
  const types = levels.map((level) => ({
    value: level,
    text: getAlarmTypeName(level),
    icon: getStatusIcon(level),
    iconColor: getStatusIconColor(level),
  }));
  const states = ['state.normal', 'state.partOffline', 'station.fail', 'state.allOffline'] as const;
  const choices = states.map((state) => ({ value: state, text: t(state) }));

  return (
    <View style={{ flex: 1, paddingTop: 56 }}>
      <View style={{ backgroundColor: 'white' }}>
        <SearchFilter
          value={value}
          onChange={setValue}
          placeholder={`${t('overView.siteName')}/SN/${t('overView.email')}`}
          showClear
          cardNoShadow
          panelUnderlayStyle={{ backgroundColor: 'white' }}
          options={[
            { key: 'alarmName', title: t('warn.alarmName'), use: 'normal-input', placeholder: t('warn.alarmName') },
            { key: 'dateTime', title: t('warn.dateTime'), use: 'range-date' },
            {
              key: 'type',
              title: t('warn.warnType'),
              use: 'multi-wide-checkbox',
              options: types,
              style: { item: { backgroundColor: 'white' } },
            },
            { key: 'state', title: t('base.all'), use: 'checkbox', options: choices },
            { key: 'one', title: t('base.params'), use: 'wide-checkbox', options: choices },
            { key: 'day', title: t('past.day'), use: 'single-date' },
            {
              key: 'groups',
              title: t('overView.siteType'),
              use: 'multi-check',
              options: [
                { value: 'a', text: t('warn.warnType'), options: types },
                { value: 'b', text: t('base.params'), options: choices },
              ],
            },
            { key: 'code', title: t('station.orgSearch'), use: 'search-input' },
          ]}
        />
      </View>
      <SearchFilter
        historyAccount={<Text style={{ padding: 16 }}>{t('base.search')} 1</Text>}
        options={[{ key: 'dateTime', title: t('warn.dateTime'), use: 'single-date' }]}
      />
      <SearchFilter hideFilter />
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <Text role="status">{JSON.stringify(value)}</Text>
        {choices.map(({ text }) => (
          <TouchRow key={text} title={text} borderBottom />
        ))}
      </ScrollView>
    </View>
  );
}

const series = ['PV', 'SOC', 'Load'].map((header) => ({ key: header, header, unit: header }));

/** What stands above the charts of a history page. */
export function HistoryHead() {
  const { t } = useI18nFormat();
  const today = '2024-03-01';
  const [params, setParams] = useState({ date: today, dateType: 'day' as DateKind });
  const [chosen, setChosen] = useState(series.slice(0, 2));
  const [text, setText] = useState('');
  const follow = ({ currentDate, currentType }: DateNavEvent) =>
    setParams({ date: currentDate, dateType: currentType });

  const navigator = {
    params,
    defaultDate: params.date,
    defaultDateType: params.dateType,
    rightDisabledDate: today,
    tabCallback: ({ currentType }: DateNavEvent) =>
      setParams({ date: dateOfKind(today, currentType), dateType: currentType }),
    previousDayCallback: follow,
    nextDayCallback: follow,
    pickerConfirmCallback: follow,
  };

  return (
    <Examples>
      <Example title="DatePickerSelect">
        <DatePickerSelect {...navigator} />
        <Text role="status">{JSON.stringify(params)}</Text>
      </Example>
      <Example title="isShowTab false">
        <DatePickerSelect isShowTab={false} defaultDate="2024-02-29" />
      </Example>
      <Example title="ParamsSelect">
        <ParamsSelect options={series} value={chosen} onChange={setChosen} />
        <ParamsSelect
          orderByGroup
          isReset
          tip={t('paramsSelect.maxChooseUnit')}
          options={[{ group: 1, name: t('base.params'), options: series }]}
        />
      </Example>
      <Example title="SearchTextInput, NormalTextInput">
        <SearchTextInput value={text} onChangeText={setText} showClear />
        <SearchTextInput noIcon />
        <NormalTextInput value={text} onChangeText={setText} showClear />
      </Example>
    </Examples>
  );
}

/** The same head on one line, for the turned screen. */
export const HistoryHeadTurned = () => (
  <View style={{ width: 700, padding: 16, gap: 16 }}>
    <DatePickerSelect isFullScreen defaultDate="2024-02-29" />
    <DatePickerSelect isFullScreen isShowTab={false} defaultDate="2024-02-29" />
  </View>
);

export const LinkLost = () => (
  <Examples>
    <Button title="TcpLinkLostDialog" isBorder onPress={() => linkLostDialogs.tcp?.()} />
    <TcpLinkLostDialog />
  </Examples>
);
