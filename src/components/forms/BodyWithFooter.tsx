import type { ReactNode, Ref } from 'react';
import { type ScrollView, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { KeyboardView } from '../kit/KeyboardView';

interface BodyWithFooterProps extends Omit<ViewProps, 'style'> {
  ref?: Ref<ScrollView>;
  footer?: ReactNode;
  /** Of the body. */
  style?: StyleProp<ViewStyle>;
}

/** A page whose footer stands at the lower edge of the screen, or after a body that is longer; the keyboard hides neither. */
export const BodyWithFooter = ({ ref, children, footer, style, ...box }: BodyWithFooterProps) => (
  <KeyboardView ref={ref} contentContainerStyle={styles.content}>
    <View {...box} style={styles.box}>
      <View style={[styles.body, style]}>{children}</View>
      {footer}
    </View>
  </KeyboardView>
);

const styles = myStyleSheet.create({
  content: { flexGrow: 1 },
  box: { flexGrow: 1 },
  body: { flexGrow: 1 },
});
