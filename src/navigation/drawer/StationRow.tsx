import { Image, Text, View } from 'react-native';
import type { OwnerStationCard } from '@/api/ownerStationApi';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';

interface StationRowProps {
  station: OwnerStationCard;
  isCurrent: boolean;
  onPress: () => void;
}

export function StationRow({ station, isCurrent, onPress }: StationRowProps) {
  const { stationName, address, imgUrl } = station;
  const picture = imgUrl?.trim();

  return (
    <PressArea role="radio" shade="row" aria-checked={isCurrent} onPress={onPress} style={styles.row}>
      {picture ? (
        <Image source={{ uri: picture }} style={styles.picture} aria-hidden />
      ) : (
        <View style={[styles.picture, styles.noPicture]}>
          <CustomIcon name="icon_app_plants-tab_16" size={20} color={appTheme.buttonColor} />
        </View>
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, isCurrent && styles.currentName]}>
          {stationName || '--'}
        </Text>
        <Text numberOfLines={1} style={styles.address}>
          {address || '--'}
        </Text>
      </View>
      {isCurrent && <OdmIcon name="icon_app_success_48" size={20} />}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginHorizontal: 16,
    borderBottomWidth: myStyleSheet.hairlineWidth,
    borderBottomColor: appTheme.lineColor,
  },
  picture: { width: 36, height: 36, borderRadius: 4 },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: appTheme.gapColor },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, color: appTheme.fontColor1 },
  currentName: { fontWeight: 'bold' },
  address: { fontSize: 12, lineHeight: 16, color: appTheme['--color'] },
});
