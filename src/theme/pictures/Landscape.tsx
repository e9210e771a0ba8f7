import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';

import { Gradient } from '@/platform/Gradient';
import { groundForWhiteText, mix } from './shades';

/** Height at which the picture is drawn in its own size; it stands on the lower edge of a higher area. */
export const LANDSCAPE_HEIGHT = 270;

interface Props {
  color: string;
  /** Colour of the ground that the houses stand on. */
  hill: string;
  style: StyleProp<ViewStyle>;
}

/** Morning over solar roofs, in tones of one colour that carry white text. The houses keep their size on wide screens. */
export function Landscape({ color, hill, style }: Props) {
  const sky = groundForWhiteText(color);
  return (
    <View style={style}>
      <Gradient colors={[mix(sky, '#000000', 0.12), sky, mix(sky, color, 0.8)]} style={StyleSheet.absoluteFill} />
      <Svg viewBox={`0 0 390 ${LANDSCAPE_HEIGHT}`} preserveAspectRatio="xMidYMax meet" style={styles.houses}>
        <G fill="#ffffff">
          <Circle cx={306} cy={108} r={106} opacity={0.05} />
          <Circle cx={306} cy={108} r={72} opacity={0.07} />
          <Circle cx={306} cy={108} r={40} opacity={0.16} />
        </G>
        <House transform="translate(36 148)" />
        <House transform="translate(222 178) scale(0.78)" />
      </Svg>
      <Svg viewBox="0 0 390 40" preserveAspectRatio="none" style={styles.hill}>
        <Path d="M0 22Q98 -4 195 18T390 14V41H0Z" fill={hill} />
      </Svg>
    </View>
  );
}

function House({ transform }: { transform: string }) {
  return (
    <G fill="#ffffff" transform={transform}>
      <Path d="M18 56H158V130H18Z" opacity={0.1} />
      <Path d="M34 0H142L176 56H0Z" opacity={0.16} />
      <Path d="M44 8H66L62 28H33ZM70 8H86V28H66ZM90 8H106L110 28H90ZM110 8H132L143 28H114Z" opacity={0.3} />
      <Path d="M31 32H61L57 50H20ZM65 32H86V50H61ZM90 32H111L115 50H90ZM115 32H145L156 50H119Z" opacity={0.3} />
    </G>
  );
}

const styles = StyleSheet.create({
  houses: { position: 'absolute', bottom: 0, width: '100%', height: LANDSCAPE_HEIGHT },
  hill: { position: 'absolute', bottom: -1, width: '100%', height: 40 }, // one over the edge: no seam on fractional pixels
});
