import { useMemo, useState } from 'react';
import { chartStyles } from '@/components/charts/chartStyles';
import { ParamsSelect } from '@/components/filters/ParamsSelect';
import { Card } from '@/components/kit/Card';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { StationBarsV1, StationCurveV1 } from '@/v1/api/station';
import type { ChartView } from '@/v1/charts/ChartView';
import { DatePickerSelect } from '@/v1/charts/DatePickerSelect';
import { DayCurve } from '@/v1/charts/DayCurve';
import { chartHeight } from '@/v1/charts/HistoryChart';
import { PeriodBars } from '@/v1/charts/PeriodBars';
import { runTypes } from '@/v1/stations/stationCodes';
import { EnergyShares } from './EnergyShares';
import { chosenMeasures, drawnMeasures } from './shownMeasures';
import type { StationHistoryData } from './useStationHistory';

interface StationHistoryProps {
  of: StationHistoryData;
  /** Without one nothing is known of its history. */
  runType: number | undefined;
  /** Something else than the inverters produces too. */
  hasOthers: boolean;
}

/** What a station made and used in a period, and how that divides. */
export function StationHistory({ of: history, runType, hasOthers }: StationHistoryProps) {
  const [chosen, choose] = useState<readonly string[]>([]);
  const { view, turn, show, value } = history;
  return (
    <Card containerStyle={chartStyles['chart-view']}>
      <DatePickerSelect key={turn} tab={view.tab} onChange={show} />
      <StateView isCard of={history} height={chartHeight}>
        {({ curve, bars }) => (
          <>
            {curve && <Day date={view.date} reply={curve} />}
            {bars && <Period view={view} reply={bars} chosen={chosen} choose={choose} />}
          </>
        )}
      </StateView>
      {runType !== runTypes.grid && (
        <EnergyShares
          figures={(value?.curve ?? value?.bars)?.eRatioGraph}
          isExplained={runType === runTypes.storage || runType === runTypes.parallel}
          hasOthers={hasOthers}
        />
      )}
    </Card>
  );
}

function Day({ date, reply: { config, kordConfig, curve } }: { date: string; reply: StationCurveV1 }) {
  const measures = useMemo(() => drawnMeasures([...(config ?? []), ...(kordConfig ?? [])]), [config, kordConfig]);
  const points = useMemo(() => (curve ?? []).map((point) => ({ ...point, time: Number(point.dateStamp) })), [curve]);
  return <DayCurve date={date} measures={measures} points={points} />;
}

interface PeriodProps {
  view: ChartView;
  reply: StationBarsV1;
  chosen: readonly string[];
  choose: (keys: readonly string[]) => void;
}

function Period({ view, reply: { config, curve }, chosen, choose }: PeriodProps) {
  const { t } = useI18nFormat();
  const shown = useMemo(() => chosenMeasures(config ?? [], chosen), [config, chosen]);
  const measures = useMemo(() => drawnMeasures(shown), [shown]);
  const entries = useMemo(() => (curve ?? []).map((entry) => ({ ...entry, place: Number(entry.date) })), [curve]);
  const optionsOf = (list: typeof shown) => list.map(({ key, name: header }) => ({ key, header }));
  return (
    <>
      <ParamsSelect
        options={optionsOf(config ?? [])}
        mostChosen={2}
        tip={config && config.length > 2 ? t('moreTwoIEC') : undefined}
        value={optionsOf(shown)}
        onChange={(options) => choose(options.map(({ key }) => key))}
      />
      <PeriodBars view={view} measures={measures} entries={entries} />
    </>
  );
}
