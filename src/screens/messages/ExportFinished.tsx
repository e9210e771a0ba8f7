import { Text } from 'react-native';
import type { MessageRecord } from '@/api/messageApi';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** Tells that a report is ready, and leads to it. */
export function ExportFinished({ message, onClose }: { message?: MessageRecord; onClose: () => void }) {
  const { t } = useI18nFormat();
  const place = t('export.pop.finishedLocation');
  const [before, after] = t('export.pop.finished').split(place);
  return (
    <ConfirmModal
      visible={!!message}
      title={message?.singleContent?.title}
      content={
        <Text style={styles.text}>
          {before}
          <Text style={styles.place}>{place}</Text>
          {after}
        </Text>
      }
      confirmText={t('export.vewNow')}
      cancel={onClose}
      confirm={() => {
        onClose();
        navigate('/setting/export-record');
      }}
    />
  );
}

const styles = myStyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
  place: { fontWeight: 'bold' },
});
