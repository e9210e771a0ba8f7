import type { ReactNode } from 'react';
import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { ModalWindow } from './ModalWindow';

interface BottomPopProps {
  visible: boolean;
  /** Called by the back key and a press above the panel. Without it only the panel's own controls close it. */
  onClose?: () => void;
  children?: ReactNode;
}

/** A panel at the bottom of the screen. The owner hides it. */
export function BottomPop({ visible, onClose, children }: BottomPopProps) {
  return (
    <ModalWindow visible={visible} onClose={onClose} style={styles.screen}>
      <View style={styles.panel}>{children}</View>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  screen: { justifyContent: 'flex-end', backgroundColor: ink.shade },
  panel: { width: '100%', maxWidth: 640, alignSelf: 'center', backgroundColor: ink.paper },
});
