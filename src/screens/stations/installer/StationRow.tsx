import { memo } from 'react';
import { View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { StationCard } from '@/components/stations/StationCard';
import { stationLabel } from '@/components/stations/stationLabel';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import type { StationListItem } from './useStationList';

interface StationRowProps {
  station: StationListItem;
  onPress: (station: StationListItem) => void;
  onFollow: (station: StationListItem) => void;
}

/** A station in the installer's list, with the star of those that he follows. */
export const StationRow = memo(function StationRow({ station, onPress, onFollow }: StationRowProps) {
  const { t } = useI18nFormat();
  const { isFollowed = false } = station;

  return (
    <Card containerStyle={styles.card} contentStyle={styles.content}>
      <PressArea
        aria-label={stationLabel(station)}
        shade="area"
        onPress={() => onPress(station)}
        style={styles.station}
      >
        <StationCard infoProps={station} star={<View style={styles.starRoom} />} />
      </PressArea>
      {/* Not within the press area: screen readers take that as one piece. */}
      <PressArea
        role="switch"
        aria-checked={isFollowed}
        aria-label={`${t('plant.follow')}: ${station.stationName}`}
        shade="icon"
        onPress={() => onFollow(station)}
        style={styles.star}
      >
        <CustomIcon name={isFollowed ? 'followed_18' : 'follow_18'} size={18} color={ink.star} />
      </PressArea>
    </Card>
  );
});

const styles = myStyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 16 },
  content: { padding: 0, overflow: 'hidden' },
  station: { padding: 16 },
  starRoom: { width: 18 },
  star: {
    position: 'absolute',
    top: 5,
    right: 3,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
