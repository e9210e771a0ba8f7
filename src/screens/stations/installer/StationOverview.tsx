import { HeaderButton } from '@/components/header/HeaderButton';
import { useTabHeader } from '@/components/header/useTabHeader';
import { Empty } from '@/components/kit/Empty';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { NoDataPicture } from '../pictures/EmptyPictures';
import { FirmwarePrompt } from '../shared/FirmwarePrompt';
import { StationBody } from '../shared/StationBody';
import { distributorSource } from '../shared/stationSource';
import { useStationChart } from '../shared/useStationChart';
import { useStationFigures } from '../shared/useStationFigures';
import { useFollowed } from './useFollowed';
import { useHasData } from './useHasData';
import { useStationName } from './useStationName';

const ROUTE = '/distributor/station/overview';

const toList = () => navigate('distributor/station', { needRefresh: 'true' });

/** All about one station, for an installer. */
export default function StationOverview() {
  const { t } = useI18nFormat();
  const params = usePageParams(ROUTE);
  const { id, isOverView } = params;
  const { userType, roleType } = useStore(({ app }) => app.appUserInfo);
  const title = useStationName(params);

  const { hasData, row } = useHasData(params, title);
  const stationId = hasData ? id : undefined;
  const figures = useStationFigures(stationId, distributorSource);
  const chart = useStationChart({
    stationId,
    stationDate: figures.info?.stationDate,
    getHistory: distributorSource.getHistory,
  });

  const latest = hasData ? figures.header : row;
  const { isFollowed, isBusy, toggle } = useFollowed(id, { ...latest, value: latest.value ?? row.value });
  const star = (
    <HeaderButton
      icon={isFollowed ? 'followed_18' : 'follow_18'}
      label={t('plant.follow')}
      isOn={isFollowed}
      onPress={() => void toggle()}
    />
  );
  useTabHeader({ title, onBack: isOverView ? toList : undefined, right: userType !== 'OWNER' && star });

  return (
    <>
      {hasData ? (
        <StationBody
          stationId={stationId}
          figures={figures}
          chart={chart}
          hasWorkMode={roleType !== 'DEMO'}
          hasStrategy
        />
      ) : (
        <Empty isCard>
          <NoDataPicture />
        </Empty>
      )}
      <LoadingOverlay visible={isBusy} />
      <FirmwarePrompt stationId={id} routeName={ROUTE} />
    </>
  );
}
