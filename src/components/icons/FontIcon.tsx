import { type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';

import { useFont } from '@/platform/fonts';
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

export interface IconFont<Name extends string> {
  family: string;
  file: number;
  /** The code point of a drawing; none for an unknown name. */
  codeOf: (name: Name) => number | undefined;
}

/** Draws one glyph of an icon font; with `onPress` it is a button that a finger hits without taking more room. */
export function FontIcon<Name extends string>(props: IconProps<Name> & { font: IconFont<Name> }) {
  const { font, name, size = 24, color = appTheme.iconColor, style, onPress, 'aria-label': label } = props;
  const isReady = useFont(font.family, font.file);
  const code = name && font.codeOf(name);
  if (!code) return null;

  const glyph = isReady && String.fromCodePoint(code);
  const own = { ...plain, fontFamily: font.family };
  // Fonts ask for more height than width.
  const look: TextStyle = { fontSize: size, lineHeight: size, color };
  const text = { allowFontScaling: false, selectable: false };

  if (onPress) {
    const reach = Math.max(0, (TOUCH_SIZE - size) / 2);
    return (
      <PressArea aria-label={label} onPress={onPress} hitSlop={reach} shade="icon" style={style}>
        <Text {...text} style={[look, own]} aria-hidden>
          {glyph}
        </Text>
      </PressArea>
    );
  }
  const speech = label ? ({ role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true, accessible: false };
  return (
    <Text {...text} {...speech} style={[look, style, own]}>
      {glyph}
    </Text>
  );
}

const plain: TextStyle = { fontWeight: 'normal', fontStyle: 'normal', includeFontPadding: false };
