import { useState } from 'react';
import { OwnerEditStation } from '@/api/ownerStationApi';
import { DisEditStation } from '@/api/stationApi';
import type { StationRecord } from '@/api/types';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { useStoreDispatch } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { DeleteStation } from './DeleteStation';
import { type StationFields, toStationBody, toStationForm } from './stationForm';
import { useStationFields } from './useStationFields';

interface StationEditFormProps {
  stationId: string;
  station: StationRecord;
  isOwner: boolean;
}

export function StationEditForm({ stationId, station, isOwner }: StationEditFormProps) {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const fields = useStationFields(station);
  const [value, setValue] = useState<Partial<StationFields>>(() => toStationForm(station));
  const [isBusy, run] = useSubmit();

  // What was cleared is sent as empty, or it would stay: the station leaves its organisation or its owner.
  const send = ({ orgId, email, orgCode, ...form }: StationFields) =>
    isOwner
      ? OwnerEditStation({ stationId }, { ...toStationBody(form), orgCode })
      : DisEditStation({ stationId, orgId: orgId?.value, ownerEmail: email }, toStationBody(form));

  const save = async (form: StationFields) => {
    const isInFront = await run(async () => {
      await send(form);
      showToast({ title: t('base.editSuccess'), type: 'success', duration: 2000 });
      if (isOwner) dispatch(updateStationList(true));
    });
    if (!isInFront) return;
    if (isOwner) navigate('owner/station/manage');
    else navigate('/distributor/station-Gl', { id: stationId, screen: '/distributor/station/detail' });
  };

  return (
    <>
      <OptionsForm<StationFields>
        mode="edit"
        options={fields}
        verifyed
        value={value}
        onChange={setValue}
        onConfirm={save}
        action="station_info_edit"
        disabled={isBusy}
        loading={isBusy}
      />
      <DeleteStation stationId={stationId} name={station.name} isOwner={isOwner} />
    </>
  );
}
