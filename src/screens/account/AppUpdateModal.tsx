import { useEffect, useState } from 'react';
import { Modal, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { useStore } from '@/core/store/store';
import type { AppVersionInfo } from '@/core/store/types';
import { open } from '@/platform/links';
import { showNotice } from '@/platform/notices';
import { getChannelName } from '@/platform/updates';
import appTheme from '@/theme/appTheme';

const REMINDER_KEY = 'isNoMoreRemindUpdate';

async function openStore({ appStoreUrl, googlePlayUrl, androidUrl }: AppVersionInfo): Promise<void> {
  const isAndroid = Platform.OS === 'android';
  const address = isAndroid ? (getChannelName().includes('aab') ? googlePlayUrl : androidUrl) : appStoreUrl;
  if (!address) {
    showNotice(i18nFormat(isAndroid ? 'hasNotAndroidApk' : 'hasNotIosIpa'));
    return;
  }
  await open(address).catch((error) => showNotice(isAndroid ? String(error.message) : i18nFormat('notOpenAppStore')));
}

/** Tells of a newer version. Only its own buttons close it; a forced update leaves no other way than the store. */
export function AppUpdateModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useI18nFormat();
  const { lastVersion, downloadUrl } = useStore(({ app }) => app);
  const [isSilenced, setSilenced] = useState(false);

  useEffect(() => {
    if (visible) void StorageUtils.get(REMINDER_KEY).then((stored) => setSilenced(stored === true));
  }, [visible]);

  const later = () => {
    void StorageUtils.add(REMINDER_KEY, isSilenced);
    onClose();
  };

  return (
    <Modal transparent visible={visible} animationType="fade">
      <View style={styles.backdrop}>
        <View role="dialog" aria-label={t('newVersionFound')} style={styles.box}>
          <Text role="heading" style={styles.title}>
            {t('newVersionFound')}
          </Text>
          <Text style={styles.version}>v{lastVersion}</Text>
          {!downloadUrl.isForceUpadate && (
            <Pressable
              role="checkbox"
              aria-checked={isSilenced}
              onPress={() => setSilenced(!isSilenced)}
              style={styles.choice}
            >
              <View style={[styles.tick, isSilenced && styles.ticked]} />
              <Text style={styles.text}>{t('noMind')}</Text>
            </Pressable>
          )}
          {isSilenced && <Text style={styles.text}>{t('noRemindTextMsg')}</Text>}
          <View style={styles.buttons}>
            {!downloadUrl.isForceUpadate && (
              <Pressable role="button" onPress={later} style={styles.button}>
                <Text style={styles.later}>{t('LaterToSayAgain')}</Text>
              </Pressable>
            )}
            <Pressable role="button" onPress={() => void openStore(downloadUrl)} style={styles.button}>
              <Text style={styles.now}>{t('updateNow')}</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '#00000080' },
  box: { width: '100%', maxWidth: 320, padding: 24, borderRadius: 12, backgroundColor: appTheme.whiteColor },
  title: { fontSize: 18, fontWeight: '600', color: appTheme.fontPrimary, textAlign: 'center' },
  version: { marginVertical: 8, fontSize: 14, color: appTheme.fontSecondary, textAlign: 'center' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  tick: { width: 18, height: 18, borderWidth: 2, borderRadius: 4, borderColor: appTheme.grayIconColor },
  ticked: { borderColor: appTheme.buttonColor, backgroundColor: appTheme.buttonColor },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: appTheme.fontSecondary },
  buttons: { flexDirection: 'row', marginTop: 16 },
  button: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  later: { fontSize: 16, color: appTheme.fontSecondary },
  now: { fontSize: 16, fontWeight: '600', color: appTheme.buttonColor },
});
