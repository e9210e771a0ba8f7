import { useState } from 'react';
import { Text } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { PressArea } from '@/components/kit/PressArea';
import { useCountdown } from '@/components/kit/useCountdown';
import { useSubmit } from '@/core/fetch/useSubmit';
import { isEmail } from '@/core/format/inputValidators';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';
import { sendCode } from '../api/touristApiV1';

interface SendCodeProps {
  email: string | undefined;
  /** What the code is for: a registration, a forgotten password, another e-mail address, the end of the account. */
  emailType: 2 | 4 | 5 | 8;
  /** How long no other code can be asked for. */
  second?: number;
}

/** Mails a code to the address, and then for a while none; stands at the end of the field for the code. */
export function SendCode({ email = '', emailType, second = 60 }: SendCodeProps) {
  const { t } = useI18nFormat();
  const { linkColor } = useAccent();
  const [isBusy, run] = useSubmit();
  const [isPaused, setPaused] = useState(false);
  const [isAgain, setAgain] = useState(false);
  const secondsLeft = useCountdown(isPaused, second, () => setPaused(false));
  const isOff = isBusy || isPaused || !isEmail(email);

  const send = async () => {
    const isSent = await run(() => sendCode({ email, emailType }));
    setAgain(true);
    if (!isSent) return;
    setPaused(true);
    showToast({ title: t('hasSendWithTime'), duration: 3000 });
  };

  return (
    <PressArea disabled={isOff} aria-busy={isBusy} hitSlop={12} onPress={send}>
      <Text style={[styles.text, { color: isOff ? ink.weak : linkColor }]}>
        {secondsLeft > 0 ? `${secondsLeft}s` : t(isAgain ? 'resend' : 'sendCode')}
      </Text>
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  text: { fontSize: 13, lineHeight: 20, fontVariant: ['tabular-nums'] },
});
