import { useHeader } from '@/components/header/useHeader';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returnTo } from '@/core/navigation/answers';
import type { FilterGroupV1 } from '@/core/navigation/params/v1/records';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { getOrgListV1, getStationListByOrgId, getStationTypeList } from '@/v1/api/station';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { deviceKindChoices } from '@/v1/devices/deviceCodes';
import { FilterGroups } from '@/v1/filter/FilterGroups';
import { narrowList } from './narrowList';

/** What the lists of stations and of devices are narrowed by. */
export default function InstanceFilter() {
  const { type = 'station', previousRoute } = usePageParams('/pages/station/instanceFilter');
  const choice = useStore(({ monitor }) => monitor.filterProps[type]);
  const groups = useGroups(type);
  useHeader({ title: useI18nFormat().t('base.filter') });
  return (
    <StateView of={groups}>
      {(found) => (
        <FilterGroups
          groups={found}
          choice={choice}
          onEnd={(chosen, isReset) => {
            narrowList(type, isReset ? {} : chosen);
            returnTo(previousRoute);
          }}
        />
      )}
    </StateView>
  );
}

/** A list that could not be had leaves its group without options, and the others as they are. */
const orNone = <Row,>(list: Promise<readonly Row[]>) => list.catch((): readonly Row[] => []);

/** The groups of a list, with what the server has to choose from. */
function useGroups(type: 'station' | 'device') {
  const { t } = useI18nFormat();
  const { user, org } = useSessionV1();
  const { isOwner } = useRoleType();
  const getOrganisations = async () => (isOwner ? [] : orNone(getOrgListV1({ orgId: org.id })));

  const ofStations = async (): Promise<FilterGroupV1[]> => {
    const [types, organisations] = await Promise.all([orNone(getStationTypeList()), getOrganisations()]);
    const states = [
      { id: 1, name: t('run') },
      { id: 2, name: t('abnormal') },
      { id: 3, name: t('outline') },
    ];
    const codes = organisations.map(({ distributorCode: id, name }) => ({ id, name }));
    return [
      { typeId: 'status', typeName: t('stationStatus'), type: 'checkbox', dataList: states },
      { typeId: 'type', typeName: t('stationType'), type: 'checkbox', dataList: types },
      { typeId: 'distributorCodes', typeName: t('organization'), type: 'radio', dataList: codes },
    ];
  };
  const ofDevices = async (): Promise<FilterGroupV1[]> => {
    const whose = isOwner ? { email: user.email } : { orgId: org.id };
    const [stations, organisations] = await Promise.all([orNone(getStationListByOrgId(whose)), getOrganisations()]);
    const kinds = deviceKindChoices.map(({ key, name }) => ({ id: key, name: t(name) }));
    return [
      { typeId: 'deviceTypeName', typeName: t('deviceType'), type: 'checkbox', dataList: kinds },
      { typeId: 'stationId', typeName: t('station'), type: 'select', dataList: stations },
      { typeId: 'orgId', typeName: t('organization'), type: 'radio', dataList: organisations },
    ];
  };
  // Owners have no organisations to choose from.
  const request = async () => {
    const groups = await (type === 'device' ? ofDevices() : ofStations());
    return isOwner ? groups.slice(0, 2) : groups;
  };
  return useFetched(type, request, { asksOnce: true });
}
