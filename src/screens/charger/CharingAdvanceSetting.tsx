import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { SettingsList } from '@/components/settings/SettingsList';
import { Statement } from '@/components/settings/Statement';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { groupConfig } from '@/device/cloudSettings/groupConfig';
import { has } from '@/theme/has';
import { useChargerAccess } from './useChargerAccess';

/** Here the power limit can be set in every mode. */
const sections = groupConfig.chargingParams.map(({ options, title }) => ({ options, title }));

/** How much current and power a charger may take. */
export default function CharingAdvanceSetting() {
  const { t } = useI18nFormat();
  const { sn, status, dataLoggerFlag } = usePageParams('/charging/advanceSetting');
  const isOwner = useStore(({ app }) => app.appUserInfo.roleType === 'OWNER');
  const page = useSettingsPage({
    source: cloudSource(sn, { via: dataLoggerFlag }),
    sections,
    access: useChargerAccess(status),
  });

  const hasLog = !isOwner || has('deviceLogForOwners');
  const open = () => navigate('/screens/paramsController/deviceLog', { sn });
  useHeader({ right: hasLog && <HeaderButton icon="icon_app_device-log_24" label={t('deviceLog')} onPress={open} /> });

  return (
    <SettingsList page={page}>
      <Statement />
    </SettingsList>
  );
}
