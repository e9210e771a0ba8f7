import { appFontGlyphMap } from './appFontGlyphMap';
import { FontIcon, type IconProps } from './FontIcon';
import { iconFont } from './iconFont';

type IconName = keyof typeof appFontGlyphMap;

const font = { ...iconFont, codeOf: (name: IconName) => appFontGlyphMap[name] };

/** An icon of the app by one of the names of `appFontGlyphMap`. */
export function Icon(props: IconProps<IconName>) {
  return <FontIcon font={font} {...props} />;
}
