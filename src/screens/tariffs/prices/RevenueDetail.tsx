import { useState } from 'react';
import { Text, View } from 'react-native';
import { useMayChange } from '@/components/devices/useMayChange';
import { dateOfKind } from '@/components/filters/dateSteps';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { HistoryChartCard } from '@/components/history/HistoryChartCard';
import { PeriodPicker } from '@/components/history/PeriodPicker';
import { useChartPeriod } from '@/components/history/useChartPeriod';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { RefreshView } from '@/components/kit/RefreshView';
import { useIsLargeText } from '@/components/kit/useIsLargeText';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { stationToday } from '@/core/session/stationToday';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { RevenueSum } from './RevenueSum';
import { useRevenue } from './useRevenue';

const titles = {
  day: 'AIMode.dailyRevenue',
  month: 'AIMode.monthlyRevenue',
  year: 'AIMode.yearlyRevenue',
  toDate: 'AIMode.totalRevenue',
  ALL_YEAR: 'AIMode.totalRevenue',
} as const;

/** What an inverter has earned and saved by following the prices. */
export default function RevenueDetail() {
  const { t, i18n } = useI18nFormat();
  const inView = useStore(({ user }) => user.ownerSelectStation.id);
  const { stationId = inView ?? '', sn = '', date, dateType } = usePageParams('RevenueDetail');
  const view = useChartPeriod(sn, stationToday(stationId), { date: dateOfKind(date, dateType), dateType });
  const { value, state, hasFailed, record, reload } = useRevenue(sn, view.period);
  const mayChange = useMayChange(stationId);
  const [isTipOpen, setTipOpen] = useState(false);
  const isLoading = state === 'loading' && !!sn;
  const ownLine = useIsLargeText() && styles.ownLine;

  const open = () => navigate('/screens/paramsController/IntelligentMode/AdvancedExtraCharge', { sn });
  useHeader({
    right: mayChange && <HeaderButton icon="icon_app_tariff_24" label={t('AIMode.extraCharge')} onPress={open} />,
  });

  return (
    <RefreshView onRefresh={reload}>
      <Card containerStyle={styles.card} contentStyle={styles.sums}>
        <PeriodPicker view={view} isLoading={isLoading} />
        <View style={styles.row}>
          <Text role="heading" style={styles.title}>
            {t(titles[view.period.dateType]).replace('{{newline}}', i18n.language === 'zh' ? '' : ' ')}
          </Text>
          <CustomIcon
            name="icon_app_info_18"
            size={18}
            color={ink.weak}
            aria-label={t('base.tip')}
            onPress={() => setTipOpen(true)}
          />
          <View style={styles.total}>
            <RevenueSum value={value?.profile} unit={value?.profileUnit} size={20} />
          </View>
        </View>
        <View style={styles.row}>
          <View style={[styles.part, ownLine]}>
            <RevenueSum value={value?.saveCosts} unit={value?.saveCostsUnit} size={16} />
            <Text style={styles.label}>{t('dynamic.chart.legend.saveCosts')}</Text>
          </View>
          <Text aria-hidden style={[styles.plus, ownLine]}>
            +
          </Text>
          <View style={[styles.part, ownLine]}>
            <RevenueSum value={value?.salesRevenue} unit={value?.salesRevenueUnit} size={16} />
            <Text style={styles.label}>{t('dynamic.chart.legend.salesRevenue')}</Text>
          </View>
        </View>
      </Card>
      <HistoryChartCard
        record={record}
        loading={isLoading}
        hasFailed={hasFailed}
        onRetry={() => void reload()}
        select={
          <Text role="heading" style={styles.title}>
            {t('AIMode.RevenueAnalysis')}
          </Text>
        }
        fullScreenBefore={<PeriodPicker view={view} isLoading={isLoading} isFullScreen />}
      />
      <RemindModal
        visible={isTipOpen}
        title={t('base.tip')}
        content={t('AIMode.revenueTip')}
        buttonText={t('message.close')}
        onBackdropPress={() => setTipOpen(false)}
      />
    </RefreshView>
  );
}

const styles = myStyleSheet.create({
  card: { margin: 16, marginBottom: 0 },
  sums: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  ownLine: { flexBasis: '100%' },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  // On the next line where it does not fit beside its title.
  total: { flexGrow: 1, alignItems: 'flex-end' },
  part: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 4,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ink.field,
  },
  label: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: ink.normal },
  plus: { fontSize: 20, lineHeight: 24, textAlign: 'center', color: ink.weak },
});
