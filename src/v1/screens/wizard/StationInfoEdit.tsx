import { useState } from 'react';
import { useHeader } from '@/components/header/useHeader';
import { pause } from '@/core/fetch/pause';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returnTo } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { showToast } from '@/core/toast/Toast';
import { getStationInfoById, updateStationInfo } from '@/v1/api/station';
import { useSessionV1 } from '@/v1/core/session';
import { PageV1 } from '@/v1/kit/PageV1';
import { tell } from '@/v1/kit/questions';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

import { StationForm } from '@/v1/stations/StationForm';
import { lockedStationFields } from '@/v1/stations/stationRights';
import { canUpdate, plainDate, type StationDraft, sentFields } from '@/v1/stations/stationRules';

/** Changes a station. */
export default function StationInfoEdit() {
  const { t } = useI18nFormat();
  const { stationInfo, previousRoute, canSave = true } = usePageParams('/pages/station/stationDetails/stationInfoEdit');
  const { user, org } = useSessionV1();
  const { id } = stationInfo;
  const loaded = useFetched(
    String(id),
    async () => {
      const station = await getStationInfoById({ id });
      return station && { ...station, installTime: plainDate(station.installTime, org.timeFormat) };
    },
    { asksOnce: true },
  );
  const [edits, setEdits] = useState<StationDraft>({});
  const [isBusy, run] = useSubmit();
  useHeader({ title: t('edit') });
  const station = { ...loaded.value, ...edits };

  const save = async () => {
    if (!canSave) return tell(t('remind'), t('noAuthor'));
    const isSaved = await run(async (signal) => {
      await updateStationInfo({ ...sentFields(station), id });
      showToast({ title: t('saveSuccess'), type: 'success' });
      await pause(1000, signal);
    });
    if (isSaved) returnTo(previousRoute, { isRefresh: true });
  };

  return (
    <PageV1
      of={loaded}
      isBusy={isBusy}
      foot={
        <TButtonV1
          title={t('sure')}
          loading={isBusy}
          disabled={!canUpdate(station, user.roleType === 3)}
          onPress={save}
        />
      }
    >
      {(record) => (
        <StationForm
          station={station}
          change={(fields) => setEdits((before) => ({ ...before, ...fields }))}
          locked={lockedStationFields(user, record)}
        />
      )}
    </PageV1>
  );
}
