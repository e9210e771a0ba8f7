import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { withRoleControl } from './withRoleControl';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const ViewWithRoleControl = withRoleControl<Props>(({ children, style }) => (
  <View style={style}>{children}</View>
));
