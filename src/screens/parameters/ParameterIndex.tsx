import { UserType } from '@/api/apiConstants';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import type { CustomIconName } from '@/components/icons/CustomIcon';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { Empty } from '@/components/kit/Empty';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { Statement } from '@/components/settings/Statement';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { getCategoryList, type ParamCategory } from '@/device/cloudSettings/getCategoryList';

/** What can be set on a device through the cloud. */
export default function ParameterIndex() {
  const { t } = useI18nFormat();
  const params = usePageParams('/screens/paramsController/index');
  const { sn, deviceName } = params;
  const userType = useStore(({ app }) => app.appUserInfo.userType) ?? UserType.distributor;
  const categories = useFetched(`${sn} ${userType}`, async (signal) => {
    const source = cloudSource(sn);
    const { values } = await source.read([], signal);
    return getCategoryList(sn, userType, values, source.contextOf(values, {}));
  });

  useHeader({
    right: (
      <HeaderButton
        action="device_setting"
        icon="icon_app_download_24"
        label={t('device.setting.modalTitle')}
        onPress={() => navigate('/screens/paramsController/exportSettingDoc', { deviceSn: sn, deviceName })}
      />
    ),
  });

  const open = ({ key, name, route, children }: ParamCategory) => {
    const shown = { ...params, categoryKey: key, routeName: name };
    if (route) navigate(route, shown);
    else if (children?.length) navigate('/screens/paramsController/paramsSubCategories', { ...shown, children });
    else navigate('/screens/paramsController/paramsCategories', shown);
  };

  return (
    <RefreshView onRefresh={categories.reload}>
      <StateView of={categories} empty={<Empty text={t('paramsController.emptyParams')} />}>
        {(cards) => (
          <>
            <MenuCards
              cards={cards.map((entries) =>
                entries.map((entry) => ({
                  key: entry.key,
                  title: t(entry.name),
                  icon: <OdmIcon name={entry.icon as CustomIconName} size={20} />,
                  open: () => open(entry),
                })),
              )}
            />
            <Statement isAsked />
          </>
        )}
      </StateView>
    </RefreshView>
  );
}
