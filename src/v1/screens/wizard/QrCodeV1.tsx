import { useNavigation } from '@react-navigation/native';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { showToast } from '@/core/toast/Toast';

/** Reads the serial number or the check code of a device. */
export default function QrCodeV1() {
  const { t } = useI18nFormat();
  const { goBack } = useNavigation();
  const give = useResult('/pages/siteWizard/qrcode');
  const judge = (scanResult: string, isPicture: boolean) => {
    // Other codes that come into view are passed over, but a chosen picture has its answer.
    const isTaken = scanResult.length === 16 || scanResult.length === 6;
    if (isTaken) give({ scanResult });
    else if (isPicture) showToast({ title: t('codeError'), type: 'error' });
    return isTaken;
  };
  const leave = () => {
    showToast(t('tip.permission.camera'));
    goBack();
  };
  return <CodeScanner onCode={judge} onRefused={leave} tips={[t('addDevice.scanQrCode')]} />;
}
