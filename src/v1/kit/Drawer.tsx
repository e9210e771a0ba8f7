import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SlideIn } from '@/components/kit/dialogs/SlideIn';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

interface DrawerProps {
  isShow: boolean;
  /** The page closes it. */
  onBackdropPress: () => void;
  width?: number;
  children: ReactNode;
}

/** A panel that slides in over the page from the right. */
export function Drawer({ isShow, onBackdropPress, width = 200, children }: DrawerProps) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalWindow visible={isShow} onClose={onBackdropPress}>
      <SlideIn isAside style={[styles.panel, { width, paddingTop: top }]}>
        {children}
      </SlideIn>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    maxWidth: '90%',
    overflow: 'hidden',
    backgroundColor: themeV1.whiteColor,
  },
});
