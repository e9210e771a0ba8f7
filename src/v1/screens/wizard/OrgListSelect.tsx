import { useHeader } from '@/components/header/useHeader';
import { OptionPage } from '@/components/pickers/OptionPage';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getOrgListV1 } from '@/v1/api/station';
import { useOrgChoice } from '@/v1/core/ownRecords';
import { useSessionV1 } from '@/v1/core/session';

/** Chooses the user's organisation or one below it, for a station or for the user's settings. */
export default function OrgListSelect() {
  const { t } = useI18nFormat();
  const { distributorCode } = usePageParams('pages/station/components/OrgListSelect');
  const orgId = useSessionV1().org.id;
  const orgs = useFetched(String(orgId), () => getOrgListV1({ orgId }), { asksOnce: true });
  const [isBusy, give] = useOrgChoice(t('nextLogin'));
  useHeader({ title: t('belongOrg') });

  return (
    <StateView of={orgs}>
      {(list) => (
        <OptionPage
          items={list.map(({ distributorCode, name }) => ({ value: distributorCode, text: name || '--', name }))}
          isChosen={({ value }) => value === distributorCode}
          onChoose={({ value, name }) => !isBusy && give({ distributorCode: value, distributorName: name })}
          onRefresh={orgs.reload}
        />
      )}
    </StateView>
  );
}
