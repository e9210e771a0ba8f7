import { Text } from 'react-native';
import { deviceStates } from '@/components/devices/deviceStates';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { StatusIcon } from '@/device/identity/deviceSnRules';

interface StatusWordProps {
  /** As the server names it; what it names otherwise has no words. */
  status: string;
  words?: typeof deviceStates;
}

/** The state of a device in its colour. */
export function StatusWord({ status, words = deviceStates }: StatusWordProps) {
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
