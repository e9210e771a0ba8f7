import { ScrollView, Text } from 'react-native';
import { ValueRows } from '@/components/cards/ValueRows';
import { Card } from '@/components/kit/Card';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { serverTime } from '@/core/session/serverTime';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { dataSourceOption } from '../shared/PriceSource';

/** One entry of the log. Where the price source has a problem, it tells which one. */
export default function LogDetail() {
  const { t } = useI18nFormat();
  const { content: entry } = usePageParams('/screens/paramsController/IntelligentMode/ErrorLog/Detail');
  const paddingBottom = useSafeBottomHeight();
  const source = dataSourceOption.find(({ value }) => value === entry.dataSource);

  const rows = [
    { label: t('overView.siteName'), value: entry.stationName },
    { label: t('directConnection.pdf.generationTime'), value: serverTime(entry.time, entry.stationUTC) },
    { label: t('logDetails'), value: entry.logDetail },
  ];
  if (entry.type === 'INTELLIGENT_MODE_SOURCE') {
    rows.push(
      { label: t('AIMode.dataSource'), value: source?.text ?? '' },
      { label: t('overView.country'), value: entry.country },
      { label: t('AIMode.region'), value: entry.bzn },
    );
  }
  const notes = [
    { title: t('warn.reasonDesc'), text: entry.reason },
    { title: t('note'), text: entry.description },
  ];

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom }]}>
      <Card contentStyle={styles.rows}>
        <ValueRows rows={rows.map(({ label, value }) => ({ label, value: value || '--' }))} />
      </Card>
      {notes.map(({ title, text }) => (
        <Card key={title}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>{text || '--'}</Text>
        </Card>
      ))}
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: 16 },
  rows: { paddingVertical: 0 },
  title: { marginBottom: 8, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
