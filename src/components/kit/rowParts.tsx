import { Text } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { useAccent } from './accent';

/** The lines above and below a row. */
export const rowLines = (top: boolean, bottom: boolean) => ({
  borderColor: ink.line,
  borderTopWidth: top ? 1 : 0,
  borderBottomWidth: bottom ? 1 : 0,
});

export const RequiredMark = () => <Text style={styles.required}>*</Text>;

export const NextArrow = () => <CustomIcon name="app-arrow-next" size={16} style={styles.arrow} />;

/** Marks the chosen one of several rows, at its right end. */
export function ChosenMark({ color }: { color?: string }) {
  const { buttonColor } = useAccent();
  return <CustomIcon name="icon_app_check_16" size={16} color={color ?? buttonColor} style={styles.chosen} />;
}

const styles = myStyleSheet.create({
  required: { marginRight: 2, fontSize: 16, lineHeight: 18, color: ink.error },
  arrow: { marginLeft: 4 },
  // Apart, so that centred texts stay in the middle.
  chosen: { position: 'absolute', right: 16 },
});
