import type { ReactNode } from 'react';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { withRoleControl } from '@/components/role/withRoleControl';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';

interface HeaderButtonProps {
  icon?: CustomIconName;
  /** In place of the icon. */
  children?: ReactNode;
  label: string;
  onPress: () => void;
  /** For a button that switches something on and off. */
  isOn?: boolean;
  /** Legacy pages have a white header. */
  isOnWhite?: boolean;
}

/** An icon in the header of a page. Looks the same for users who may only read; a press then tells them so. */
export const HeaderButton = withRoleControl<HeaderButtonProps>(
  ({ icon, children, label, onPress, isOn, isOnWhite = false, readOnly }) => (
    <PressArea
      role={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
      aria-label={label}
      onPress={() => (readOnly ? showToast(i18nFormat('permission.disable')) : onPress())}
      shade={isOnWhite ? 'icon' : 'header'}
      style={styles.button}
    >
      {children ?? <CustomIcon name={icon ?? ''} size={22} color={ink.paper} />}
    </PressArea>
  ),
);

const styles = myStyleSheet.create({
  button: {
    minWidth: 44,
    height: '100%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
});
