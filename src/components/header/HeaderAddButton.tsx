import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface HeaderAddButtonProps {
  'aria-label': string;
  onPress: () => void;
}

/** The plus at the right end of a page's header. */
export const HeaderAddButton = (props: HeaderAddButtonProps) => (
  <PressArea {...props} style={styles.button}>
    <CustomIcon name="icon_app_add_24" size={22} color={ink.paper} />
  </PressArea>
);

const styles = myStyleSheet.create({
  button: { height: '100%', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
