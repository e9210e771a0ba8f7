import { Text } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { useCountdown } from '@/components/kit/useCountdown';
import { usePressGuard } from '@/components/kit/usePressGuard';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { linkColor } from '@/theme/linkColor';

interface CountdownButtonProps {
  initialSeconds?: number;
  /** A change to true starts a countdown: the code has been sent. */
  reset?: boolean;
  /** Called when the countdown has run out; the owner then takes `reset` back. */
  onEnd?: () => void;
  account?: string;
  /** Gets the account. */
  onPress?: (account: string) => void;
}

/** Asks for a code by e-mail, and then for a while not again. */
export function CountdownButton({
  initialSeconds = 60,
  reset = false,
  onEnd,
  account = '',
  onPress,
}: CountdownButtonProps) {
  const { t } = useI18nFormat();
  const guard = usePressGuard(true);
  const secondsLeft = useCountdown(reset, initialSeconds, onEnd);
  const isCounting = secondsLeft > 0;

  return (
    <PressArea disabled={isCounting} hitSlop={12} onPress={() => guard(() => onPress?.(account))}>
      <Text style={[styles.text, isCounting && styles.counting]}>
        {isCounting ? `${t('login.sendVerCodeAgain')} ${secondsLeft}S` : t('login.sendVerificationCode')}
      </Text>
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, color: linkColor, fontVariant: ['tabular-nums'] },
  counting: { color: ink.weak },
});
