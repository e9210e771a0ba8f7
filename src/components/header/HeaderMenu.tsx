import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { besidePage } from '@/platform/besidePage';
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
    <View role="menu" style={[styles.box, side === 'right' && styles.atRight]}>
      <ScrollView style={styles.entries}>{children}</ScrollView>
      {footer}
    </View>
  </ModalWindow>
);

const styles = myStyleSheet.create({
  screen: { paddingTop: 80, paddingBottom: 16, paddingHorizontal: besidePage, backgroundColor: ink.shade },
  box: {
    alignSelf: 'flex-start',
    flexShrink: 1,
    marginHorizontal: 16,
    minWidth: 190,
    maxWidth: '70%',
    borderRadius: 8,
    backgroundColor: ink.paper,
    overflow: 'hidden',
  },
  atRight: { alignSelf: 'flex-end' },
  /** Five entries and a half: the cut one tells that there are more. */
  entries: { flexGrow: 0, maxHeight: 253 },
});
