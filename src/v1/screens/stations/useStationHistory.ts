import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import {
  getStationBarChartDataV2,
  getStationCurveDataV2,
  type StationBarsV1,
  type StationCurveV1,
} from '@/v1/api/station';
import { type ChartView, offsetOf } from '@/v1/charts/ChartView';
import { useChartView } from '@/v1/charts/useChartView';

const REFRESH = 120_000;

interface Reply {
  /** Of a day. */
  curve?: StationCurveV1 | null;
  /** Of a longer period. */
  bars?: StationBarsV1 | null;
}

export interface StationHistoryData extends Fetched<Reply> {
  view: ChartView;
  /** Of the view, as `useChartView` counts it. */
  turn: number;
  show: (view: ChartView) => void;
}

/** The history of a station in the period in view. Without its kind nothing is asked, and there is none. */
export function useStationHistory(stationId: IdV1, runType: number | undefined): StationHistoryData {
  const { view, turn, show } = useChartView();
  const { tab, date } = view;
  const history = useFetched(
    `${stationId} ${runType} ${tab} ${date}`,
    async (): Promise<Reply> => {
      if (runType === undefined) return {};
      const query = { stationId, stationType: runType, date, timeZoneOffset: offsetOf(view) };
      return tab === 0
        ? { curve: await getStationCurveDataV2(query) }
        : { bars: await getStationBarChartDataV2(query) };
    },
    { isEmpty: ({ curve, bars }) => !(curve ?? bars)?.curve?.length },
  );
  useRegularRefresh(() => void history.reload(), runType !== undefined, REFRESH);
  return { ...history, view, turn, show };
}
