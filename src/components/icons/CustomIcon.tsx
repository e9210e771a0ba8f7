import createIconSet from '@expo/vector-icons/createIconSet';

import { FontIcon, type IconProps } from './FontIcon';
import { type IconGlyphName, iconFontProject } from './iconFontProject';
import { iconFontFile } from './loadFonts';

export type CustomIconName = IconGlyphName;

const characters = Object.fromEntries(
  iconFontProject.glyphs.map(({ font_class, unicode }) => [
    font_class,
    String.fromCharCode(Number.parseInt(unicode, 16)),
  ]),
) as Record<CustomIconName, string>;

const font = createIconSet(characters, iconFontProject.font_family, iconFontFile);

/** An icon of the app by name. */
export function CustomIcon(props: IconProps<CustomIconName>) {
  return <FontIcon font={font} {...props} />;
}
