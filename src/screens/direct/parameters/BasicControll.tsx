import { usePageTitle } from '@/components/header/usePageTitle';
import { SettingsList } from '@/components/settings/SettingsList';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { directSource } from '@/device/directSettings/directSource';
import { groupConfig } from '@/device/directSettings/groupConfig';
import { slaveCanSettingCodes } from '@/device/settings/settingCodes';

/** One group of the parameters of the device in session. */
export default function BasicControll() {
  const { t } = useI18nFormat();
  const { key = 'basicControll', name } = usePageParams('directConnection/paramSetting/basicControll');
  usePageTitle(name && t(name));
  const page = useSettingsPage({
    source: directSource(),
    sections: groupConfig[key],
    slaveCan: slaveCanSettingCodes,
  });

  return <SettingsList page={page} />;
}
