import type { SearchFilterOption } from '@/components/filters/FilterOption';
import type { FilterRecord } from '@/components/filters/filterRecord';
import { SearchFilter } from '@/components/filters/SearchFilter';
import { getAlarmTypeName, getStatusIcon, getStatusIconColor } from '@/components/icons/alarmLevel';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import type { AlarmPlace } from './alarmQuery';

interface AlarmFilterViewProps {
  place: AlarmPlace;
  value: FilterRecord;
  onChange: (value: FilterRecord) => void;
}

/** The search box of an alarm list, and its further filters. */
export function AlarmFilterView({ place, value, onChange }: AlarmFilterViewProps) {
  const { t } = useI18nFormat();
  const name: SearchFilterOption = {
    key: 'alarmName',
    title: t('warn.alarmName'),
    use: 'normal-input',
    placeholder: t('warn.alarmName'),
  };
  const placeholders = {
    everywhere: `${t('overView.siteName')}/SN/${t('overView.email')}`,
    station: 'SN',
    device: t('warn.alarmName'),
  };
  return (
    <SearchFilter
      placeholder={placeholders[place]}
      value={value}
      onChange={onChange}
      showClear
      cardNoShadow
      panelCardContainerStyle={styles.panel}
      panelUnderlayStyle={styles.underlay}
      options={[
        ...(place === 'device' ? [] : [name]),
        { key: 'alarmId', title: t('warn.alarmId'), use: 'normal-input', placeholder: t('warn.alarmId') },
        { key: 'dateTime', title: t('warn.dateTime'), use: 'range-date' },
        {
          key: 'type',
          title: t('warn.warnType'),
          use: 'multi-wide-checkbox',
          options: ['ERROR', 'WARNING', 'INFO'].map((level) => ({
            value: level,
            text: getAlarmTypeName(level),
            icon: getStatusIcon(level),
            iconColor: getStatusIconColor(level),
          })),
          style: { content: styles.levels, item: { backgroundColor: ink.paper } },
        },
      ]}
    />
  );
}

const styles = myStyleSheet.create({
  panel: { marginTop: 0 },
  underlay: { top: 0, backgroundColor: appTheme.whiteColor },
  levels: { padding: 8, borderRadius: 8, backgroundColor: ink.field },
});
