import { Text, useWindowDimensions } from 'react-native';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

interface UpdateDialogProps {
  visible: boolean;
  onUpdate: () => void;
  onClose: () => void;
}

/** Offers newer scripts, at the foot of the screen. */
export function UpdateDialog({ visible, onUpdate, onClose }: UpdateDialogProps) {
  const { t } = useI18nFormat();
  const { width, height } = useWindowDimensions();
  return (
    <ConfirmModal
      visible={visible}
      title={t('updates.alert')}
      content={
        <>
          <Text style={[styles.text, styles.heading]}>{t('updates.subTit')}</Text>
          <Text style={styles.text}>{t('updates.content')}</Text>
        </>
      }
      confirmText={t('inverter.update')}
      confirm={onUpdate}
      cancel={onClose}
      overlayStyle={{ position: 'absolute', bottom: height * 0.03, width: Math.min(width - 32, 448) }}
    />
  );
}

const styles = myStyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, color: appTheme.fontPrimary },
  heading: { fontWeight: 'bold' },
});
