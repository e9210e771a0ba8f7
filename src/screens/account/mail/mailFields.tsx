import { Platform } from 'react-native';
import { getEmailCode } from '@/api/userApi';
import { checkEmail } from '@/components/forms/checkEmail';
import type { FormFieldOption } from '@/components/forms/formFieldOption';
import type { TextKey } from '@/i18n/dictionary';
import { checkCode } from './checkCode';
import { SendCodeButton } from './SendCodeButton';

type Translate = (key: TextKey) => string;
type CodeType = Parameters<typeof getEmailCode>[0]['codeType'];

const field = { isShown: true, isRequired: true, showRequired: false, requiredWidth: 0 };

export const emailField = (key: string, title: string, t: Translate): FormFieldOption => ({
  ...field,
  key,
  title,
  keyboardType: 'email-address',
  verify: (text) => {
    const problem = checkEmail(text);
    return problem && t(problem);
  },
});

/** Takes the code that was mailed to the account, and has it sent. */
export const mailCodeField = (key: string, account: string, codeType: CodeType, t: Translate): FormFieldOption => ({
  ...field,
  key,
  title: t('login.verificationCode'),
  keyboardType: Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric',
  verify: checkCode,
  suffix: <SendCodeButton problem={checkEmail(account)} send={() => getEmailCode({ account, codeType })} />,
});
