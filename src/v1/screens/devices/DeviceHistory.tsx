import { useMemo } from 'react';
import { View } from 'react-native';
import { ValueRows } from '@/components/cards/ValueRows';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { NextArrow } from '@/components/kit/rowParts';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { DatePickerSelect } from '@/v1/charts/DatePickerSelect';
import { DayCurve } from '@/v1/charts/DayCurve';
import { chartHeight } from '@/v1/charts/HistoryChart';
import { PeriodBars } from '@/v1/charts/PeriodBars';
import { choiceOf, measureOf, pointGroups } from '@/v1/devices/historyPoints';
import { useNavBar } from '@/v1/devices/useNavBar';
import { PageV1 } from '@/v1/kit/PageV1';
import { useDeviceHistory } from './useDeviceHistory';

/** What a device measured: a day as lines, longer periods as bars, of points that the user chooses. */
export default function DeviceHistory() {
  const { deviceInfo, stationInfo, previousRoute } = usePageParams('/pages/station/deviceDetails/history');
  useNavBar({ deviceInfo, stationInfo, previousRoute });
  const { t } = useI18nFormat();
  const { view, turn, show, isDay, catalogues, catalogue = [], shown, choose, values } = useDeviceHistory(deviceInfo);
  const measures = useMemo(() => shown.map((point) => measureOf(point, deviceInfo, isDay)), [shown, deviceInfo, isDay]);

  const choosePoints = async () => {
    const answer = await openForResult('/pages/filter/index', {
      title: t('selectIec'),
      dataSource: pointGroups(catalogue),
      defaultSelectIds: choiceOf(shown),
      maxNum: { num: 10, desc: t('iecMaxNum') },
      unitMax: { num: 2, desc: t('iecMaxUnit') },
    });
    if (answer) choose(answer.isReset ? [] : Object.values(answer.selectIds).flat().map(String));
  };

  return (
    <PageV1 of={{ ...catalogues, reload: catalogues.value ? values.reload : catalogues.reload }}>
      {() => (
        <>
          <Card contentStyle={styles.points} onPress={choosePoints}>
            <View style={styles.count}>
              <ValueRows
                rows={[
                  {
                    label: t('selectIec'),
                    value: `${t('hasSelected')}: ${shown.length} / ${t('total')}: ${catalogue.length}`,
                  },
                ]}
              />
            </View>
            <NextArrow />
          </Card>
          <Card>
            <DatePickerSelect key={turn} tab={view.tab} onChange={show} />
            {shown.length ? (
              <StateView isCard of={values} height={chartHeight}>
                {({ points, entries = [] }) =>
                  points ? (
                    <DayCurve date={view.date} measures={measures} points={points} device={deviceInfo} />
                  ) : (
                    <PeriodBars view={view} measures={measures} entries={entries} />
                  )
                }
              </StateView>
            ) : (
              <Empty />
            )}
          </Card>
        </>
      )}
    </PageV1>
  );
}

const styles = myStyleSheet.create({
  points: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  count: { flex: 1 },
});
