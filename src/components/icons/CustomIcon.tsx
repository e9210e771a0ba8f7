import { FontIcon, type IconFont, type IconProps } from './FontIcon';
import { type IconGlyphName, iconFontFile, iconFontProject } from './iconFontProject';

export type CustomIconName = IconGlyphName;

const font: IconFont<CustomIconName> = {
  family: iconFontProject.font_family,
  file: iconFontFile,
  codes: Object.fromEntries(
    iconFontProject.glyphs.map(({ font_class, unicode }) => [font_class, Number.parseInt(unicode, 16)]),
  ) as Record<CustomIconName, number>,
};

/** An icon of the app by name. */
export function CustomIcon(props: IconProps<CustomIconName>) {
  return <FontIcon font={font} {...props} />;
}
