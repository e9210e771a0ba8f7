import { isEmail } from '@/core/format/inputValidators';
import type { TextKey } from '@/i18n/dictionary';

/** What is wrong with an address as typed. */
export function checkEmail(text = ''): TextKey | undefined {
  if (!text) return 'base.emailEmpty';
  return isEmail(text) ? undefined : 'login.emailNotValid';
}
