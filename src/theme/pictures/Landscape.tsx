import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';

import { Drawing } from '@/platform/Drawing';
import { Gradient } from '@/platform/Gradient';
import { groundForWhiteText, mix } from './shades';
import { circle } from './shapes';

/** Height at which the picture is drawn in its own size; it stands on the lower edge of a higher area. */
export const LANDSCAPE_HEIGHT = 270;

const white = '#ffffff';

const sun = [
  [106, 0.05],
  [72, 0.07],
  [40, 0.16],
].map(([radius, opacity]) => ({ d: circle(306, 108, radius), fill: white, opacity }));

const house = (transform: string) => [
  { d: 'M18 56H158V130H18Z', fill: white, opacity: 0.1, transform },
  { d: 'M34 0H142L176 56H0Z', fill: white, opacity: 0.16, transform },
  {
    d:
      'M44 8H66L62 28H33ZM70 8H86V28H66ZM90 8H106L110 28H90ZM110 8H132L143 28H114Z' +
      'M31 32H61L57 50H20ZM65 32H86V50H61ZM90 32H111L115 50H90ZM115 32H145L156 50H119Z',
    fill: white,
    opacity: 0.3,
    transform,
  },
];

const houses = [...sun, ...house('translate(36 148)'), ...house('translate(222 178) scale(0.78)')];
const ground = 'M0 22Q98 -4 195 18T390 14V41H0Z';

interface Props {
  color: string;
  /** Colour of the ground that the houses stand on. */
  hill: string;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Morning over solar roofs, in tones of one colour that carry white text. The houses keep their size on wide screens. */
export function Landscape({ color, hill, style, children }: Props) {
  const sky = groundForWhiteText(color);
  return (
    <Gradient colors={[mix(sky, '#000000', 0.12), sky, mix(sky, color, 0.8)]} style={style}>
      <Drawing width={390} height={LANDSCAPE_HEIGHT} paths={houses} fit="xMidYMax meet" style={styles.houses} />
      <Drawing width={390} height={40} paths={[{ d: ground, fill: hill }]} fit="none" style={styles.hill} />
      {children}
    </Gradient>
  );
}

const styles = myStyleSheet.create({
  houses: { position: 'absolute', bottom: 0, width: '100%', height: LANDSCAPE_HEIGHT },
  hill: { position: 'absolute', bottom: -1, width: '100%', height: 40 }, // one over the edge: no seam on fractional pixels
});
