import appTheme from '@/theme/appTheme';
import { groundForWhiteText } from '@/theme/pictures/shades';

/** The brand's colour, deepened where small text in it could not be read on white. */
export const linkColor = groundForWhiteText(appTheme.buttonColor);
