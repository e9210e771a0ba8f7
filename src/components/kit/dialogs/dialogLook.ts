import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** Colours and default texts of dialogs, for interfaces with a look of their own. */
export interface DialogLook {
  boxColor: string;
  titleColor: string;
  contentColor: string;
  lineColor: string;
  cancelColor: string;
  /** Of a confirm text that destroys something. */
  sensitiveColor: string;
  cancelText: TextKey;
  confirmText: TextKey;
  closeText: TextKey;
}

/** The look of this edition. */
export const dialogLook: DialogLook = {
  boxColor: appTheme['color-fff'],
  titleColor: appTheme['color-323232'],
  contentColor: appTheme.fontPrimary,
  lineColor: appTheme['--border-color'],
  cancelColor: ink.weak,
  sensitiveColor: ink.error,
  cancelText: 'base.cancelTxt',
  confirmText: 'base.okTxt',
  closeText: 'message.close',
};
