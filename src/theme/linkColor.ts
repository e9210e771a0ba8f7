import appTheme from './appTheme';
import { groundForWhiteText } from './pictures/shades';

/** The edition's colour for words, deepened where small text in it could not be read on white. Surfaces and icons take `buttonColor`. */
export const linkColor = groundForWhiteText(appTheme.buttonColor);
