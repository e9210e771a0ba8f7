import type { Ref } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';

export interface PressAreaProps extends Omit<PressableProps, 'style' | 'hitSlop' | 'disabled'> {
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed. */
  activeOpacity?: number;
  /** Takes presses that far outside its edges, for controls smaller than a finger. */
  hitSlop?: number;
  ref?: Ref<View>;
}

const keepPress = () => {};

/** What every pressable part is made of. Inside another pressable it keeps its presses to itself, also when disabled. */
export function PressArea({
  disabled = false,
  style,
  activeOpacity = 0.85,
  hitSlop = 0,
  onPress,
  children,
  ...others
}: PressAreaProps) {
  return (
    <Pressable
      role="button"
      tabIndex={disabled ? -1 : 0}
      {...others}
      // The toolkit's own `disabled` would hand the press on to whatever lies around.
      {...(Platform.OS === 'web' ? { accessibilityDisabled: disabled } : { 'aria-disabled': disabled })}
      android_disableSound={disabled}
      onPress={disabled ? keepPress : onPress}
      hitSlop={hitSlop}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: activeOpacity }, disabled && styles.disabled]}
    >
      {(state) => (
        <>
          {Platform.OS === 'web' && hitSlop > 0 && <View style={{ position: 'absolute', inset: -hitSlop }} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

const styles = myStyleSheet.create({ disabled: { cursor: 'auto' } });
