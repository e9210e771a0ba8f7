import { useState } from 'react';
import { useSubmit } from '@/core/fetch/useSubmit';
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
  // One request at a time, however slow it is: each makes the code before it worthless.
  const [, run] = useSubmit();

  const press = async () => {
    if (problem) {
      showToast(t(problem));
    } else if (await run(send)) {
      setSent(true);
      showToast(t('login.sendCodeSuccess'));
    }
  };

  return <CountdownButton reset={isSent} onPress={press} onEnd={() => setSent(false)} />;
}
