import { useState } from 'react';
import { sentCode } from '@/api/accountApi';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { CountdownButton } from '../login/CountdownButton';

type CodeButtonProps = Parameters<typeof sentCode>[0];

/** Has a code sent to the user's address; stands at the end of the field that takes the code. */
export function CodeButton({ account, codeType }: CodeButtonProps) {
  const { t } = useI18nFormat();
  const [isSent, setSent] = useState(false);

  const send = async () => {
    if (!account) {
      showToast(t('base.emailEmpty'));
      return;
    }
    try {
      await sentCode({ account, codeType });
    } catch {
      return; // The client has told why.
    }
    setSent(true);
    showToast(t('login.sendCodeSuccess'));
  };

  return <CountdownButton reset={isSent} onPress={send} onEnd={() => setSent(false)} />;
}
