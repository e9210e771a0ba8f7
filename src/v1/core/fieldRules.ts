import type { TextKey } from '@/i18n/dictionary';
import type { FieldRule } from './checkFormValue';
import { validatorsV1 } from './validatorsV1';

export const mustBe = (isRight: (text: string) => boolean, message: TextKey): FieldRule => ({
  validator: (_, text) => isRight(text),
  message,
});

/** Rules of the fields that several forms have. */
export const fieldRules = {
  email: [{ required: true, message: 'emailNotEmpty' }, mustBe(validatorsV1.email, 'emailFormatError')],
  code: [{ required: true, message: 'verifyCodeNtEmpty' }, mustBe(validatorsV1.code, 'verifyCodeFormat')],
  password: [{ required: true, message: 'passwordNotEmpty' }, mustBe(validatorsV1.password, 'passwordRuleNew')],
  repeated: (first: string | undefined): FieldRule[] => [
    { required: true, message: 'passwordSecondNotEmpty' },
    mustBe((text) => text === first, 'inconsistentPasswords'),
  ],
} satisfies Record<string, FieldRule[] | ((first?: string) => FieldRule[])>;
