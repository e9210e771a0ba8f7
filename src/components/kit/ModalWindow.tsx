import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Toast } from '@/core/toast/Toast';
import { ModalLayer } from '@/platform/ModalLayer';
import { NoticeProvider } from '@/platform/notices';

interface Props {
  visible: boolean;
  /** Called by the back key, Escape and a press beside the content; without it only the content's own controls close. */
  onClose?: () => void;
  /** Called by the back key and Escape where a press beside the content does nothing. */
  onBack?: () => void;
  /** Places the content, and colours what lies around it. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A layer over the whole screen for sheets, dialogs and busy signs; messages appear above it. */
export function ModalWindow({ visible, onClose, onBack = onClose, style, children }: Props) {
  return (
    <ModalLayer visible={visible} onBack={() => onBack?.()}>
      <View style={[styles.screen, style]} onAccessibilityEscape={onBack}>
        <View
          testID="outside"
          style={styles.outside}
          onStartShouldSetResponder={() => true}
          onResponderRelease={visible ? onClose : undefined}
        />
        <Content isOpen={visible}>{children}</Content>
      </View>
      {visible && <NoticeProvider />}
      {visible && <Toast />}
    </ModalLayer>
  );
}

/** Stays as it was while the window goes: its owner may have cleared what it shows. */
const Content = memo(
  ({ children }: { isOpen: boolean; children: ReactNode }) => children,
  (_, { isOpen }) => !isOpen,
);

const styles = myStyleSheet.create({
  screen: { flex: 1 },
  outside: { ...myStyleSheet.absoluteFillObject },
});
