import { Text } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { StatusIcon } from '@/device/identity/deviceSnRules';
import type { TextKey } from '@/i18n/dictionary';

type Words = Record<string, TextKey | undefined>;

const deviceWords: Words = {
  NORMAL: 'device.normal',
  OFFLINE: 'device.offline',
  STANDBY: 'device.standby',
  FAULT: 'device.fault',
};

interface StatusWordProps {
  /** As the server names it; what it names otherwise has no words. */
  status: string;
  words?: Words;
}

/** The state of a device in its colour. */
export function StatusWord({ status, words = deviceWords }: StatusWordProps) {
  const { t } = useI18nFormat();
  const key = words[status];
  return (
    <Text style={[styles.text, { color: StatusIcon[status as keyof typeof StatusIcon] }]}>
      {status ? key && t(key) : '--'}
    </Text>
  );
}

const styles = myStyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
