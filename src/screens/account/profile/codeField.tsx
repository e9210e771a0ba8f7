import { useState } from 'react';
import { Platform } from 'react-native';
import { sentCode } from '@/api/accountApi';
import type { FormFieldOption } from '@/components/forms/formFieldOption';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import { CountdownButton } from '../login/CountdownButton';
import { checkCode } from './checkCode';

type CodeRequest = Parameters<typeof sentCode>[0];

/** Takes the code that is mailed to the logged-in user, and has it sent. */
export const codeField = (request: CodeRequest, t: (key: TextKey) => string): FormFieldOption => ({
  key: 'code',
  title: t('login.verificationCode'),
  isRequired: true,
  showRequired: false,
  requiredWidth: 0,
  keyboardType: Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric',
  verify: checkCode,
  suffix: <CodeButton {...request} />,
});

function CodeButton({ account, codeType }: CodeRequest) {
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
