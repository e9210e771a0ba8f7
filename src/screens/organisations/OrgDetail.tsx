import { useEffect, useEffectEvent } from 'react';
import { subOrgList } from '@/api/orgApi';
import { wholeList } from '@/api/wholeList';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { RefreshView } from '@/components/kit/RefreshView';
import { ViewWithRoleControl } from '@/components/role/ViewWithRoleControl';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { updateRefreshOrgDetail } from '@/core/store/slices/orgSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { OrgAccountCard } from './OrgAccountCard';
import { OrgInfoCard } from './OrgInfoCard';
import { orgRights } from './orgRights';
import { SubOrgCard } from './SubOrgCard';
import { useOrg } from './useOrg';

/** An organisation, those below it, and its accounts. */
export default function OrgDetail() {
  const { t } = useI18nFormat();
  const { orgId } = usePageParams('org/detail');
  const user = useStore(({ app }) => app.appUserInfo);
  const detail = useOrg(orgId);
  const subOrgs = useFetched(orgId, async () => wholeList((await subOrgList({ orgId })).children));
  const reloadAll = () => Promise.all([detail.reload(), subOrgs.reload()]);

  const isOutdated = useStore(({ org }) => org.refreshOrgDetail);
  const dispatch = useStoreDispatch();
  const renew = useEffectEvent(() => void reloadAll());
  useEffect(() => {
    if (!isOutdated) return;
    renew();
    dispatch(updateRefreshOrgDetail(false));
  }, [isOutdated, dispatch]);

  useHeader({
    right: <HeaderButton icon="app_org" label={t('setting.orgManager')} onPress={() => navigate('org/management')} />,
  });

  return (
    <RefreshView onRefresh={reloadAll}>
      <StateView of={detail}>
        {({ org, isOwn }) => (
          <>
            <OrgInfoCard org={org} rights={orgRights(user, isOwn)} />
            <ViewWithRoleControl action="org_now_inneraccount_view">
              <SubOrgCard org={org} subOrgs={subOrgs} />
              {!!org.orgAccountList?.length && (
                <OrgAccountCard orgId={orgId} isOwn={isOwn} accounts={org.orgAccountList} reload={detail.reload} />
              )}
            </ViewWithRoleControl>
          </>
        )}
      </StateView>
    </RefreshView>
  );
}
