import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { readThroughCloud } from '@/device/link/cloudRelay';
import type { StationDeviceItem } from './stationDeviceItem';
import { stationDevices } from './stationDevices';

interface Device extends Partial<StationDeviceItem> {
  stationId?: string;
}

/**
 * The device as the list of its station tells it, for pages that were not opened from there: an alarm knows neither its
 * state nor its rated power, without which limits in kW would be written on a wrong scale.
 */
async function completed(device: Device): Promise<Device> {
  const { sn, stationId, deviceType, ratedPower } = device;
  if (ratedPower !== undefined || !stationId || deviceType === 'DIESEL_GENERATOR') return device;
  const record = (await stationDevices(stationId)).find((each) => each.sn === sn);
  return record ? { ...device, ...record, ratedPower: record.ratedPower ?? null } : device;
}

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

  const open = useCallback(async (device: Device) => {
    const { sn = '', deviceType } = device;
    const request = new AbortController();
    const { signal } = request;
    running.current = request;
    directConnect.httpLogin = true;
    directConnect.sn = sn;
    setState('asking');
    const [body, known] = await Promise.all([readThroughCloud(sn, ['SN'], signal), completed(device)]).catch(() => []);
    if (signal.aborted) return;

    const hasAnswered = Object.values(body ?? {}).some(Boolean);
    // Of a request that failed the client has told.
    setState(body === undefined || hasAnswered ? undefined : 'silent');
    if (!known || !hasAnswered) return;
    const { status, deviceId, deviceName, ratedPower } = known;
    if (deviceType === 'DIESEL_GENERATOR') {
      navigate('/screens/paramsController/diesel', { sn, status, ratedPower });
    } else {
      navigate('/screens/paramsController/index', { sn, status, deviceId, deviceName, ratedPower });
    }
  }, []);

  return { open, isAsking: state === 'asking', isSilent: state === 'silent', dismiss: () => setState(undefined) };
}
