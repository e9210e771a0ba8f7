import type { ReactNode } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Toast } from '@/core/toast/Toast';
import { ModalLayer } from '@/platform/ModalLayer';
import { NoticeProvider } from '@/platform/notices';

interface Props {
  visible: boolean;
  /** Called by the back key, Escape and a press beside the content; without it only the content's own controls close. */
  onClose?: () => void;
  /** Places the content, and colours what lies around it. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

// What is pressed here would otherwise reach the pressable in which the window was declared.
const keepsPresses =
  Platform.OS === 'web'
    ? { onClick: (event: { stopPropagation(): void }) => event.stopPropagation() }
    : { onStartShouldSetResponder: () => true };

/** A layer over the whole screen for sheets, dialogs and busy signs; messages appear above it. */
export function ModalWindow({ visible, onClose, style, children }: Props) {
  return (
    <ModalLayer visible={visible} onBack={() => onClose?.()}>
      <NoticeProvider>
        <View style={[styles.screen, style]} onAccessibilityEscape={onClose} {...keepsPresses}>
          <View
            testID="outside"
            style={styles.outside}
            onStartShouldSetResponder={() => true}
            onResponderRelease={onClose}
          />
          {children}
        </View>
      </NoticeProvider>
      <Toast />
    </ModalLayer>
  );
}

const styles = myStyleSheet.create({
  screen: { flex: 1 },
  outside: { ...myStyleSheet.absoluteFillObject },
});
