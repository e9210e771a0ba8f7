import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getTimeZoneListV1 } from '@/v1/api/systemApiV1';
import { useOrgChoice } from '@/v1/core/ownRecords';
import { ChoiceList } from './ChoiceList';

/** Chooses a time zone, for the page that asked or as the organisation's own. */
export default function TimeZoneSelectV1() {
  const { t } = useI18nFormat();
  const { timeZoneId } = usePageParams('/pages/settings/timeZoneSetting');
  const [isBusy, give] = useOrgChoice(t('nextLogin'));
  const timeZones = useFetched('time zones', getTimeZoneListV1, { asksOnce: true });
  return (
    <ChoiceList
      of={timeZones}
      present={timeZoneId}
      onChoose={({ id, name }) => !isBusy && give({ timeZoneId: id, timeZoneName: name })}
    />
  );
}
