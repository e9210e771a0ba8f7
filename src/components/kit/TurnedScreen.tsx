import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Immersive } from '@/platform/Immersive';
import { ink } from '@/theme/ink';
import { ModalWindow } from './ModalWindow';
import { PressArea } from './PressArea';

interface TurnedScreenProps {
  /** Stands beside the close button. */
  head?: ReactNode;
  onClose: () => void;
  /** Gets the room that is left below the head. */
  children: (room: { width: number; height: number }) => ReactNode;
}

const HEAD = 60;

/** Fills the screen along the long side of the phone; a window that is wider than high needs no turning. */
export function TurnedScreen({ head, onClose, children }: TurnedScreenProps) {
  const { t } = useI18nFormat();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const across = window.width - left - right;
  const down = window.height - top - bottom;
  const isTurned = down > across;
  const [width, height] = isTurned ? [down, across] : [across, down];

  return (
    <ModalWindow
      visible
      onClose={onClose}
      style={[styles.screen, { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }]}
    >
      <Immersive />
      <View style={[styles.frame, { width, height }, isTurned && { transform: [{ rotate: '90deg' }] }]}>
        <View style={[styles.head, { height: HEAD }]}>
          <View style={styles.headContent}>{head}</View>
          <PressArea aria-label={t('base.close')} onPress={onClose} style={styles.close}>
            <CustomIcon name="icon_app_close_16" size={20} color={ink.normal} />
          </PressArea>
        </View>
        {children({ width, height: height - HEAD })}
      </View>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: ink.paper },
  frame: { flexShrink: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  headContent: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  close: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});
