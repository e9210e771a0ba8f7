import type createIconSet from '@expo/vector-icons/createIconSet';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import appTheme from '@/theme/appTheme';

const TOUCH_SIZE = 44;

export type IconProps<Name extends string> = {
  /** Draws nothing when empty or unknown. */
  name: Name | '';
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle & TextStyle>;
} & (
  | { onPress: () => void; 'aria-label': string }
  // Without a label the icon is an ornament, which screen readers skip.
  | { onPress?: undefined; 'aria-label'?: string }
);

type Props<Name extends string> = IconProps<Name> & { font: ReturnType<typeof createIconSet<Name, string>> };

/** Draws one glyph of an icon font; with `onPress` it is a button that a finger hits without taking more room. */
export function FontIcon<Name extends string>(props: Props<Name>) {
  const { font: Glyph, name, size = 24, color = appTheme.iconColor, style, onPress, 'aria-label': label } = props;
  if (!name || !(name in Glyph.glyphMap)) return null;
  const glyph = { name, size, color };
  const square = { lineHeight: size, includeFontPadding: false }; // fonts ask for more height than width

  if (onPress) {
    const reach = Math.max(0, (TOUCH_SIZE - size) / 2);
    return (
      <View style={style}>
        <Pressable role="button" aria-label={label} onPress={onPress} style={{ padding: reach, margin: -reach }}>
          <Glyph {...glyph} style={square} aria-hidden />
        </Pressable>
      </View>
    );
  }
  if (label) return <Glyph {...glyph} style={[square, style]} role="img" aria-label={label} />;
  return <Glyph {...glyph} style={[square, style]} aria-hidden accessible={false} />;
}
