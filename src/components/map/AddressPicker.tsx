import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { StationAddress } from '@/core/navigation/params/utility';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { MapView } from '@/platform/MapView';
import { hasMap } from '@/platform/mapStyle';
import { ink } from '@/theme/ink';
import { IconLocate, IconMapMarker } from '../icons/svgIcons';
import { Button } from '../kit/Button';
import { PressArea } from '../kit/PressArea';
import { useSafeBottomHeight } from '../kit/useSafeBottomHeight';
import { PlaceSearch } from './PlaceSearch';
import { TypedAddress } from './TypedAddress';
import { usePlacePicker } from './usePlacePicker';

interface AddressPickerProps {
  start?: StationAddress;
  onConfirm: (address: StationAddress) => void;
}

/** Where a station lies: chosen on a map, by name or by the phone's position. Without a map service the address is typed. */
export const AddressPicker = hasMap ? MapPicker : TypedAddress;

function MapPicker({ start, onConfirm }: AddressPickerProps) {
  const { t, i18n } = useI18nFormat();
  const bottomHeight = useSafeBottomHeight();
  const { place, isChosen, choose, tap, recentre } = usePlacePicker(start);
  const { text, center, zoom, countryShortCode } = place;

  return (
    <View style={styles.page}>
      <MapView
        language={i18n.language}
        problem={{ text: t('base.loadFailed'), retry: t('base.tryAgain') }}
        center={center}
        zoom={zoom}
        marker={isChosen ? <IconMapMarker /> : undefined}
        label={text ? <Text style={styles.label}>{text}</Text> : undefined}
        onPress={tap}
      />
      <View style={styles.search}>
        <PlaceSearch onChoose={choose} />
      </View>
      <View style={[styles.foot, { bottom: bottomHeight }]}>
        <PressArea
          aria-label={t(start?.longitude ? 'overView.siteAddress' : 'overView.useLocation')}
          onPress={recentre}
          shade="icon"
          style={styles.locate}
        >
          <IconLocate />
        </PressArea>
        <Button
          title={t('base.affirm')}
          disabled={!isChosen}
          onPress={() => onConfirm({ text, value: text, longitude: center[0], latitude: center[1], countryShortCode })}
        />
      </View>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  search: { position: 'absolute', top: 16, left: 16, right: 16 },
  label: {
    maxWidth: '70%',
    marginTop: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: ink.paper,
    fontSize: 14,
    lineHeight: 20,
    color: ink.strong,
  },
  foot: { position: 'absolute', left: 16, right: 16, gap: 16, pointerEvents: 'box-none' },
  locate: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: ink.paper,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
});
