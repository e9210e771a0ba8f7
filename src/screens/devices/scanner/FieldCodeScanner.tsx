import { CodeScanner } from '@/components/scanner/CodeScanner';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { fitsField } from './fitsField';

/** Reads what a field of a form asks for, and gives the whole text of the code back. */
export default function FieldCodeScanner() {
  const { t } = useI18nFormat();
  const { fieldName } = usePageParams('/station/device/barCodeScanner');
  const giveBack = useResult<string>();

  const judge = (text: string, isPicture: boolean) => {
    // A picture was chosen for its code: if that doesn't fit, the form says so.
    const isTaken = isPicture || fitsField(fieldName, text);
    if (isTaken) giveBack(text);
    return isTaken;
  };

  return <CodeScanner onCode={judge} tips={[t('addDevice.scanQrCode')]} />;
}
