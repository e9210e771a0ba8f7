import Svg, { Path } from 'react-native-svg';

/** The sign of a charging battery, half again as high as wide. */
export const BoltPicture = ({ width, color }: { width: number; color: string }) => (
  <Svg width={width} height={width * 1.6} viewBox="0 0 10 16">
    <Path d="M6.2 0.5L0.8 9H4.4L3.6 15.5L9.2 6.6H5.5Z" fill={color} />
  </Svg>
);
