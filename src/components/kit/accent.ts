import { createContext, useContext } from 'react';
import appTheme from '@/theme/appTheme';
import { groundForWhiteText } from '@/theme/pictures/shades';

/** The colour of what is chosen or can be pressed, and the same for words. */
export interface AccentColors {
  buttonColor: string;
  linkColor: string;
}

export const accentOf = (buttonColor: string): AccentColors => ({
  buttonColor,
  linkColor: groundForWhiteText(buttonColor),
});

/** The edition's, unless the pages of another interface set theirs. */
export const Accent = createContext(accentOf(appTheme.buttonColor));

export const useAccent = (): AccentColors => useContext(Accent);
