import { useEffect, useState } from 'react';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { replacePage } from '@/core/navigation/rootNavigation';
import { onAdapterState } from '@/platform/bluetooth';
import { directWay } from './directWay';
import { splitCode } from './splitCode';
import { tellUnsupported } from './tellUnsupported';

/** Reads the code on a device that is to be reached without the cloud. */
export function DirectScanner() {
  const { t } = useI18nFormat();
  const [isBluetoothOn, setBluetooth] = useState(false);
  useEffect(() => onAdapterState(setBluetooth), []);

  const judge = (text: string, isPicture: boolean) => {
    const { sn } = splitCode(text);
    const way = directWay(sn, isBluetoothOn);
    if (way === 'none' || (!way && isPicture)) tellUnsupported();
    if (way === 'wifi') replacePage('/directConnection/wifiConnection');
    if (way === 'bluetooth') replacePage('/directConnection/bleConnection', { sn });
    if (way === 'others') replacePage('/directConnection/BarcodeConnectWay');
    return !!way && way !== 'none';
  };

  return <CodeScanner onCode={judge} tips={[t('addDevice.scanQrCode')]} />;
}
