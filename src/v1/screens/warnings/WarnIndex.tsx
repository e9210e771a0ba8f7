import { useState } from 'react';
import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import type { FilterGroupV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getWarnType, type WarnQueryV1 } from '@/v1/api/warning';
import { themeV1 } from '@/v1/brand/themeV1';
import { useWarnings } from '@/v1/warnings/useWarnings';
import { WarnList } from '@/v1/warnings/WarnList';
import { firstWarnQuery, lastMonths } from '@/v1/warnings/warnQuery';
import { CodeField } from './CodeField';
import { TypeTabs } from './TypeTabs';

/** The warnings of all stations that the user may see. */
export default function WarnIndex() {
  const { t } = useI18nFormat();
  const [query, setQuery] = useState(() => firstWarnQuery());
  const [isFiltered, setFiltered] = useState(false);
  const warnings = useWarnings(query);
  const counts = useFetched('counts', getWarnType);
  const change = (fields: Partial<WarnQueryV1>) => setQuery((before) => ({ ...before, ...fields }));

  /** A pull shows all warnings again. */
  const startAnew = async () => {
    void counts.reload();
    setFiltered(false);
    const first = firstWarnQuery();
    if (JSON.stringify(first) === JSON.stringify(query)) await warnings.reload();
    else setQuery(first);
  };

  const filter = async () => {
    const { warnStatus, startTime, endTime } = query;
    const dataSource: FilterGroupV1[] = [
      {
        typeId: 'warnStatus',
        typeName: t('warnStatus'),
        type: 'radio',
        dataList: [
          { id: 1, name: t('unrepaired') },
          { id: 2, name: t('recovered') },
        ],
      },
      { typeId: 'time', typeName: t('date'), type: 'timeSelect', placeholder: [t('startTime'), t('endTime')] },
    ];
    const answer = await openForResult('/pages/filter/index', {
      title: t('base.filter'),
      dataSource,
      defaultSelectIds: { warnStatus, time: [startTime, endTime] },
    });
    if (!answer) return;
    const { selectIds, isReset } = answer;
    const [from, to] = (selectIds.time ?? []) as (string | undefined)[];
    const usual = lastMonths();
    setFiltered(!isReset);
    change({
      warnStatus: Number(selectIds.warnStatus) || '',
      startTime: from || usual.startTime,
      endTime: to || usual.endTime,
    });
  };

  return (
    <WarnList
      of={{ ...warnings, reload: warnings.hasFailed ? warnings.reload : startAnew }}
      header={
        <Card containerStyle={styles.head} contentStyle={styles.controls}>
          <TypeTabs
            chosen={query.warnType}
            counts={counts.value}
            onChoose={(warnType) => change({ warnType, warnCode: '' })}
          />
          <View style={styles.row}>
            <CodeField
              key={query.warnType}
              type={query.warnType}
              code={query.warnCode}
              onChange={(warnCode) => change({ warnCode })}
            />
            <CustomIcon
              name="icon_app_filter_24"
              size={24}
              color={isFiltered ? themeV1.buttonColor : themeV1.iconColor}
              aria-label={t('base.filter')}
              onPress={filter}
            />
          </View>
        </Card>
      }
    />
  );
}

const styles = myStyleSheet.create({
  head: { marginBottom: 12 },
  controls: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
