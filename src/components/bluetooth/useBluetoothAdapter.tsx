import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { onAdapterState, requestToEnable } from '@/platform/bluetooth';
import { createLog } from '@/platform/log';
import { ask } from '@/platform/permissions';
import { SwitchOnHelp } from './SwitchOnHelp';

const log = createLog('bluetooth');

export interface BluetoothAdapter {
  /** Switched on, and the user lets the app use it. */
  isOn: boolean;
  /** false until the phone has told. */
  isKnown: boolean;
  /** Asks for the permissions and the adapter, or shows on iOS how it is done. */
  switchOn(): Promise<void>;
  /** To be drawn somewhere on the page. */
  help: ReactNode;
}

/** The phone's Bluetooth. Whoever wants to know of it is asked for the permission as soon as it is on. */
export function useBluetoothAdapter(): BluetoothAdapter {
  const { t } = useI18nFormat();
  const [isPowered, setPowered] = useState<boolean>();
  const [isAllowed, allow] = useState<boolean>();
  const [isHelpShown, showHelp] = useState(false);

  const askUser = async () => {
    const isGranted = (await ask('bluetooth')) === 'granted';
    allow(isGranted);
    if (!isGranted) showToast(t('tip.permission.bluetooth'));
    return isGranted;
  };

  const follow = useEffectEvent((isNowPowered: boolean) => {
    setPowered(isNowPowered);
    if (!isNowPowered) return;
    showHelp(false);
    void askUser();
  });
  useEffect(() => onAdapterState((isNowPowered) => follow(isNowPowered)), []);

  const switchOn = async () => {
    if (Platform.OS === 'ios' && !isPowered) showHelp(true);
    else if ((await askUser()) && !isPowered) {
      await requestToEnable().catch((error) => log.info(`stays off: ${error.message}`));
    }
  };

  return {
    isOn: !!isPowered && !!isAllowed,
    isKnown: isPowered === false || isAllowed !== undefined,
    switchOn,
    help: <SwitchOnHelp visible={isHelpShown} onClose={() => showHelp(false)} />,
  };
}
