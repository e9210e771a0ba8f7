import { View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import type { WebPictureProps } from './WebPicture.types';

/** A drawing from the web, centred and whole in its box. */
export const WebPicture = ({ uri, width, height, label, onProblem }: WebPictureProps) => (
  <View role="img" aria-label={label} accessible style={{ width, height }}>
    <SvgUri uri={uri} width={width} height={height} preserveAspectRatio="xMidYMid meet" onError={onProblem} />
  </View>
);
