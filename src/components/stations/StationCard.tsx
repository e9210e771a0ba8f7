import { type ReactNode, useState } from 'react';
import { Image, Text, View } from 'react-native';
import type { StationCard as StationCardData } from '@/api/types';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { Figure } from './Figure';
import { StationStatePicture } from './StationStatePicture';
import { stationLabel } from './stationLabel';

interface StationCardProps {
  infoProps: StationCardData;
  /** Stands beside the name, such as the star of those who follow the station. */
  star?: ReactNode;
}

interface CardFigure {
  value: 'currentPower' | 'capacity' | 'todayGe';
  label: TextKey;
}

const figures: CardFigure[] = [
  { value: 'currentPower', label: 'device.currentP' },
  { value: 'capacity', label: 'overView.assemblyTotalCapacity' },
  { value: 'todayGe', label: 'device.todayGe' },
];

/** A station in a list. Chinese labels are short enough for the figures to stand side by side. */
export function StationCard({ infoProps, star }: StationCardProps) {
  const { t, i18n } = useI18nFormat();
  const isCompact = i18n.language === 'zh';
  const { stationName, address, imgUrl, status } = infoProps;

  const labelOf = ({ value, label }: CardFigure) => (
    <Text numberOfLines={2} style={styles.label}>{`${t(label)} (${infoProps[`${value}Unit`] ?? ''})`}</Text>
  );
  const place = (
    <View style={styles.place}>
      <CustomIcon name="icon_app_location_16" size={12} color={appTheme['--color-sm']} />
      <Text numberOfLines={2} style={styles.address}>
        {address}
      </Text>
    </View>
  );

  return (
    <View style={styles.card}>
      <View style={[styles.head, !isCompact && styles.line]}>
        <View>
          <StationPicture uri={imgUrl} />
          <View style={styles.status}>
            <StationStatePicture status={status} />
          </View>
        </View>
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text numberOfLines={2} aria-label={stationLabel(infoProps)} style={styles.name}>
              {stationName}
            </Text>
            {star}
          </View>
          {isCompact
            ? place
            : figures.map((figure) => (
                <View key={figure.value} style={styles.row}>
                  {labelOf(figure)}
                  <Figure value={infoProps[figure.value]} style={styles.figure} />
                </View>
              ))}
        </View>
      </View>
      {isCompact ? (
        <View style={styles.columns}>
          {figures.map((figure) => (
            <View key={figure.value} style={styles.column}>
              <Figure value={infoProps[figure.value]} style={styles.figure} />
              {labelOf(figure)}
            </View>
          ))}
        </View>
      ) : (
        place
      )}
    </View>
  );
}

function StationPicture({ uri }: { uri?: string }) {
  const [failed, setFailed] = useState<string>();
  const { buttonColor } = useAccent();
  if (uri && uri !== failed) {
    return <Image source={{ uri }} onError={() => setFailed(uri)} style={styles.picture} aria-hidden />;
  }
  return (
    <View style={[styles.picture, styles.noPicture]}>
      <CustomIcon name="icon_app_power-station_40" size={36} color={buttonColor} />
    </View>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 8 },
  head: { flexDirection: 'row', gap: 16 },
  line: { paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: ink.line },
  picture: { width: 60, height: 60, borderRadius: 4 },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: appTheme.gapColor },
  status: { position: 'absolute', top: -4, left: -4, borderRadius: 9, backgroundColor: ink.paper },
  // In a browser a long word would run under its neighbour.
  texts: { flex: 1, minWidth: 0, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1, minWidth: 0, fontSize: 10, lineHeight: 18, color: ink.normal },
  figure: { fontSize: 14, lineHeight: 20 },
  columns: { flexDirection: 'row', gap: 8 },
  column: { flex: 1 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  address: { flex: 1, minWidth: 0, fontSize: 12, lineHeight: 18, color: ink.normal },
});
