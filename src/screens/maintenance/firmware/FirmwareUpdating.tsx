import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { useWayBack } from '@/components/header/useWayBack';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate, navigationRef } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { UpgradePicture } from './UpgradePicture';

const COUNT = 3;

/** Says for some seconds that an upgrade goes on by itself, then returns to where it was started. */
export default function FirmwareUpdating() {
  const { routeName, sn } = usePageParams('/screens/paramsController/firmwareUpdating');
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [seconds, setSeconds] = useState(COUNT);
  useWayBack(false);

  const leave = () => {
    // Where the next page is opened anew, this one must not lie beneath it.
    if (navigation.canGoBack()) navigation.goBack();
    if (typeof routeName === 'string') navigationRef.navigate(routeName as string);
    else if (routeName) navigationRef.navigate(routeName.name as string, routeName.params);
    else if (sn) navigate('/screens/paramsController/deviceMaintain', { sn });
  };

  const count = useEffectEvent(() => (seconds > 1 ? setSeconds(seconds - 1) : leave()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each second starts the next one
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(count, 1000);
    return () => clearTimeout(timer);
  }, [isFocused, seconds]);

  return (
    <View style={styles.page}>
      <UpgradePicture />
      <Text role="status" style={styles.text}>
        {t('backgroundUpdating')}
      </Text>
      <Text style={styles.seconds}>{`${seconds}s`}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  text: { fontSize: 16, lineHeight: 24, color: ink.strong, textAlign: 'center' },
  seconds: { fontSize: 24, lineHeight: 32, fontVariant: ['tabular-nums'], color: ink.normal },
});
