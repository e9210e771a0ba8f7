import { isVerifyCode } from '@/core/format/inputValidators';
import { i18nFormat } from '@/core/i18n/i18nCore';

/** What is wrong with a code as typed. */
export function checkCode(code = ''): string {
  if (!code) return i18nFormat('login.mailCodeErrTip1');
  return isVerifyCode(code) ? '' : i18nFormat('login.mailCodeErrTip');
}
