import { usePageTitle } from '@/components/header/usePageTitle';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { groupConfig } from '@/device/directSettings/groupConfig';
import { slaveCanSettingCodes } from '@/device/settings/settingCodes';
import { DirectSettings } from './DirectSettings';

/** One group of the parameters of the device in session. */
export default function BasicControll() {
  const { t } = useI18nFormat();
  const { key = 'basicControll', name } = usePageParams('directConnection/paramSetting/basicControll');
  usePageTitle(name && t(name));
  return <DirectSettings sections={groupConfig[key]} slaveCan={slaveCanSettingCodes} />;
}
