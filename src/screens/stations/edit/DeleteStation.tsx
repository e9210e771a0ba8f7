import { useState } from 'react';
import { OwnerDeleteStation } from '@/api/ownerStationApi';
import { removeOnce } from '@/api/removeOnce';
import { DisDeleteStation } from '@/api/stationApi';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { isStationListed } from './stationsNamed';

/** A station that is gone is no longer its owner's chosen one. Of the others, their list chooses the next. */
function forget(stationId: string): void {
  if (store.getState().user.ownerSelectStation.id === stationId) store.dispatch(updateOwnerSelectStation({}));
  store.dispatch(updateStationList(true));
}

/** The header's button that deletes a station, and the question before. */
export function DeleteStation({ stationId, name, isOwner }: { stationId: string; name: string; isOwner: boolean }) {
  const { t } = useI18nFormat();
  const [isAsking, setAsking] = useState(false);
  const [isBusy, run] = useSubmit();

  useHeader({
    right: (
      <HeaderButton
        action="station_list_delete"
        icon="icon_app_delete_24"
        label={t('overView.deleteStation')}
        onPress={() => setAsking(true)}
      />
    ),
  });

  const remove = async () => {
    const isInFront = await run(async () => {
      const send = () => (isOwner ? OwnerDeleteStation(stationId) : DisDeleteStation({ stationId }));
      await removeOnce(stationId, send, () => isStationListed(stationId, name, isOwner));
      if (isOwner) forget(stationId);
      showToast({ title: t('base.deleteSuccess'), type: 'success', duration: 2000 });
      setAsking(false);
    });
    if (isInFront) navigate(isOwner ? 'owner/station/manage' : 'distributor/station');
  };

  return (
    <ConfirmModal
      visible={isAsking}
      title={t('overView.deleteStation')}
      about={name}
      content={t('overView.deleteStationConfirm')}
      isSensitive
      confirmBtnDisabled={isBusy}
      cancel={() => setAsking(false)}
      confirm={remove}
    />
  );
}
