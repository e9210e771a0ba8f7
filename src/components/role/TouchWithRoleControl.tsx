import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressArea, type PressAreaProps } from '@/components/kit/PressArea';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { showToast } from '@/core/toast/Toast';
import { withRoleControl } from './withRoleControl';

interface Props extends Pick<PressAreaProps, 'activeOpacity' | 'aria-label' | 'shade'> {
  children?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Looks the same for users who may only read; a press then tells them so. */
export const TouchWithRoleControl = withRoleControl<Props>(({ readOnly, onPress, ...props }) => (
  <PressArea {...props} onPress={() => (readOnly ? showToast(i18nFormat('permission.disable')) : onPress?.())} />
));
