/*
 * Draws a copy icon that writes the given text to the clipboard on a press. The success toast
 * waits for setText and appears only when its result is truthy.
 */
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { setText } from '@/platform/clipboard';

/** Puts a text on the clipboard. */
export function CopyButton({ text }: { text: string }) {
  const { t } = useI18nFormat();
  const copy = async () => {
    if (await setText(text)) showToast({ title: t('base.copySuccess'), type: 'success', duration: 2000 });
  };
  return <CustomIcon name="icon_app_copy_20" size={20} onPress={copy} aria-label={t('base.copy')} />;
}
