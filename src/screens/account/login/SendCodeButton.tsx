import { useState } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import { CountdownButton } from './CountdownButton';

interface SendCodeButtonProps {
  /** What is wrong with the address: told instead of sending. */
  problem: TextKey | undefined;
  send: () => Promise<unknown>;
}

/** Has a code mailed, and says so. */
export function SendCodeButton({ problem, send }: SendCodeButtonProps) {
  const { t } = useI18nFormat();
  const [isSent, setSent] = useState(false);

  const press = async () => {
    if (problem) {
      showToast(t(problem));
      return;
    }
    try {
      await send();
    } catch {
      return; // The client has told why.
    }
    setSent(true);
    showToast(t('login.sendCodeSuccess'));
  };

  return <CountdownButton reset={isSent} onPress={press} onEnd={() => setSent(false)} />;
}
