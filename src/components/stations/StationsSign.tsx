import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { StationStatePicture } from './StationStatePicture';

/** The stations in one state. */
export const StationsSign = ({ status, color }: { status: string; color: string }) => (
  <View>
    <CustomIcon name="icon_app_power-station_40" size={40} color={color} />
    <View style={styles.badge}>
      <StationStatePicture status={status} />
    </View>
  </View>
);

const styles = myStyleSheet.create({
  badge: { position: 'absolute', right: -6, bottom: -4, borderRadius: 9, backgroundColor: ink.paper },
});
