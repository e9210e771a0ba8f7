import { useMemo, useState } from 'react';
import { useFetched } from '@/core/fetch/useFetched';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import {
  getDeviceBarIec,
  getDeviceChartData,
  getDeviceCurveIec,
  getDevicePowerDayData,
  getDevicePowerMonthData,
  getDevicePowerYearData,
} from '@/v1/api/device';
import { offsetOf } from '@/v1/charts/ChartView';
import type { DayPoint, PeriodEntry } from '@/v1/charts/chartData';
import { useChartView } from '@/v1/charts/useChartView';
import { shownPoints } from '@/v1/devices/historyPoints';

const bars = [undefined, getDevicePowerDayData, getDevicePowerMonthData, getDevicePowerYearData];

interface Values {
  /** Of a day. */
  points?: DayPoint[];
  /** Of a longer period. */
  entries?: PeriodEntry[];
}

/** What a device measured in the period in view: which points there are, which are drawn, and their values. */
export function useDeviceHistory(device: DeviceRecordV1) {
  const { deviceSn, deviceType, installPosition } = device;
  const { view, turn, show } = useChartView();
  const [chosen, choose] = useState<readonly string[]>([]);
  const { tab, date: time } = view;
  const isDay = tab === 0;

  const catalogues = useFetched(
    String(deviceSn),
    async () =>
      deviceSn
        ? await Promise.all([getDeviceCurveIec({ deviceSn }), getDeviceBarIec({ sn: deviceSn, installPosition })])
        : [],
    { asksOnce: true },
  );
  const catalogue = catalogues.value?.[isDay ? 0 : 1];
  // biome-ignore lint/correctness/useExhaustiveDependencies: a device keeps its kind
  const shown = useMemo(() => shownPoints(catalogue ?? [], chosen, device, isDay), [catalogue, chosen, isDay]);
  const iecPath = shown.map(({ curveField }) => curveField);

  const values = useFetched(
    iecPath.length ? JSON.stringify([deviceSn, view, isDay && iecPath]) : null,
    async (): Promise<Values> => {
      const query = { deviceSn, time, timeZoneOffset: offsetOf(view) };
      const ask = bars[tab];
      if (ask) return { entries: (await ask({ ...query, deviceType })).map((bar) => ({ ...bar, place: bar.xaxis })) };
      const points = await getDeviceChartData({ ...query, iecPath });
      return { points: points.map(({ dataTime, data }) => ({ ...data, time: Number(dataTime) })) };
    },
    { isEmpty: ({ points, entries }) => !(points ?? entries)?.length },
  );
  return { view, turn, show, isDay, catalogues, catalogue, shown, choose, values };
}
