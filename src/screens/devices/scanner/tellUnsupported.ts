import { i18nFormat } from '@/core/i18n/i18nCore';
import { showToast } from '@/core/toast/Toast';

/** Says that a device was recognised, but can't be reached directly. */
export const tellUnsupported = (): void =>
  showToast({ title: i18nFormat('iot.burn.NO_NEED_BURN_REASON.NOT_SUPPORT'), type: 'error', duration: 2000 });
