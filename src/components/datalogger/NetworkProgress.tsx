import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import type { NetworkDevice } from '@/device/link/networkFields';
import { ink } from '@/theme/ink';
import { linkColor } from '@/theme/linkColor';
import { BackButton } from '../header/BackButton';
import { CustomIcon } from '../icons/CustomIcon';
import { Button } from '../kit/Button';
import { Card } from '../kit/Card';
import { LiveText } from '../kit/LiveText';
import { RefreshView } from '../kit/RefreshView';
import { StepItem } from '../kit/StepItem';
import { TouchText } from '../kit/TouchText';
import { StickPicture } from './StickPicture';
import { type Progress, useNetworkProgress } from './useNetworkProgress';

interface NetworkProgressProps {
  of: NetworkDevice;
  /** Whether the device has not taken its settings. */
  isUnsent?: boolean;
  /** Of joining a network alone, or with the step that follows on the way into a station. */
  steps: 2 | 3;
  /** Leads on without a network. */
  skipText: string;
  onLeave: () => void;
}

type StepState = 'waiting' | 'running' | 'done' | 'failed';

const stepStates: Record<Exclude<Progress, 'done'>, readonly [StepState, StepState, StepState]> = {
  unsent: ['failed', 'waiting', 'waiting'],
  sending: ['running', 'waiting', 'waiting'],
  joining: ['done', 'running', 'waiting'],
  failed: ['done', 'failed', 'waiting'],
  joined: ['done', 'done', 'running'],
};
/** What has happened or is still to come is told by the same words. */
const words = { waiting: 'success', running: 'loading', done: 'success', failed: 'fail' } as const;

/** How a device fares that was just told its network. */
export function NetworkProgress({ of, isUnsent = false, steps, skipText, onLeave }: NetworkProgressProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const progress = useNetworkProgress(of, isUnsent);
  const { name = '' } = of.device;
  const hasFailed = progress === 'failed' || progress === 'unsent';
  // Whoever comes back from the page that follows finds a way out.
  const hasWayBack = hasFailed || (progress === 'done' && steps === 3);

  useLayoutEffect(() => {
    const headerLeft = () => hasWayBack && <BackButton onPress={navigation.goBack} />;
    navigation.setOptions({ gestureEnabled: false, headerLeft });
  }, [navigation, hasWayBack]);

  return (
    <RefreshView hasPullRefresh={false}>
      <Card containerStyle={styles.card} contentStyle={styles.content}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.text}>{new SNParseUtil().parse(name).parentBrand}</Text>
        {progress === 'done' ? (
          <Done onLeave={onLeave} />
        ) : (
          <>
            <StickPicture />
            <Text style={styles.text}>{t('captureRods.bringPhoneCloseToDevice')}</Text>
            <View style={styles.steps}>
              {([1, 2, 3] as const).slice(0, steps).map((number) => {
                const state = stepStates[progress][number - 1];
                const text = t(`captureRods.step${number}${words[state]}`);
                return <StepItem key={number} number={number} state={state} text={text} />;
              })}
            </View>
            {hasFailed && (
              <>
                <Button
                  title={t('captureRods.backToRetry')}
                  onPress={navigation.goBack}
                  containerStyle={styles.button}
                />
                <TouchText text={skipText} size={14} color={linkColor} onPress={onLeave} />
              </>
            )}
          </>
        )}
      </Card>
    </RefreshView>
  );
}

/** Leads on by itself after some seconds, once. */
function Done({ onLeave }: { onLeave: () => void }) {
  const { t } = useI18nFormat();
  const [seconds, setSeconds] = useState(3);
  const leave = () => {
    setSeconds(0);
    onLeave();
  };
  const count = useEffectEvent(() => (seconds > 1 ? setSeconds(seconds - 1) : leave()));
  useEffect(() => {
    if (!seconds) return;
    const timer = setTimeout(count, 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  return (
    <>
      <CustomIcon name="icon_app_success_48" size={64} color={ink.good} />
      <LiveText role="status" style={styles.name}>
        {t('captureRods.deviceConnectedSuccess')}
      </LiveText>
      <Button
        title={`${t('base.okTxt')}${seconds ? `(${seconds}s)` : ''}`}
        onPress={leave}
        containerStyle={styles.button}
      />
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
