import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import type { EditionTheme } from '@/theme/editionTheme';

type Colors = 'bgColor' | 'buttonColor' | 'errTipsColor' | 'fontPrimary' | 'fontTheme' | 'whiteColor';
type Sizes = 'contentPadding' | 'mFontSize';

/** Colours, sizes and texts of the parts that another interface may draw in a look of its own. */
export interface KitLook extends Pick<EditionTheme, Colors | Sizes> {
  cancelText: TextKey;
}

/** The look of this edition. */
export const kitLook: KitLook = { ...appTheme, cancelText: 'base.cancelTxt' };
