import { usePageTitle } from '@/components/header/usePageTitle';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';

/** The pages of a category that has several. */
export default function ParamsSubCategories() {
  const { t } = useI18nFormat();
  const { categoryKey, children, routeName, ...device } = usePageParams(
    '/screens/paramsController/paramsSubCategories',
  );
  usePageTitle(t(routeName));

  const entries = children.map(({ key, name }) => ({
    key,
    title: t(name),
    open: () =>
      navigate('/screens/paramsController/paramsCategories', {
        ...device,
        categoryKey: [categoryKey, key],
        routeName: name,
      }),
  }));
  return (
    <RefreshView hasPullRefresh={false}>
      <MenuCards cards={[entries]} />
    </RefreshView>
  );
}
