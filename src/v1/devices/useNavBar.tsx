import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { returnTo } from '@/core/navigation/answers';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { themeV1 } from '../brand/themeV1';
import { openParameters } from './openParameters';
import { useParamsAccess } from './useParamsAccess';

/** The header of a device's tab: which device it is, and the way to its parameters for whoever may go it. */
export function useNavBar({
  deviceInfo,
  stationInfo,
  previousRoute,
}: Omit<RouteParams['/pages/station/deviceDetails'], 'isRefresh'>): void {
  const { t } = useI18nFormat();
  const { deviceSn, deviceName } = deviceInfo;
  const hasAccess = useParamsAccess(deviceSn);
  useOnBackPress(previousRoute ? () => returnTo(previousRoute) : undefined);
  useHeader({
    title: deviceSn || deviceName || '--',
    right: hasAccess && !stationInfo?.share && (
      <HeaderButton label={t('paramsSetting')} onPress={() => openParameters(deviceInfo)} isOnWhite>
        <CustomIcon name="icon_app_slider_24" size={24} color={themeV1.buttonColor} />
      </HeaderButton>
    ),
  });
}
