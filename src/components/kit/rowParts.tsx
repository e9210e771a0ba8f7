import { Text } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';

/** The lines above and below a row. */
export const rowLines = (top: boolean, bottom: boolean) => ({
  borderColor: '#EFEFEF',
  borderTopWidth: top ? 1 : 0,
  borderBottomWidth: bottom ? 1 : 0,
});

export const RequiredMark = () => <Text style={styles.required}>*</Text>;

export const NextArrow = () => <CustomIcon name="app-arrow-next" size={16} style={styles.arrow} />;

const styles = myStyleSheet.create({
  required: { marginRight: 2, fontSize: 16, lineHeight: 18, color: '#DA4E51' },
  arrow: { marginLeft: 4 },
});
