import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Empty } from '@/components/kit/Empty';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { FirmwarePrompt } from '../shared/FirmwarePrompt';
import { MessageBell } from '../shared/MessageBell';
import { StationBody } from '../shared/StationBody';
import { ownerSource } from '../shared/stationSource';
import { useExitOnSecondBack } from '../shared/useExitOnSecondBack';
import { useStationChart } from '../shared/useStationChart';
import { useStationFigures } from '../shared/useStationFigures';
import { StationShareCard } from './StationShareCard';
import { StationTitle } from './StationTitle';
import { useMyStations } from './useMyStations';
import { useStationShares } from './useStationShares';

/** The owner's home: all about the one station in view. */
export default function OwnerOverview() {
  const { t } = useI18nFormat();
  const stationId = useStore(({ user }) => user.ownerSelectStation.id);
  const stations = useMyStations();
  const figures = useStationFigures(stationId, ownerSource);
  const { isShared, shares } = useStationShares(stationId);
  const chart = useStationChart({
    stationId,
    stationDate: figures.info?.stationDate,
    getHistory: ownerSource.getHistory,
  });
  const isOwn = isShared === false;

  const { reset } = chart;
  useFocusEffect(useCallback(() => reset, [reset]));
  useExitOnSecondBack();

  return (
    <>
      <StationTitle stations={stations.value} />
      <MessageBell />
      {stationId || stations.state === 'loading' ? (
        <StationBody
          key={stationId}
          stationId={stationId}
          figures={figures}
          chart={chart}
          hasWorkMode={isOwn}
          awaitsRights={isShared === undefined}
          onRefresh={shares.reload}
        >
          {stationId && isShared !== undefined && (
            <StationShareCard stationId={stationId} isShare={isShared} shares={shares} />
          )}
        </StationBody>
      ) : (
        <StateView
          of={stations}
          empty={
            <Empty
              isCard
              text={t('overView.noSiteTip')}
              buttonText={t('overView.addSite')}
              onPress={() => navigate('/station/create')}
            />
          }
        >
          {() => null}
        </StateView>
      )}
      {stationId && isOwn && <FirmwarePrompt stationId={stationId} routeName="owner/overview" />}
    </>
  );
}
