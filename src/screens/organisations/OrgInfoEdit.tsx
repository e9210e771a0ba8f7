import { StateView } from '@/components/state/StateView';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { OrgInfoForm } from './OrgInfoForm';
import { orgRights } from './orgRights';
import { useOrg } from './useOrg';

/** Changes an organisation, moves it below another one, or deletes it. */
export default function OrgInfoEdit() {
  const { orgId } = usePageParams('org/company/info/edit');
  const user = useStore(({ app }) => app.appUserInfo);
  const detail = useOrg(orgId, { asksOnce: true });
  return (
    <StateView of={detail}>{({ org, isOwn }) => <OrgInfoForm org={org} rights={orgRights(user, isOwn)} />}</StateView>
  );
}
