/*
 * Draws the app's own icons by looking up a name's code point and leaving the rest to FontIcon.
 */
import glyphs from '@/assets/icons/glyphs.json';
import { FontIcon, type IconProps } from './FontIcon';
import { iconFont } from './iconFont';
import type { IconGlyphName } from './iconFontProject';

export type CustomIconName = IconGlyphName;

const font = {
  ...iconFont,
  // Codes are hexadecimal text, such as e73a. An unknown name gives NaN, for which FontIcon draws
  // nothing.
  codeOf: (name: CustomIconName) => Number.parseInt(glyphs.project[name]?.[0], 16),
};

/** An icon of the app by name. */
export function CustomIcon(props: IconProps<CustomIconName>) {
  return <FontIcon font={font} {...props} />;
}
