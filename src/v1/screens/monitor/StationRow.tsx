import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { StationCard } from '@/components/stations/StationCard';
import { stationLabel } from '@/components/stations/stationLabel';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';
import { useSessionV1 } from '@/v1/core/session';
import { CardFoot } from '@/v1/kit/CardFoot';
import { stationActions } from '@/v1/stations/stationRights';
import { actOnStation } from './actOnStation';
import { stationFigures } from './stationFigures';

interface StationRowProps {
  station: StationRecordV1;
  open: () => void;
  /** The station was deleted or left. */
  onGone: () => void;
}

const signs = {
  edit: { icon: 'bianji', label: 'edit' },
  delete: { icon: 'icon_app_delete_24', label: 'delete' },
  unbind: { icon: 'jiebang', label: 'unbindPlant' },
} as const;

/** A station in the list, with what the user may do with it. */
export function StationRow({ station, open, onGone }: StationRowProps) {
  const { t } = useI18nFormat();
  const { user, isFull } = useSessionV1();
  const figures = stationFigures(station);
  const actions = isFull ? stationActions(user, station) : [];
  return (
    <Card contentStyle={styles.card}>
      <PressArea aria-label={stationLabel(figures)} shade="area" onPress={open} style={styles.station}>
        <StationCard infoProps={figures} />
      </PressArea>
      {actions.length > 0 && (
        <CardFoot>
          {actions.map((action) => (
            <CustomIcon
              key={action}
              name={signs[action].icon}
              color={themeV1.buttonColor}
              aria-label={`${t(signs[action].label)}: ${figures.stationName}`}
              onPress={async () => (await actOnStation(action, station, user)) && onGone()}
            />
          ))}
        </CardFoot>
      )}
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  station: { padding: themeV1.contentPadding },
});
