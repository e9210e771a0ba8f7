import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** The content of a Lottie JSON file. */
  source: object;
  loop?: boolean;
  /** 1 is the speed the file asks for. */
  speed?: number;
  autoPlay?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called when an animation that does not loop has played to its end. */
  onFinish?: () => void;
}
