import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { firmwarePath } from '@/api/upgradeFiles';
import { MessageBox } from '@/components/forms/MessageBox';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { LiveText } from '@/components/kit/LiveText';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import type { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate, resetTo } from '@/core/navigation/rootNavigation';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { Upgrade } from '@/device/firmware/findUpgrade';
import { progressText } from '@/device/firmware/progressText';
import { sendFirmwareFile } from '@/device/firmware/sendFirmwareFile';
import { directSession } from '@/device/link/directSession';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface UpgradeOfferProps {
  currentVersion: string;
  upgrade: Upgrade;
  submit: ReturnType<typeof useSubmit>;
}

/** What the inverter runs and could run, and the way there. While the file is sent, the page can't be left. */
export function UpgradeOffer({ currentVersion, upgrade: { file, latestVersion }, submit }: UpgradeOfferProps) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const [isAsking, ask] = useState(false);
  const [isSending, run] = submit;
  const [progress, setProgress] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  useLeaveGuard(isSending, async () => false);

  const upgrade = async () => {
    setProgress(0);
    setFailed(false);
    const path = firmwarePath(String(file.fileName));
    const isDone = await run(() => sendFirmwareFile(path, setProgress, file.firmwareFileSize));
    if (!isDone) return setFailed(true);
    // The inverter restarts and knows nobody any more.
    void directSession.end();
    resetTo('login');
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Card contentStyle={styles.card}>
          <Text style={styles.title}>{t('directConnection.quickSetting.currentVersion')}</Text>
          <Text style={styles.version}>{currentVersion}</Text>
          <Text style={styles.title}>{t('directConnection.quickSetting.latestVersion')}</Text>
          <Text style={styles.version}>{`${latestVersion}\n${file.firmwareFileSize ?? ''}`}</Text>
        </Card>
      </ScrollView>
      <View style={[styles.foot, { paddingBottom }]}>
        {isSending && (
          <LiveText role="status" style={styles.note}>
            {i18nFormat('directConnection.quickSetting.upgradeProgress', { progress: progressText(progress) })}
          </LiveText>
        )}
        {hasFailed && (
          <LiveText role="alert" style={[styles.note, styles.problem]}>
            {t('directConnection.quickSetting.upgradeFailed')}
          </LiveText>
        )}
        {!isSending && (
          <View style={styles.buttons}>
            <Button
              title={t('directConnection.quickSetting.notNow')}
              onPress={() => navigate('directConnection/quickSetting/stepByStep')}
              buttonStyle={styles.faint}
              textStyle={styles.faintText}
              containerStyle={styles.button}
            />
            <Button
              title={t('directConnection.quickSetting.upgradeNow')}
              onPress={() => ask(true)}
              containerStyle={styles.button}
            />
          </View>
        )}
      </View>
      <MessageBox
        visible={isAsking}
        message={t('directConnection.quickSetting.updateTip')}
        onClose={() => ask(false)}
        onConfirm={() => void upgrade()}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  page: { padding: 16 },
  card: { gap: 8 },
  title: { fontSize: 14, lineHeight: 20, color: ink.normal },
  version: { marginBottom: 8, fontSize: 16, lineHeight: 24, color: ink.strong },
  foot: { gap: 12, paddingTop: 8, paddingHorizontal: 16 },
  note: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
  problem: { color: ink.error },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  faint: { backgroundColor: getColorWithOpacity(appTheme.buttonColor, 0.15) },
  faintText: { color: appTheme.buttonColor },
});
