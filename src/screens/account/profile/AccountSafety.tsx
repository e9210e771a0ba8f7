import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { TouchRow } from '@/components/kit/TouchRow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';

/** Leads to what the user logs in with. */
export default function AccountSafety() {
  const { t } = useI18nFormat();
  return (
    <RefreshView hasPullRefresh={false}>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
        <TouchRow title={t('setting.editPwd')} borderBottom onPress={() => navigate('/setting/mine/password')} />
        <TouchRow title={t('setting.updateEmail')} onPress={() => navigate('/setting/mine/email')} />
      </Card>
    </RefreshView>
  );
}
