import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';

type Size = Pick<ViewStyle, 'width' | 'height'>;

/** Width and height of a style or of a list of styles; of several that set a size the last one counts. */
export function getSizeFromStyle(style: StyleProp<ViewStyle | ImageStyle>): Size {
  const entries = ([style] as unknown[]).flat(Number.POSITIVE_INFINITY) as (Size | null | false | undefined)[];
  const last = (side: keyof Size) => entries.findLast((entry) => entry && entry[side] !== undefined);
  return { width: (last('width') as Size)?.width, height: (last('height') as Size)?.height };
}
