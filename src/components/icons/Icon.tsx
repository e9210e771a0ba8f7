import { appFontGlyphMap } from './appFontGlyphMap';
import { FontIcon, type IconProps } from './FontIcon';
import { iconFontFile, iconFontProject } from './iconFontProject';

const font = { family: iconFontProject.font_family, file: iconFontFile, codes: appFontGlyphMap };

/** An icon of the app by one of the names of `appFontGlyphMap`. */
export function Icon(props: IconProps<keyof typeof appFontGlyphMap>) {
  return <FontIcon font={font} {...props} />;
}
