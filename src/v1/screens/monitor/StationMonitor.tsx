import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { getStationListV1, queryOwnerStationList } from '@/v1/api/station';
import { homeOf, useRoleType, useSessionV1 } from '@/v1/core/session';
import { AddButton } from '@/v1/kit/AddButton';
import { ListV1 } from '@/v1/kit/ListV1';
import { SystemAnnouncement } from '@/v1/kit/SystemAnnouncement';
import { startWizard } from '@/v1/wizard/run';
import { StationRow } from './StationRow';
import { useDisabledNotice } from './useDisabledNotice';
import { useGrowingList } from './useGrowingList';
import { useMonitorSearch } from './useMonitorSearch';

/** All stations that the user may see. */
export default function StationMonitor() {
  const { t } = useI18nFormat();
  const { user, isFull } = useSessionV1();
  const { isOwner, isDemoUser, isVisitor } = useRoleType();
  const { search, filter } = useMonitorSearch('station', `SN / ${t('powerStationName')}`);
  const query = { snOrNameOrEmail: search, status: '', type: '', distributionCodes: '', ...filter };
  const stations = useGrowingList(JSON.stringify(query), async (pageSize) =>
    isOwner
      ? { content: await queryOwnerStationList(query), totalPageCount: 1 }
      : getStationListV1({ pageNum: 1, pageSize, ...query }),
  );
  useDisabledNotice(isOwner);

  return (
    <>
      {isOwner && <SystemAnnouncement />}
      <ListV1
        list={stations}
        keyOf={({ id }) => id}
        button={
          isFull &&
          !isDemoUser &&
          !isVisitor && (
            <AddButton
              label={t('adStationTitle')}
              onPress={() => startWizard('addStation', '/pages/station/stationMonitor')}
            />
          )
        }
      >
        {(station) => (
          <StationRow
            station={station}
            open={() =>
              navigate('/pages/station/stationDetails', {
                stationInfo: { ...station, stationId: station.id, stationName: station.name },
                previousRoute: homeOf(user),
              })
            }
            onGone={stations.reload}
          />
        )}
      </ListV1>
    </>
  );
}
