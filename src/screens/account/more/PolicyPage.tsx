import { CommonActions, useNavigation } from '@react-navigation/native';
import { getH5Url } from '@/api/apiConstants';
import { WebPageView } from '@/components/kit/WebPageView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { usePageParams } from '@/core/navigation/usePageParams';
import { userInfo } from '@/core/session/sessionGlobals';
import { useStore } from '@/core/store/store';
import type { TextKey } from '@/i18n/dictionary';
import { mayOpenHere } from './mayOpenHere';
import { policyAddress } from './policyAddress';

/** The consent dialog closes for the time that a policy is read, and comes back when the page that showed it is told so. */
function useReturnToConsent(): void {
  const navigation = useNavigation();
  const { from } = usePageParams('/login/terms');

  useLeaveGuard(true, async () => {
    const { routes, index } = navigation.getState()!;
    const answer = CommonActions.setParams({ showPrivacyModal: from === 'privacyModal' });
    if (index > 0) navigation.dispatch({ ...answer, source: routes[index - 1].key });
    return true;
  });
}

interface PolicyPageProps {
  title: TextKey;
  /** The page's path on the portal. */
  path: string;
}

/** One of the operator's policies, as the portal shows it. */
export function PolicyPage({ title, path }: PolicyPageProps) {
  const { t } = useI18nFormat();
  const { locale, appUserInfo, defaultSite } = useStore(({ app }) => app);
  const page = getH5Url(path, defaultSite ? defaultSite.area : 'EU');
  useReturnToConsent();

  return (
    <WebPageView
      uiStyle="card"
      title={t(title)}
      uri={policyAddress(page, { locale, agreeTime: appUserInfo.policyAgreeTime, dateType: userInfo.dateType })}
      onShouldStartLoadWithRequest={({ url }) => mayOpenHere(url)}
    />
  );
}
