import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { SettingsList } from '@/components/settings/SettingsList';
import { useRemoteAccess } from '@/components/settings/useRemoteAccess';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { sharedSections } from '@/device/settings/sharedSections';
import { has } from '@/theme/has';

/** How the generator behind an inverter is wired and run. */
export default function DieselParamsSetting() {
  const { t } = useI18nFormat();
  const { sn, status } = usePageParams('/screens/paramsController/diesel');
  const isOwner = useStore(({ app }) => app.appUserInfo.roleType === 'OWNER');
  const hasLog = !isOwner || has('deviceLogForOwners');

  const open = () => navigate('/screens/paramsController/deviceLog', { sn, deviceType: 'Diesel' });
  useHeader({ right: hasLog && <HeaderButton icon="icon_app_device-log_24" label={t('deviceLog')} onPress={open} /> });

  const page = useSettingsPage({
    source: cloudSource(sn),
    sections: sharedSections.dieselParams,
    access: useRemoteAccess(status),
  });
  return <SettingsList page={page} />;
}
