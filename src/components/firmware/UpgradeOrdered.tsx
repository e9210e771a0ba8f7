import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { LiveText } from '../kit/LiveText';
import { UpgradePicture } from './UpgradePicture';

interface UpgradeOrderedProps {
  /** Where to see how it goes on. */
  note?: string;
  /** Leaves the page. */
  onEnd: () => void;
}

const COUNT = 3;

/** Fills a page that says for some seconds that an upgrade goes on by itself. */
export function UpgradeOrdered({ note, onEnd }: UpgradeOrderedProps) {
  const { t } = useI18nFormat();
  const isFocused = useIsFocused();
  const [seconds, setSeconds] = useState(COUNT);

  const count = useEffectEvent(() => (seconds > 1 ? setSeconds(seconds - 1) : onEnd()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each second starts the next one
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(count, 1000);
    return () => clearTimeout(timer);
  }, [isFocused, seconds]);

  return (
    <View style={styles.page}>
      <UpgradePicture />
      <LiveText role="status" style={styles.text}>
        {t('backgroundUpdating')}
      </LiveText>
      {note && <Text style={styles.note}>{note}</Text>}
      <Text style={styles.seconds}>{`${seconds}s`}</Text>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  text: { fontSize: 16, lineHeight: 24, color: ink.strong, textAlign: 'center' },
  note: { fontSize: 14, lineHeight: 20, color: ink.normal, textAlign: 'center' },
  seconds: { fontSize: 24, lineHeight: 32, fontVariant: ['tabular-nums'], color: ink.normal },
});
