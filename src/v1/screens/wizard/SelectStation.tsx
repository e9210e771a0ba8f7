import { useState } from 'react';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { NextArrow } from '@/components/kit/rowParts';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import type { AnswersV1 } from '@/core/navigation/params/v1/AnswersV1';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { useBinding } from '@/v1/wizard/useBinding';

const stay = () => {};

/** Gives the devices of the run their station. */
export default function SelectStation() {
  const { t } = useI18nFormat();
  const [station, setStation] = useState<AnswersV1['/pages/siteWizard/stationSelect']>();
  const [isBusy, bind] = useBinding();
  useOnBackPress(isBusy ? stay : undefined);

  const chooseStation = async () => {
    const chosen = await openForResult('/pages/siteWizard/stationSelect', { stationId: station?.stationId });
    if (chosen) setStation(chosen);
  };
  const goOn = () => station && bind(() => station.stationId);

  return (
    <FormPageV1
      isBusy={isBusy}
      foot={<TButtonV1 title={t('nextStep')} loading={isBusy} disabled={!station} onPress={goOn} />}
    >
      <FormInput
        labelText={t('selectStationPlease')}
        value={station && (station.stationName || '--')}
        rightIcon={NextArrow}
        onPress={chooseStation}
      />
    </FormPageV1>
  );
}
