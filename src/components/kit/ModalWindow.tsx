import type { ReactNode } from 'react';
import { Modal, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Toast } from '@/core/toast/Toast';
import { useBackKey } from '@/platform/backKey';
import { NoticeProvider } from '@/platform/notices';

interface Props {
  visible: boolean;
  /** Called by the back key, Escape and a press beside the content; without it only the content's own controls close. */
  onClose?: () => void;
  /** Places the content, and colours what lies around it. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

// In a browser a click would reach the pressable in which the window was declared.
const keepsClicks = Platform.OS === 'web' && {
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};

/** A layer over the whole screen for sheets, dialogs and busy signs; messages appear above it. */
export function ModalWindow({ visible, onClose, style, children }: Props) {
  // In a browser the window must hold the key itself, or the page beneath would take it as well.
  useBackKey(() => onClose?.(), visible && Platform.OS === 'web');

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={Platform.OS === 'web' ? undefined : () => onClose?.()}
    >
      <NoticeProvider>
        <View style={[styles.screen, style]} onAccessibilityEscape={onClose} {...keepsClicks}>
          <View style={styles.outside} onStartShouldSetResponder={() => true} onResponderRelease={onClose} />
          {children}
        </View>
      </NoticeProvider>
      <Toast />
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  outside: { ...StyleSheet.absoluteFill },
});
