import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

interface AddButtonProps {
  label: string;
  onPress: () => void;
}

/** Floats over the lower end of a `ListV1`. */
export const AddButton = ({ label, onPress }: AddButtonProps) => (
  <PressArea aria-label={label} onPress={onPress} style={[styles.button, { bottom: useSafeBottomHeight() }]}>
    <CustomIcon name="icon_app_add_24" size={26} color={themeV1.whiteColor} />
  </PressArea>
);

const styles = myStyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: themeV1.buttonColor,
    boxShadow: '0 2px 8px rgb(0 0 0 / 20%)',
  },
});
