import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { withRoleControl } from '@/components/role/withRoleControl';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface HeaderButtonProps {
  icon: CustomIconName;
  label: string;
  onPress: () => void;
  /** For a button that switches something on and off. */
  isOn?: boolean;
}

/** An icon in the coloured header of a page. Whoever may only read can press it all the same. */
export const HeaderButton = withRoleControl<HeaderButtonProps>(({ icon, label, onPress, isOn }) => (
  <PressArea
    role={isOn === undefined ? 'button' : 'switch'}
    aria-checked={isOn}
    aria-label={label}
    onPress={onPress}
    style={styles.button}
  >
    <CustomIcon name={icon} size={22} color={ink.paper} />
  </PressArea>
));

const styles = myStyleSheet.create({
  button: { minWidth: 44, height: '100%', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
