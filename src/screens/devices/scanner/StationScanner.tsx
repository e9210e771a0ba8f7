import { useState } from 'react';
import { MessageBox } from '@/components/forms/MessageBox';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { AddDeviceParams } from '@/core/navigation/params/station';
import { replacePage } from '@/core/navigation/rootNavigation';
import appTheme from '@/theme/appTheme';
import { splitCode } from './splitCode';
import { stationWay } from './stationWay';

/** Reads the code on a device that is to join a station. */
export function StationScanner({ station }: { station: AddDeviceParams }) {
  const { t } = useI18nFormat();
  const [isRefused, refuse] = useState(false);

  const addNearby = () => replacePage('/station/device/scanCaptureRods', { ...station });

  const judge = (text: string, isPicture: boolean) => {
    const { sn, code } = splitCode(text);
    const way = stationWay(sn);
    // Unknown numbers that come into view are passed over, but a chosen picture has its answer.
    if (way === 'refused' || (!way && isPicture)) refuse(true);
    if (way === 'refused' || !way) return false;
    if (way === 'bluetooth') addNearby();
    else replacePage('/station/device/add', { type: way.form, ...station, sn, code });
    return true;
  };

  return (
    <>
      <CodeScanner
        onCode={judge}
        tips={[t('addDevice.scanQrCode'), t('addDevice.manually')]}
        actions={[{ icon: 'icon_app_edit-primary_18', text: t('captureRods.manuallyAdd'), onPress: addNearby }]}
      />
      <MessageBox
        visible={isRefused}
        title={t('base.tip')}
        message={t('addDevice.pleaseScanSn')}
        hideConfirm
        cancelText={t('message.close')}
        cancelTextColor={appTheme.buttonColor}
        onClose={() => refuse(false)}
      />
    </>
  );
}
