import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface HeaderMenuProps {
  visible: boolean;
  onClose: () => void;
  /** The end of the header below which the menu opens. */
  side: 'left' | 'right';
  /** Stands below the entries, which scroll. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A short menu that opens under the header of a page. */
export const HeaderMenu = ({ visible, onClose, side, footer, children }: HeaderMenuProps) => (
  <ModalWindow visible={visible} onClose={onClose} style={styles.screen}>
    <View role="menu" style={[styles.box, { [side]: 16 }]}>
      <ScrollView style={styles.entries}>{children}</ScrollView>
      {footer}
    </View>
  </ModalWindow>
);

const styles = myStyleSheet.create({
  screen: { backgroundColor: ink.shade },
  box: {
    position: 'absolute',
    top: 80,
    minWidth: 190,
    maxWidth: '70%',
    borderRadius: 8,
    backgroundColor: ink.paper,
    overflow: 'hidden',
  },
  /** Five entries and a half: the cut one tells that there are more. */
  entries: { flexGrow: 0, maxHeight: 253 },
});
