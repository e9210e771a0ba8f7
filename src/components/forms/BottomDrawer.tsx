import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { ModalWindow } from '../kit/ModalWindow';
import { BottomSheet } from '../kit/pickers/BottomSheet';

interface BottomDrawerProps {
  visible: boolean;
  /** For charts that fill the screen, turned by 90 degrees on a phone: the drawer stands at what is their lower edge. */
  fullScreen?: boolean;
  /** Called by the back key, Escape and a press beside the drawer: the owner hides it. */
  onBackdropPress?: () => void;
  children: ReactNode;
}

/** The sheet of the kit, which can also stand under a chart that fills the turned screen. */
export function BottomDrawer({ fullScreen = false, ...drawer }: BottomDrawerProps) {
  const { width, height } = useWindowDimensions();
  // In a window that is wider than high the chart is not turned either.
  return fullScreen && height > width ? (
    <TurnedDrawer {...drawer} />
  ) : (
    <BottomSheet color={appTheme.whiteColor} {...drawer} />
  );
}

function TurnedDrawer({ visible, onBackdropPress, children }: BottomDrawerProps) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const turned = { width: height - 88, transform: [{ translateY: bottom / 2 }, { rotate: '90deg' }] };
  return (
    <ModalWindow visible={visible} onClose={onBackdropPress} style={styles.screen}>
      <View style={[styles.panel, { width: Math.min(width, height) * 0.75 }]}>
        <View style={turned}>{children}</View>
      </View>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  screen: { flexDirection: 'row', backgroundColor: ink.shade },
  panel: { alignItems: 'center', justifyContent: 'center', backgroundColor: appTheme.whiteColor, overflow: 'hidden' },
});
