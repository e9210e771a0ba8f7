import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { ModalWindow } from '../ModalWindow';
import { useIsLargeText } from '../useIsLargeText';
import type { DialogLook } from './dialogLook';

interface DialogBoxProps {
  visible: boolean;
  title: string;
  /** What stands between the title and the buttons; it scrolls when the screen is too low for it. */
  children?: ReactNode;
  buttons: ReactNode;
  /** Called by the back key, Escape and a press beside the box; without it only the dialog's buttons close it. */
  onClose?: () => void;
  /** Called by the back key and Escape where a press beside the box does nothing. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  look: DialogLook;
}

/** A titled box in the middle of the dimmed screen, with a row of buttons at its foot. */
export function DialogBox({ visible, title, children, buttons, onClose, onBack, style, look }: DialogBoxProps) {
  const isLargeText = useIsLargeText();
  return (
    <ModalWindow visible={visible} onClose={onClose} onBack={onBack} style={styles.screen}>
      <View
        role="alertdialog"
        aria-label={title}
        style={[styles.box, isLargeText && styles.wide, { backgroundColor: look.boxColor }, style]}
      >
        <Text style={[styles.title, { color: look.titleColor }]}>{title}</Text>
        <ScrollView style={styles.body} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
        <View style={[styles.buttons, { borderColor: look.lineColor }]}>{buttons}</View>
      </View>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: ink.shade },
  box: { width: '75%', maxWidth: 400, maxHeight: '80%', borderRadius: 8, overflow: 'hidden' },
  wide: { width: '92%' },
  title: { marginTop: 20, marginHorizontal: 16, fontSize: 17, lineHeight: 24, fontWeight: 'bold', textAlign: 'center' },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { minHeight: 20, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 20 },
  buttons: { borderTopWidth: 1 },
});
