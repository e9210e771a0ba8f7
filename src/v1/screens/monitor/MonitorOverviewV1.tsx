import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { useToday } from '@/core/fetch/useToday';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getOverviewCurve, getRunningOverview } from '@/v1/api/overview';
import { type ChartView, presentView } from '@/v1/charts/ChartView';
import { DatePickerSelect } from '@/v1/charts/DatePickerSelect';
import { chartHeight } from '@/v1/charts/HistoryChart';
import { PeriodBars } from '@/v1/charts/PeriodBars';
import { useSessionV1 } from '@/v1/core/session';
import { SystemAnnouncement } from '@/v1/kit/SystemAnnouncement';
import { FleetFigures } from './FleetFigures';
import { FleetSavings } from './FleetSavings';
import { fleetBars } from './fleetBars';
import { useDisabledNotice } from './useDisabledNotice';

const MONTH = 1;

/** All stations of the user in one sum. */
export default function MonitorOverviewV1() {
  const { income } = useSessionV1().org;
  const figures = useFetched(`income ${income}`, () => getRunningOverview({ income: income ?? undefined }));
  const [view, setView] = useState<ChartView>(() => presentView(MONTH));
  const { date, tab } = view;
  const bars = useFetched(
    `${tab} ${date}`,
    async () => fleetBars(await getOverviewCurve({ date, durationType: tab })),
    { isEmpty: ({ entries }) => !entries.length },
  );
  useRegularRefresh(bars.reload, true, 120_000);
  useDisabledNotice();

  // Whoever comes back finds the present month.
  const month = useToday().slice(0, 7);
  const [visit, setVisit] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new month begins anew
  const begin = useCallback(() => {
    setVisit((before) => before + 1);
    setView(presentView(MONTH));
  }, [month]);
  useFocusEffect(begin);

  return (
    <View style={styles.page}>
      <SystemAnnouncement />
      <RefreshView onRefresh={() => Promise.all([figures.reload(), bars.reload()])}>
        <StateView of={figures} waiting={<FleetFigures />} empty={<FleetFigures />}>
          {(found) => <FleetFigures figures={found} />}
        </StateView>
        <Card containerStyle={styles.card}>
          <DatePickerSelect key={visit} tabs={[1, 2, 3]} onChange={setView} />
          <StateView of={bars} isCard height={chartHeight}>
            {(found) => <PeriodBars view={view} {...found} />}
          </StateView>
        </Card>
        <FleetSavings {...figures.value} />
      </RefreshView>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  card: { marginTop: 16, marginHorizontal: 16 },
});
