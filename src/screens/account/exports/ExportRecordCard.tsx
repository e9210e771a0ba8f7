import dayjs from 'dayjs';
import { Text, View } from 'react-native';
import type { ExportRecord } from '@/api/exportRecordApi';
import { useDatePattern } from '@/components/history/useDatePattern';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { TouchWithRoleControl } from '@/components/role/TouchWithRoleControl';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { exportStatusMap } from './exportStatusMap';

interface ExportRecordCardProps {
  record: ExportRecord;
  onRetry: () => void;
  onDownload: () => void;
  onDelete: () => void;
}

/** One report: what it holds, how far it is, and what can be done with it. */
export function ExportRecordCard({ record, onRetry, onDownload, onDelete }: ExportRecordCardProps) {
  const { t } = useI18nFormat();
  const datePattern = useDatePattern();
  const { reportName, exportObject, createDate } = record;
  const status = exportStatusMap[record.reportStatus];
  const action = (text: TextKey) => `${t(text)}: ${reportName}`;

  return (
    <Card containerStyle={styles.card}>
      <Text style={styles.name}>{reportName}</Text>
      <Line label={t('export.object')} value={exportObject} />
      <Line
        label={t('directConnection.autoTest.generationTime')}
        value={createDate ? dayjs(createDate).format(datePattern) : '--'}
      />
      <Line label={t('report.status')} value={status && t(status.text)} color={status?.color} />
      <View style={styles.actions}>
        {status?.isRetry && <Action icon="icon_app_refresh_24" label={action('base.tryAgain')} onPress={onRetry} />}
        {status?.isDownload && (
          <Action icon="icon_app_download_24" label={action('export.download')} onPress={onDownload} />
        )}
        {status?.isDelete && <Action icon="icon_app_delete_24" label={action('base.del')} onPress={onDelete} />}
      </View>
    </Card>
  );
}

const Line = ({ label, value, color }: { label: string; value?: string; color?: string }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={2} style={[styles.value, color && { color }]}>
      {value}
    </Text>
  </View>
);

const Action = ({ icon, label, onPress }: { icon: CustomIconName; label: string; onPress: () => void }) => (
  <TouchWithRoleControl action="export_records" aria-label={label} onPress={onPress} style={styles.action}>
    <CustomIcon name={icon} size={22} color={ink.black} />
  </TouchWithRoleControl>
);

const styles = myStyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 16, width: 'auto' },
  name: { marginBottom: 8, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: appTheme.fontColor1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 4 },
  label: { fontSize: 14, lineHeight: 20, color: ink.normal },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: appTheme.fontColor1, textAlign: 'right' },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 4, marginRight: -11, marginBottom: -8 },
  action: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
