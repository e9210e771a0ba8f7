import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { onReturn } from '@/platform/appState';
import { onAdapterState, requestToEnable } from '@/platform/bluetooth';
import { isLocationOn } from '@/platform/location';
import { createLog } from '@/platform/log';
import { ask, check } from '@/platform/permissions';
import { SwitchOnHelp } from './SwitchOnHelp';

const log = createLog('bluetooth');

export interface BluetoothAdapter {
  /** "refused": the phone's settings let the app find no devices. Undefined until the phone has told. */
  state?: 'on' | 'off' | 'refused';
  /** What was refused is not the permission: the phone's location is switched off. */
  isLocationMissing: boolean;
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

/** Before Android 12 a search finds nothing, and says nothing, while the phone's location is switched off. */
const isLocationMissing = async () =>
  Platform.OS === 'android' && Number(Platform.Version) < 31 && !(await isLocationOn());

type Answer = 'allowed' | 'refused' | 'noLocation';

async function answerOf(isGranted: boolean): Promise<Answer> {
  if (!isGranted) return 'refused';
  return (await isLocationMissing()) ? 'noLocation' : 'allowed';
}

/** The phone's Bluetooth. Whoever wants to know of it is asked for the permission as soon as it is on. */
export function useBluetoothAdapter(): BluetoothAdapter {
  const [isPowered, setPowered] = useState<boolean>();
  const [answer, setAnswer] = useState<Answer>();
  const [isHelpShown, showHelp] = useState(false);
  const isRefused = answer === 'refused' || answer === 'noLocation';

  const follow = useEffectEvent(async (isNowPowered: boolean) => {
    setPowered(isNowPowered);
    if (isNowPowered) {
      showHelp(false);
      setAnswer(await answerOf(await askOnce()));
    } else if ((await check('bluetooth')) === 'blocked') setAnswer('refused'); // iOS tells of a refusal as of Bluetooth that is off.
  });
  useEffect(() => onAdapterState((isNowPowered) => void follow(isNowPowered)), []);

  // The user may come back from the settings with what was missing.
  useEffect(() => {
    if (!isRefused) return;
    const lookAgain = async () => {
      if ((await check('bluetooth')) === 'granted') setAnswer(await answerOf(true));
    };
    return onReturn(() => void lookAgain());
  }, [isRefused]);

  const switchOn = async () => {
    if (Platform.OS === 'ios') {
      showHelp(true);
      return;
    }
    const isGranted = await askOnce();
    setAnswer(await answerOf(isGranted));
    if (isGranted) await requestToEnable().catch((error) => log.info(`stays off: ${error.message}`));
  };

  const stateIfAllowed = isPowered === false ? 'off' : isPowered && answer && 'on';
  return {
    state: isRefused ? 'refused' : stateIfAllowed || undefined,
    isLocationMissing: answer === 'noLocation',
    switchOn,
    help: <SwitchOnHelp visible={isHelpShown} onClose={() => showHelp(false)} />,
  };
}
