import { useMemo } from 'react';
import { getTripleList } from '@/api/stationApi';
import type { DeviceRecord } from '@/api/types';
import { deviceRow, generatorRow } from '@/components/devices/stationDeviceItem';
import { useFetched } from '@/core/fetch/useFetched';

/** The devices of a station, followed by its diesel generators. Either list stands without the other. */
export function useStationDevices(
  stationId: string | undefined,
  getDevices: (stationId: string) => Promise<DeviceRecord[]>,
) {
  const key = stationId ?? null;
  const devices = useFetched(key, () => getDevices(stationId!));
  const generators = useFetched(key, () => getTripleList(stationId!));
  const lists = [devices, generators];
  const rows = useMemo(
    () => [...(devices.value ?? []).map(deviceRow), ...(generators.value ?? []).map(generatorRow)],
    [devices.value, generators.value],
  );

  return {
    rows,
    isLoading: lists.some(({ state }) => state === 'loading'),
    hasFailed: lists.some((list) => list.hasFailed),
    reload: async () => {
      await Promise.all(lists.map((list) => list.reload()));
    },
  };
}
