import { NetworkProgress } from '@/components/datalogger/NetworkProgress';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';

/** How the datalogger in session fares that was just told its network. */
export default function SettingProgress() {
  const { t } = useI18nFormat();
  const { device, isUnsent } = usePageParams('directConnection/netSetting/progress');
  return (
    <NetworkProgress
      of={{ device, isFromDirect: true }}
      isUnsent={isUnsent}
      steps={2}
      skipText={t('cancel')}
      onLeave={() => navigate('directConnection/setting')}
    />
  );
}
