import { useState } from 'react';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import { usePageParams } from '@/core/navigation/usePageParams';
import { type ChoiceV1, getTimeZoneListV1 } from '@/v1/api/systemApiV1';
import { useOrgChoice } from '@/v1/core/ownRecords';
import { ChoiceList } from './ChoiceList';

/** Chooses a time zone, for the page that asked or as the organisation's own. */
export default function TimeZoneSelectV1() {
  const { t } = useI18nFormat();
  const { timeZoneId } = usePageParams('/pages/settings/timeZoneSetting');
  const [isBusy, give] = useOrgChoice(t('nextLogin'));
  const [chosen, setChosen] = useState<IdV1>();
  const timeZones = useFetched('time zones', getTimeZoneListV1, { asksOnce: true });
  const choose = ({ id, name }: ChoiceV1) => {
    if (isBusy) return;
    setChosen(id);
    void give({ timeZoneId: id, timeZoneName: name });
  };

  return <ChoiceList of={timeZones} present={timeZoneId} saving={isBusy ? chosen : undefined} onChoose={choose} />;
}
