import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { type WheelLook, wheelLook } from '@/components/kit/pickers/wheelLook';
import { accentV1 } from '../brand/accentV1';
import { themeV1 } from '../brand/themeV1';

/** Wheels of the legacy pages. */
export const wheelLookV1: WheelLook = {
  ...wheelLook,
  bandColor: getColorWithOpacity(themeV1.buttonColor, 0.1),
  textColor: themeV1.fontPrimary,
  selectedTextColor: themeV1.fontTheme,
  confirmColor: accentV1.linkColor,
};
