import type { Ref } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { notePress } from '@/core/session/presses';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { isSecondTap } from '@/platform/doubleTap';
import { useIsLeaving } from '@/platform/FadingLayer';
import { ink } from '@/theme/ink';

export interface PressAreaProps extends Omit<PressableProps, 'style' | 'hitSlop' | 'disabled'> {
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed. */
  activeOpacity?: number;
  /** Takes presses that far outside its edges, for controls smaller than a finger. */
  hitSlop?: number;
  /** What a press shades: a row within a card, the whole area, a circle around an icon, or a pill in a coloured header. */
  shade?: 'row' | 'area' | 'icon' | 'header';
  ref?: Ref<View>;
}

/** The browser's toolkit tells it as well. */
interface PressState {
  pressed: boolean;
  hovered?: boolean;
}

export type KeyPress = { key: string; repeat: boolean; target: unknown; currentTarget: { click: () => void } } & Pick<
  GestureResponderEvent,
  'preventDefault' | 'stopPropagation'
>;

/**
 * The browser's toolkit lets the space bar press buttons only; everything else would scroll the page. Enter on a link it
 * leaves to the browser, which knows no address to open. A held Enter presses once: the dialog that it has opened has the
 * focus by then, and would be answered unread.
 */
export function pressByKey(event: KeyPress, role: PressableProps['role']): void {
  if (event.repeat && event.key === 'Enter') event.preventDefault();
  if (role === 'button') return;
  const isPress = event.key === ' ' || (event.key === 'Enter' && role === 'link');
  if (!isPress || event.target !== event.currentTarget) return;
  event.preventDefault();
  event.stopPropagation();
  if (!event.repeat) event.currentTarget.click();
}

/** What every pressable part is made of. Inside another pressable it keeps its presses to itself, also when disabled. */
export function PressArea({
  disabled = false,
  style,
  activeOpacity = 0.85,
  hitSlop = 0,
  shade,
  onPress,
  children,
  role = 'button',
  ...others
}: PressAreaProps) {
  // The second tap of a double tap, or a second Enter, finds the closed dialog still there.
  const isLeaving = useIsLeaving();
  return (
    <Pressable
      role={role}
      tabIndex={disabled ? -1 : 0}
      {...(Platform.OS === 'web' && { onKeyDown: (event: KeyPress) => pressByKey(event, role) })}
      {...others}
      // The toolkit's own `disabled` would hand the press on to whatever lies around.
      {...(Platform.OS === 'web' ? { accessibilityDisabled: disabled } : { 'aria-disabled': disabled })}
      android_disableSound={disabled}
      onPress={(event) => {
        if (disabled || isLeaving || isSecondTap(event)) return;
        notePress();
        onPress?.(event);
      }}
      hitSlop={hitSlop}
      style={({ pressed }) => [
        shade && rings[shade],
        style,
        pressed && !disabled && { opacity: activeOpacity },
        disabled && styles.disabled,
      ]}
    >
      {(state) => (
        <>
          {shade && !disabled && <Shade shade={shade} {...state} />}
          {Platform.OS === 'web' && hitSlop > 0 && <View style={{ position: 'absolute', inset: -hitSlop }} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

function Shade({ shade, pressed, hovered }: PressState & Required<Pick<PressAreaProps, 'shade'>>) {
  if (!pressed && !hovered) return null;
  return <View style={[styles.shade, styles[shade], !pressed && styles.faint]} />;
}

const circle = { top: '50%', left: '50%', width: 44, height: 44, marginTop: -22, marginLeft: -22 } as const;

/** Where the keyboard's ring would be cut off or not be seen. */
const rings: Partial<Record<NonNullable<PressAreaProps['shade']>, ViewStyle>> = {
  area: { outlineOffset: -3 },
  header: { outlineColor: ink.paper, outlineOffset: -6 },
};

const styles = myStyleSheet.create({
  disabled: { cursor: 'auto' },
  shade: { position: 'absolute', pointerEvents: 'none' },
  row: { top: 0, bottom: 0, left: -8, right: -8, borderRadius: 8, backgroundColor: '#1111110D' },
  area: { top: 0, bottom: 0, left: 0, right: 0, backgroundColor: '#1111110D' },
  icon: { ...circle, borderRadius: 22, backgroundColor: '#11111110' },
  header: {
    ...circle,
    left: 5,
    right: 5,
    width: 'auto',
    marginLeft: 0,
    borderRadius: 22,
    backgroundColor: `${ink.paper}29`,
  },
  faint: { opacity: 0.5 },
});
