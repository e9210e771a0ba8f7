/*
 * Paints text with a vertical gradient by laying SVG text over a transparent Text of the same
 * content. The Text does the wrapping and reports its lines through onTextLayout; these go into
 * state, and the next render draws each line at its measured place.
 */
import { useId, useState } from 'react';
import { StyleSheet, Text, type TextLayoutLine, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { type GradientTextProps, gradientColors } from './GradientText.types';

/** A text filled with a gradient: an invisible text takes the room and is read out, its lines are drawn over it. */
export function GradientText({ colors = gradientColors, style, ...props }: GradientTextProps) {
  // Empty until the first layout, so nothing visible is drawn before then.
  const [lines, setLines] = useState<TextLayoutLine[]>([]);
  const id = useId();
  // The style may be nested or an array, so it is flattened to read the font values the SVG needs;
  // 14 stands in for a missing size.
  const { fontSize = 14, fontFamily, fontWeight } = StyleSheet.flatten(style) ?? {};
  // Drawings don't follow the phone's text size by themselves.
  const { fontScale } = useWindowDimensions();
  // With a font size of 16 and a fontScale of 1.5 the lines are drawn at 24, or at 16 when scaling
  // is switched off.
  const scale = props.allowFontScaling === false ? 1 : fontScale;
  // Its bottom edge ends the gradient: a last line at y 20 with height 20 gives 40. With
  // userSpaceOnUse one gradient runs through all lines instead of starting again in each.
  const end = lines.at(-1);

  // SVG places text by its baseline, hence y plus ascender. The line's y is the key, as it differs
  // from line to line.
  return (
    <View>
      <Text {...props} style={[style, styles.clear]} onTextLayout={({ nativeEvent }) => setLines(nativeEvent.lines)} />
      <Svg style={styles.drawing} aria-hidden>
        <Defs>
          <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={0} y2={end ? end.y + end.height : 0}>
            <Stop offset={0} stopColor={colors[0]} />
            <Stop offset={1} stopColor={colors[1]} />
          </LinearGradient>
        </Defs>
        {lines.map(({ text, x, y, ascender }) => (
          <SvgText
            key={y}
            x={x}
            y={y + ascender}
            fill={`url(#${id})`}
            fontSize={fontSize * scale}
            fontFamily={fontFamily}
            fontWeight={fontWeight}
          >
            {text}
          </SvgText>
        ))}
      </Svg>
    </View>
  );
}

/**
 * clear follows the caller's style, so its transparent colour wins. The drawing covers the same
 * box, which lets it reuse the measured coordinates, and lets touches through to the Text.
 */
const styles = myStyleSheet.create({
  clear: { color: 'transparent', includeFontPadding: false },
  drawing: { ...myStyleSheet.absoluteFillObject, pointerEvents: 'none' },
});
