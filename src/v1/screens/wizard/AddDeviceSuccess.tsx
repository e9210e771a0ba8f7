import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { ResultView } from '@/v1/kit/ResultView';
import { endWizard } from '@/v1/wizard/run';

/** Offers the newer firmware of devices that were added. */
export default function AddDeviceSuccess() {
  const { t } = useI18nFormat();
  return (
    <ResultView
      title={t('firmwareRemind')}
      btnText={t('goToUpdate')}
      onPress={() => navigate('/pages/firmware', { isSiteWizard: true })}
      secondBtnText={t('talkLater')}
      onSecondPress={endWizard}
    />
  );
}
