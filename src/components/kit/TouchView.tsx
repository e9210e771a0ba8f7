import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PressArea, type PressAreaProps } from './PressArea';
import { usePressGuard } from './usePressGuard';

interface TouchViewProps extends Omit<PressAreaProps, 'children' | 'onPress' | 'style'> {
  children?: ReactNode;
  onPress?: () => void;
  /** Of the pressable itself. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Of the view inside it that holds the children. */
  style?: StyleProp<ViewStyle>;
  /** Ignores a second press within a second. */
  preQuickClick?: boolean;
}

export function TouchView({ children, onPress, contentStyle, style, preQuickClick = true, ...others }: TouchViewProps) {
  const guard = usePressGuard(preQuickClick);
  return (
    <PressArea {...others} onPress={() => guard(() => onPress?.())} style={contentStyle}>
      <View style={style}>{children}</View>
    </PressArea>
  );
}
