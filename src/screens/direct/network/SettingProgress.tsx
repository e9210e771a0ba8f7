import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { RefreshView } from '@/components/kit/RefreshView';
import { StepItem } from '@/components/kit/StepItem';
import { TouchText } from '@/components/kit/TouchText';
import { pause } from '@/core/fetch/pause';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { directConnect } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { isQ7ZD } from '@/device/identity/isQ7ZD';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { ink } from '@/theme/ink';
import { linkColor } from '@/theme/linkColor';
import { StickPicture } from '../ways/StickPicture';
import { readJoining } from './readJoining';

type Progress = 'sending' | 'joining' | 'failed' | 'joined' | 'done';

const stepTime = 2000;
const leave = () => navigate('directConnection/setting');

/** How the datalogger fares that was just told its network. */
export default function SettingProgress() {
  const { t } = useI18nFormat();
  const { device } = usePageParams('directConnection/netSetting/progress');
  const navigation = useNavigation();
  const [progress, setProgress] = useState<Progress>('sending');
  const hasFailed = progress === 'failed';

  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: false, headerLeft: hasFailed ? undefined : () => null });
  }, [navigation, hasFailed]);

  useEffect(() => {
    const control = new AbortController();
    const { signal } = control;
    const follow = async () => {
      await pause(stepTime, signal);
      setProgress('joining');
      const hasJoined = await readJoining(isQ7ZD(directConnect.sn) ? 'wifiState' : 'NetWorkState', signal);
      setProgress(hasJoined ? 'joined' : 'failed');
      if (!hasJoined) return;
      await pause(stepTime, signal);
      setProgress('done');
    };
    // It ends early only with the page.
    follow().catch(() => {});
    return () => control.abort();
  }, []);

  const isSent = progress !== 'sending';
  const joinState = hasFailed ? 'failed' : progress === 'joined' ? 'done' : isSent ? 'running' : 'waiting';
  return (
    <RefreshView hasPullRefresh={false}>
      <Card containerStyle={styles.card} contentStyle={styles.content}>
        <Text style={styles.name}>{device.name}</Text>
        <Text style={styles.text}>{new SNParseUtil().parse(device.name ?? '').parentBrand}</Text>
        {progress === 'done' ? (
          <Done />
        ) : (
          <>
            <StickPicture />
            <Text style={styles.text}>{t('captureRods.bringPhoneCloseToDevice')}</Text>
            <View style={styles.steps}>
              <StepItem
                number={1}
                state={isSent ? 'done' : 'running'}
                text={t(isSent ? 'captureRods.step1success' : 'captureRods.step1loading')}
              />
              <StepItem
                number={2}
                state={joinState}
                text={t(
                  hasFailed
                    ? 'captureRods.step2fail'
                    : joinState === 'running'
                      ? 'captureRods.step2loading'
                      : 'captureRods.step2success',
                )}
              />
            </View>
            {hasFailed && (
              <>
                <Button
                  title={t('captureRods.backToRetry')}
                  onPress={navigation.goBack}
                  containerStyle={styles.button}
                />
                <TouchText text={t('cancel')} size={14} color={linkColor} onPress={leave} />
              </>
            )}
          </>
        )}
      </Card>
    </RefreshView>
  );
}

/** Leaves by itself after some seconds. */
function Done() {
  const { t } = useI18nFormat();
  const [seconds, setSeconds] = useState(3);
  useEffect(() => {
    const timer = setTimeout(() => (seconds > 1 ? setSeconds(seconds - 1) : leave()), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  return (
    <>
      <CustomIcon name="icon_app_success_48" size={64} color={ink.good} />
      <Text role="status" style={styles.name}>
        {t('captureRods.deviceConnectedSuccess')}
      </Text>
      <Button title={`${t('base.okTxt')}(${seconds}s)`} onPress={leave} containerStyle={styles.button} />
    </>
  );
}

const styles = myStyleSheet.create({
  card: { margin: 16 },
  content: { alignItems: 'center', gap: 16, paddingVertical: 24 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
  steps: { alignSelf: 'stretch', gap: 12 },
  button: { alignSelf: 'stretch' },
});
