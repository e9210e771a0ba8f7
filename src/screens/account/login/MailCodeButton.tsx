import { useState } from 'react';
import { getEmailCode } from '@/api/userApi';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { CountdownButton } from './CountdownButton';
import { checkEmail } from './checkEmail';

type MailCodeButtonProps = Parameters<typeof getEmailCode>[0];

/** Has a code sent to the address that was typed. */
export function MailCodeButton({ account, codeType }: MailCodeButtonProps) {
  const { t } = useI18nFormat();
  const [isSent, setSent] = useState(false);

  const send = async () => {
    const problem = checkEmail(account);
    if (problem) {
      showToast(t(problem));
      return;
    }
    try {
      await getEmailCode({ account, codeType });
    } catch {
      return; // The client has told why.
    }
    setSent(true);
    showToast(t('login.sendCodeSuccess'));
  };

  return <CountdownButton reset={isSent} onPress={send} onEnd={() => setSent(false)} />;
}
