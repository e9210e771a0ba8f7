import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { SlideIn } from '../dialogs/SlideIn';
import { ModalWindow } from '../ModalWindow';

interface BottomSheetProps {
  visible: boolean;
  /** Called by the back key, Escape and a press above the sheet; without it only the sheet's own controls close it. */
  onBackdropPress?: () => void;
  /** Called by the back key and Escape where a press above the sheet does nothing. */
  onBack?: () => void;
  color: string;
  children: ReactNode;
}

/** A sheet that slides up from the lower edge of the screen. The owner hides it. */
export function BottomSheet({ visible, onBackdropPress, onBack, color, children }: BottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalWindow visible={visible} onClose={onBackdropPress} onBack={onBack} style={styles.screen}>
      <SlideIn style={[styles.sheet, { backgroundColor: color, paddingBottom: bottom }]}>
        <View style={styles.content}>{children}</View>
      </SlideIn>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  screen: { justifyContent: 'flex-end', backgroundColor: ink.shade },
  sheet: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    maxHeight: '80%',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
  content: { flexShrink: 1 },
});
