import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { readThroughCloud } from '@/device/link/cloudRelay';
import type { StationDeviceItem } from './stationDeviceItem';

/** Opens the parameters of a device through the cloud, once it has answered. */
export function useRemoteSettings() {
  const isFocused = useIsFocused();
  const running = useRef<AbortController>(undefined);
  const [state, setState] = useState<'asking' | 'silent'>();

  // Nothing opens any more for a user who has left the page.
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      running.current?.abort();
      setState(undefined);
    };
  }, [isFocused]);

  const open = useCallback(async (device: Partial<StationDeviceItem>) => {
    const { sn = '', status, deviceType, deviceId, deviceName, ratedPower } = device;
    const request = new AbortController();
    const { signal } = request;
    running.current = request;
    directConnect.httpLogin = true;
    directConnect.sn = sn;
    setState('asking');
    const body = await readThroughCloud(sn, ['SN'], signal).catch(() => undefined);
    if (signal.aborted) return;

    const hasAnswered = Object.values(body ?? {}).some(Boolean);
    // Of a request that failed the client has told.
    setState(body === undefined || hasAnswered ? undefined : 'silent');
    if (!hasAnswered) return;
    if (deviceType === 'DIESEL_GENERATOR') {
      navigate('/screens/paramsController/diesel', { sn, status, ratedPower });
    } else {
      navigate('/screens/paramsController/index', { sn, status, deviceId, deviceName, ratedPower });
    }
  }, []);

  return { open, isAsking: state === 'asking', isSilent: state === 'silent', dismiss: () => setState(undefined) };
}
