import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { onReturn } from '@/platform/appState';
import { onAdapterState, requestToEnable } from '@/platform/bluetooth';
import { createLog } from '@/platform/log';
import { ask, check } from '@/platform/permissions';
import { SwitchOnHelp } from './SwitchOnHelp';

const log = createLog('bluetooth');

export interface BluetoothAdapter {
  /** "refused": the user lets the app use no Bluetooth. Undefined until the phone has told. */
  state?: 'on' | 'off' | 'refused';
  /** Asks for the permission and the adapter, or shows on iOS how it is done. */
  switchOn(): Promise<void>;
  /** To be drawn somewhere on the page. */
  help: ReactNode;
}

let question: Promise<boolean> | undefined;

/** Pages that lie over each other ask at the same moment, and Android would answer the second one with a refusal. */
function askOnce(): Promise<boolean> {
  question ??= ask('bluetooth')
    .then((answer) => answer === 'granted')
    .finally(() => {
      question = undefined;
    });
  return question;
}

/** The phone's Bluetooth. Whoever wants to know of it is asked for the permission as soon as it is on. */
export function useBluetoothAdapter(): BluetoothAdapter {
  const [isPowered, setPowered] = useState<boolean>();
  const [isAllowed, allow] = useState<boolean>();
  const [isHelpShown, showHelp] = useState(false);
  const isRefused = isAllowed === false;

  const follow = useEffectEvent(async (isNowPowered: boolean) => {
    setPowered(isNowPowered);
    if (isNowPowered) {
      showHelp(false);
      allow(await askOnce());
    } else if ((await check('bluetooth')) === 'blocked') allow(false); // iOS tells of a refusal as of Bluetooth that is off.
  });
  useEffect(() => onAdapterState((isNowPowered) => void follow(isNowPowered)), []);

  // The user may come back from the settings with the permission given.
  useEffect(() => {
    if (!isRefused) return;
    return onReturn(() => void check('bluetooth').then((answer) => answer === 'granted' && allow(true)));
  }, [isRefused]);

  const switchOn = async () => {
    if (Platform.OS === 'ios') {
      showHelp(true);
      return;
    }
    const isGranted = await askOnce();
    allow(isGranted);
    if (isGranted) await requestToEnable().catch((error) => log.info(`stays off: ${error.message}`));
  };

  const stateIfAllowed = isPowered === false ? 'off' : isPowered && isAllowed && 'on';
  return {
    state: isRefused ? 'refused' : stateIfAllowed || undefined,
    switchOn,
    help: <SwitchOnHelp visible={isHelpShown} onClose={() => showHelp(false)} />,
  };
}
