import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { getColorWithOpacity } from '../getColorWithOpacity';

/** Colours and default texts of wheels and the sheets around them, for interfaces with a look of their own. */
export interface WheelLook {
  sheetColor: string;
  /** From the upper to the lower edge of the wheels. */
  wheelColors: readonly [string, string, string];
  /** Lies over the row in the middle. */
  bandColor: string;
  lineColor: string;
  textColor: string;
  selectedTextColor: string;
  cancelColor: string;
  confirmColor: string;
  cancelText: TextKey;
  confirmText: TextKey;
}

const { whiteColor, gapColor, buttonColor } = appTheme;

/** The look of this edition. */
export const wheelLook: WheelLook = {
  sheetColor: whiteColor,
  wheelColors: [whiteColor, gapColor, whiteColor],
  bandColor: getColorWithOpacity(buttonColor, 0.1),
  lineColor: appTheme.listLineColor,
  textColor: '#999999',
  selectedTextColor: ink.violet,
  cancelColor: appTheme.fontSecondary,
  confirmColor: buttonColor,
  cancelText: 'cancel',
  confirmText: 'sure',
};
