import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { openStore } from '@/components/update/openStore';
import { UpdatePicture } from '@/components/update/UpdatePicture';
import { isUpdateSilenced } from '@/components/update/updateNotice';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { StorageUtils } from '@/core/session/sessionGlobals';
import type { AppVersionInfo } from '@/core/store/types';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { createLog } from '@/platform/log';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const log = createLog('AppUpdateModal');

const REMINDER_KEY = 'isNoMoreRemindUpdate';

interface AppUpdateModalProps {
  visible: boolean;
  version: string;
  downloadUrl: AppVersionInfo;
  /** In place of the way to the store. */
  onUpdate?: () => void;
  /** The user wants to update later: the owner hides the dialog. */
  onClose: () => void;
  /** Called by the back key and a press beside the dialog; without it only the dialog's own buttons close it. */
  onBackdropPress?: () => void;
}

/** Tells of a newer version. A forced update leaves no other way than the store. */
export function AppUpdateModal({
  visible,
  version,
  downloadUrl,
  onUpdate = () => void openStore(downloadUrl),
  onClose,
  onBackdropPress,
}: AppUpdateModalProps) {
  const { t } = useI18nFormat();
  const [isSilenced, setSilenced] = useState(false);
  const isForced = downloadUrl.isForceUpadate === true;

  useEffect(() => {
    void isUpdateSilenced().then(setSilenced);
  }, []);

  const later = () => {
    StorageUtils.add(REMINDER_KEY, isSilenced).catch(() => log.warn('The choice could not be stored.'));
    onClose();
  };

  return (
    <ModalWindow visible={visible} onClose={isForced ? undefined : onBackdropPress} style={styles.screen}>
      <View role="dialog" aria-label={t('newVersionFound')} style={styles.box}>
        <View style={styles.picture}>
          <UpdatePicture />
        </View>
        <Text role="heading" style={styles.title}>
          {t('newVersionFound')}
        </Text>
        <Text style={styles.version}>v{version}</Text>
        {!isForced && (
          <PressArea
            role="checkbox"
            aria-checked={isSilenced}
            onPress={() => setSilenced(!isSilenced)}
            style={styles.choice}
          >
            <TickBox isChecked={isSilenced} />
            <Text style={styles.text}>{t('noMind')}</Text>
          </PressArea>
        )}
        {!isForced && isSilenced && <Text style={styles.text}>{t('noRemindTextMsg')}</Text>}
        <View style={styles.buttons}>
          {!isForced && <Button title={t('LaterToSayAgain')} isBorder onPress={later} containerStyle={styles.button} />}
          <Button title={t('updateNow')} onPress={onUpdate} containerStyle={styles.button} />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', padding: 16, backgroundColor: ink.shade },
  box: { width: '100%', maxWidth: 448, padding: 16, borderRadius: 8, backgroundColor: appTheme.whiteColor },
  picture: { alignItems: 'center', marginTop: -66 },
  title: {
    marginTop: 12,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: 'bold',
    color: appTheme.fontColor1,
    textAlign: 'center',
  },
  version: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
  choice: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  button: { flex: 1 },
});
