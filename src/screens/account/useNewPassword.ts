import { useMemo } from 'react';
import type { FormErrors, FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { isValidPwd } from '@/core/format/inputValidators';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';

interface PasswordField {
  key: string;
  title: string;
}

/** Two fields of a form for a new password and its repetition. A change of the first decides about the second too. */
export function useNewPassword(value: FormRecord, first: PasswordField, second: PasswordField) {
  const { t } = useI18nFormat();
  const [password, repeated] = [value[first.key], value[second.key]];
  const check = (text: string) => (isValidPwd(text) ? '' : t('login.newPwdErrorReg'));
  const checkRepeated = (text: string) => (text === password ? check(text) : t('login.pwdDiff'));

  const problem = repeated && checkRepeated(repeated);
  const error: FormErrors = useMemo(() => ({ [second.key]: problem }), [second.key, problem]);

  const field = { type: 'password', isShown: true, isRequired: true, showRequired: false, requiredWidth: 0 } as const;
  const options: FormFieldOption[] = [
    { ...field, ...first, verify: check },
    { ...field, ...second, verify: checkRepeated },
  ];
  return { options, error };
}
