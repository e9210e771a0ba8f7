import createIconSet from '@expo/vector-icons/createIconSet';

import { appFontGlyphMap } from './appFontGlyphMap';
import { FontIcon, type IconProps } from './FontIcon';
import { iconFontProject } from './iconFontProject';
import { iconFontFile } from './loadFonts';

const font = createIconSet(appFontGlyphMap, iconFontProject.font_family, iconFontFile);

/** An icon of the app by one of the names of `appFontGlyphMap`. */
export function Icon(props: IconProps<keyof typeof appFontGlyphMap>) {
  return <FontIcon font={font} {...props} />;
}
