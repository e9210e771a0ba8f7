import { View } from 'react-native';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';

/** A small icon on a pale disc, before the rows of a list. */
export const RowPicture = ({ icon, color }: { icon: CustomIconName; color: string }) => (
  <View style={[styles.disc, { backgroundColor: mix(color, ink.paper, 0.88) }]}>
    <CustomIcon name={icon} size={22} color={color} />
  </View>
);

const styles = myStyleSheet.create({
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
