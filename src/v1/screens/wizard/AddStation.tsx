import dayjs from 'dayjs';
import { useState } from 'react';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { ResultView } from '@/v1/kit/ResultView';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { StationForm } from '@/v1/stations/StationForm';
import { canCreate, type StationDraft } from '@/v1/stations/stationRules';
import { changeRun, endWizard, useRun } from '@/v1/wizard/run';
import { createStation } from '@/v1/wizard/sentOnce';
import { useBinding } from '@/v1/wizard/useBinding';

const stay = () => {};

/** Creates a station; the devices that wait for one are bound to it at once. */
export default function AddStation() {
  const { t } = useI18nFormat();
  const { isOwner } = useRoleType();
  const { user, org } = useSessionV1();
  const { addType, stationInfo } = useRun();
  const { stationId } = stationInfo;
  const [station, setStation] = useState<StationDraft>({
    email: isOwner ? user.email : '',
    distributorCode: isOwner ? '' : org.distributorCode,
    distributorName: org.name,
    countryId: org.countryId,
    countryName: org.countryName,
    timeZoneId: org.timeZoneId,
    timeZoneName: org.timeZoneName,
    income: org.income,
    currencyId: org.currencyId,
    currency: org.currencyName,
    installTime: dayjs().format('YYYY-MM-DD'),
  });
  const [isCreating, run] = useSubmit();
  const [isBinding, bind] = useBinding();
  const isBusy = isCreating || isBinding;
  const hasDevices = addType === 'addDevice';
  // Its devices may still be missing, where they were refused.
  const isMade = stationId && !isBusy;
  useOnBackPress(isBusy ? stay : isMade && !hasDevices ? endWizard : undefined);

  if (isMade) {
    return (
      <ResultView
        title={t('stationAddSuccess')}
        btnText={t('addDevice')}
        onPress={() => (hasDevices ? bind(() => stationId) : navigate('/pages/siteWizard/addDevice'))}
        secondBtnText={t('skip')}
        onSecondPress={endWizard}
        message={t('addStationSuccessRemindText')}
      />
    );
  }

  const create = async () => {
    const id = await createStation(station, user);
    changeRun({ stationInfo: { stationId: id }, isEmptyStation: false });
    return id;
  };

  return (
    <FormPageV1
      isBusy={isBusy}
      foot={
        <TButtonV1
          title={t('save')}
          loading={isBusy}
          disabled={!canCreate(station)}
          onPress={() => (hasDevices ? bind(create) : run(create))}
        />
      }
    >
      <StationForm station={station} change={(fields) => setStation((before) => ({ ...before, ...fields }))} isNew />
    </FormPageV1>
  );
}
