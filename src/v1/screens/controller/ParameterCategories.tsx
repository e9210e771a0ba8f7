import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { TouchText } from '@/components/kit/TouchText';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getSettingConfigData } from '@/v1/api/deviceSetting';
import { type ControllerCategory, categoriesOf } from '@/v1/controller/categories';
import { useCatalogue } from '@/v1/controller/useCatalogue';
import { useRoleType } from '@/v1/core/session';

const STORAGE_INVERTER = 2;

/** What can be set of a device, by category. */
export default function ParameterCategories() {
  const { deviceInfo, isEditable = true } = usePageParams('/pages/controller/index');
  const { deviceSn, deviceType } = deviceInfo;
  const { t } = useI18nFormat();
  const { buttonColor, linkColor } = useAccent();
  const role = useRoleType();
  const offered = useCatalogue(deviceInfo, { isFresh: true });
  const isStorage = deviceType === STORAGE_INVERTER;
  const reading = useFetched(isStorage ? deviceSn : null, () => getSettingConfigData({ sn: deviceSn }));
  const isReading = isStorage && reading.state === 'loading';

  useHeader({
    right: (
      <HeaderButton
        label={t('exportPreView')}
        isOnWhite
        onPress={() => navigate('pages/controller/exportSettingDoc', { deviceSn })}
      >
        <CustomIcon name="icon_app_download_24" size={24} color={buttonColor} />
      </HeaderButton>
    ),
  });

  const open = ({ key, name }: ControllerCategory) => {
    const road = { deviceInfo, isEditable };
    const codes = offered.value?.navMap?.[key] ?? [];
    switch (key) {
      case 'DeviceLog':
        return navigate('/pages/controller/operationLog', road);
      case 'ConfigurationWizard':
        return navigate('/pages/controller/configurationWizard', road);
      case 'meterDetection':
        return navigate('/pages/controller/meterDetectStep', {
          deviceInfo,
          previousRoute: '/pages/controller/index',
        });
      case 'LoadManagement':
        return navigate('/pages/controller/loadManagement', road);
      case 'GridConnectionParameters':
        return navigate('/pages/controller/gridConnectionParameters', road);
      case 'Maintenance':
        return navigate('/pages/configuration/switchSetting', {
          deviceInfo,
          isOnline: isEditable && !role.isDemoUser,
          selectorKey: offered.value?.settingMap?.[codes[0]]?.settingValueDesc,
        });
      default:
        return navigate('/pages/controller/parameterSettings', {
          ...road,
          title: t(name),
          parameterKeyList: codes,
          navKey: key,
        });
    }
  };

  return (
    <RefreshView onRefresh={() => Promise.all([offered.reload(), reading.reload()])}>
      <StateView of={isReading ? { ...offered, state: 'loading' } : offered}>
        {(catalogue) => (
          <MenuCards
            cards={categoriesOf({ deviceInfo, isEditable, role, catalogue, values: reading.value ?? {} }).map((card) =>
              card.map((category) => ({ key: category.key, title: t(category.name), open: () => open(category) })),
            )}
          />
        )}
      </StateView>
      <TouchText
        text={t('disclaimerText')}
        textStyle={[styles.disclaimer, { color: linkColor }]}
        onPress={() => navigate('/pages/controller/statement', { isShowBtn: false })}
      />
    </RefreshView>
  );
}

const styles = myStyleSheet.create({
  disclaimer: { paddingVertical: 8, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
