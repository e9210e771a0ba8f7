import { isEmail, isVerifyCode } from '@/core/format/inputValidators';
import type { TextKey } from '@/i18n/dictionary';
import type { FieldRule } from './checkFormValue';

export const mustBe = (isRight: (text: string) => boolean, message: TextKey): FieldRule => ({
  validator: (_, text) => isRight(text),
  message,
});

/** Upper case, lower case, and a digit or a sign. */
const password = /^(?=.*[a-z])(?=.*[A-Z])(?=.*[\d@#$%^&+=!])[a-zA-Z\d@#$%^&+=!]{6,18}$/;

/** Rules of the fields that several forms have. */
export const fieldRules = {
  email: [{ required: true, message: 'emailNotEmpty' }, mustBe(isEmail, 'emailFormatError')],
  code: [{ required: true, message: 'verifyCodeNtEmpty' }, mustBe(isVerifyCode, 'verifyCodeFormat')],
  password: [
    { required: true, message: 'passwordNotEmpty' },
    { pattern: password, message: 'passwordRuleNew' },
  ],
  repeated: (first: string | undefined): FieldRule[] => [
    { required: true, message: 'passwordSecondNotEmpty' },
    mustBe((text) => text === first, 'inconsistentPasswords'),
  ],
} satisfies Record<string, FieldRule[] | ((first?: string) => FieldRule[])>;
