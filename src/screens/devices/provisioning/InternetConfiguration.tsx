import { NetworkProgress } from '@/components/datalogger/NetworkProgress';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';

/** How the device fares that joins a network on its way into a station. */
export default function InternetConfiguration() {
  const { t } = useI18nFormat();
  const { isUnsent, ...params } = usePageParams('/station/device/internetConfiguration');
  return (
    <NetworkProgress
      of={params}
      isUnsent={isUnsent}
      steps={3}
      skipText={t('captureRods.setupLater')}
      onLeave={() => navigate('/station/device/addCaptureRods', params)}
    />
  );
}
