import { UserType } from '@/api/apiConstants';
import { getOwnerStationDetail } from '@/api/ownerStationApi';
import { getDisStationDetail } from '@/api/stationApi';
import type { StationRecord } from '@/api/types';
import { usePageTitle } from '@/components/header/usePageTitle';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { StationEditForm } from './StationEditForm';

/** Changes a station, or deletes it. */
export default function StationEdit() {
  const { t } = useI18nFormat();
  const { stationId } = usePageParams('/station/edit');
  const isOwner = useStore(({ app }) => app.appUserInfo.userType) === UserType.owner;
  const detail = useFetched<StationRecord>(
    stationId,
    () => (isOwner ? getOwnerStationDetail : getDisStationDetail)({ stationId }),
    { asksOnce: true },
  );
  usePageTitle(t('overView.editSite'));

  return (
    <StateView of={detail}>
      {(station) => <StationEditForm stationId={stationId} station={station} isOwner={isOwner} />}
    </StateView>
  );
}
