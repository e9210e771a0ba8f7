import { usePageTitle } from '@/components/header/usePageTitle';
import { SettingsList } from '@/components/settings/SettingsList';
import { Statement } from '@/components/settings/Statement';
import { useRemoteAccess } from '@/components/settings/useRemoteAccess';
import { useSettingsPage } from '@/components/settings/useSettingsPage';
import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getDeviceType } from '@/device/capabilities/getDeviceType';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { getRenderCategory } from '@/device/cloudSettings/getRenderCategory';
import { isGen2Device } from '@/device/identity/isGen2Device';
import { slaveCanSettingCodes } from '@/device/settings/settingCodes';

/** One category of a device's parameters, through the cloud. */
export default function ParamsCategories() {
  const { t } = useI18nFormat();
  const { sn, status, ratedPower, categoryKey, routeName, dataLoggerFlag } = usePageParams(
    '/screens/paramsController/paramsCategories',
  );
  usePageTitle(routeName && t(routeName));
  const page = useSettingsPage({
    source: cloudSource(sn, { ratedPower, via: dataLoggerFlag }),
    sections: getRenderCategory(categoryKey, isGen2Device(sn)),
    access: useRemoteAccess(status),
    slaveCan: slaveCanSettingCodes,
  });

  const isCharger = getDeviceType(sn) === InverterTypeEnum.CHARGING_STATION;
  return (
    <SettingsList page={page} isQuiet={categoryKey === 'toUWorkModeControll'}>
      {isCharger && <Statement isAsked />}
    </SettingsList>
  );
}
