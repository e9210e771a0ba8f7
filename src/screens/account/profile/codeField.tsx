import { Platform } from 'react-native';
import { sentCode } from '@/api/accountApi';
import type { FormFieldOption } from '@/components/forms/formFieldOption';
import type { TextKey } from '@/i18n/dictionary';
import { SendCodeButton } from '../login/SendCodeButton';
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
  suffix: <SendCodeButton problem={request.account ? undefined : 'base.emailEmpty'} send={() => sentCode(request)} />,
});
