import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { connectAndBound, type FoundDevice, scanDevices, stopConnect, stopScan } from '@/device/link/bleClient';
import { directSession } from '@/device/link/directSession';
import { type BluetoothAdapter, useBluetoothAdapter } from './useBluetoothAdapter';

/** "connected": it is now the device in session. "cancelled": the page was left, which then does nothing more. */
type Outcome = 'connected' | 'failed' | 'cancelled';

interface FinderOptions {
  /** Whether the user hears of it when the connection breaks later. */
  isLossTold?: boolean;
}

export interface BluetoothFinder {
  adapter: BluetoothAdapter;
  devices: readonly FoundDevice[];
  isConnecting: boolean;
  /** Whether the last choice could not be connected. */
  hasFailed: boolean;
  /** One at a time: until then other choices count as cancelled. A failure is told to the user. */
  connect(device: FoundDevice): Promise<Outcome>;
}

const connectTimeout = 10_000;

function reach(device: FoundDevice, isLossTold: boolean, signal: AbortSignal): Promise<boolean> {
  return new Promise((resolve) => {
    const end = (isReached: boolean) => {
      clearTimeout(timer);
      resolve(isReached);
    };
    const giveUp = () => {
      attempt.cancel();
      end(false);
    };
    const attempt = connectAndBound(
      device,
      () => end(true),
      () => end(false),
      isLossTold,
    );
    const timer = setTimeout(giveUp, connectTimeout);
    signal.addEventListener('abort', giveUp);
  });
}

/**
 * Looks for devices while the page is in front and Bluetooth on, and connects to one of them. The session with the
 * device before ends with the opening of the page.
 */
export function useBluetoothFinder({ isLossTold = false }: FinderOptions = {}): BluetoothFinder {
  const { t } = useI18nFormat();
  const adapter = useBluetoothAdapter();
  const isFocused = useIsFocused();
  const [devices, setDevices] = useState<FoundDevice[]>([]);
  const [isConnecting, setConnecting] = useState(false);
  const [hasFailed, fail] = useState(false);
  const isSearching = adapter.state === 'on' && isFocused;
  const lastSession = useRef<Promise<void>>(undefined);
  const attempt = useRef<AbortController>(undefined);

  useEffect(() => {
    lastSession.current = directSession.end();
  }, []);

  useEffect(() => {
    if (!isSearching) return;
    setDevices([]);
    fail(false);
    scanDevices(setDevices);
    return () => stopScan();
  }, [isSearching]);

  useEffect(() => (isFocused ? () => attempt.current?.abort() : undefined), [isFocused]);

  const connect = async (device: FoundDevice): Promise<Outcome> => {
    if (attempt.current) return 'cancelled';
    const control = new AbortController();
    attempt.current = control;
    setConnecting(true);
    fail(false);
    // Many phones with Android connect badly while they search.
    await Promise.all([lastSession.current, new Promise<void>(stopScan)]);
    const isReached = !control.signal.aborted && (await reach(device, isLossTold, control.signal));
    attempt.current = undefined;
    setConnecting(false);
    if (isReached && !control.signal.aborted) {
      directSession.start('bluetooth');
      return 'connected';
    }
    void stopConnect(device.id);
    if (control.signal.aborted) return 'cancelled';
    scanDevices(setDevices);
    fail(true);
    showToast(t('login.connectFail'));
    return 'failed';
  };

  return { adapter, devices, isConnecting, hasFailed, connect };
}
