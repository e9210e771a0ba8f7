/*
 * Makes up days, months, years and prices and hands them to the chart components in states from
 * loading to failed. The label lists come first; useDay and useEnergy then give one point per
 * label, so a chart must get the same list its series were built from. ChartCard takes series
 * directly, while WebViewChart and APP take a finished option, built by chartOption or, for the
 * ring, written out by hand. Values come from fixed formulas, so each load draws the same figures.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { APP } from '@/components/charts/APP';
import type { ToUMarkArea } from '@/components/charts/areasOnAxis';
import { ChartCard } from '@/components/charts/ChartCard';
import type { ChartSeries } from '@/components/charts/ChartSeries';
import { chartOption } from '@/components/charts/chartOption';
import { RingGauge } from '@/components/charts/RingGauge';
import { SemicircleGauge } from '@/components/charts/SemicircleGauge';
import { useLegendColor as legendColor } from '@/components/charts/useLegendColor';
import { WebViewChart } from '@/components/charts/WebViewChart';
import { toUModeMap } from '@/components/history/timeHelpers';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { Example, Examples } from '../Examples';

const twoDigits = (number: number) => String(number).padStart(2, '0');
const timeOf = (minutes: number) => `${twoDigits(Math.floor(minutes / 60) % 24)}:${twoDigits(minutes % 60)}`;
const everyFiveMinutes = Array.from({ length: 288 }, (_, i) => timeOf(i * 5));
const days = Array.from({ length: 31 }, (_, i) => twoDigits(i + 1));
const months = Array.from({ length: 12 }, (_, i) => twoDigits(i + 1));

/** The clocks go from 02:00 to 03:00 in spring and from 03:00 back to 02:00 in autumn. */
const springDay = everyFiveMinutes.filter((time) => !time.startsWith('02'));
const twoAgain = everyFiveMinutes.filter((time) => time.startsWith('02'));
/**
 * The second 02 hour goes in behind 02:55 and before 03:00, which makes 300 labels of 288. Twelve
 * of them occur twice, so a label alone does not identify a point.
 */
const autumnDay = everyFiveMinutes.flatMap((time) => (time === '02:55' ? [time, ...twoAgain] : [time]));

/**
 * Half a sine wave: 0 at 6, 8.4 at 12 and 0 at 18. Math.max holds the night at 0, where the sine
 * is negative.
 */
const sun = (hour: number) => Math.max(0, Math.sin(((hour - 6) / 12) * Math.PI)) * 8.4;
/**
 * A base of 0.6 with two bell-shaped peaks, 2.2 higher at 19 and 1.1 higher at 7.
 */
const house = (hour: number) => 0.6 + 2.2 * Math.exp(-((hour - 19) ** 2) / 4) + 1.1 * Math.exp(-((hour - 7) ** 2) / 2);

/** The five curves of a day, as the station pages name and colour them. */
function useDay(times: string[], isGap: (hour: number) => boolean = () => false): ChartSeries[] {
  const { t } = useI18nFormat();
  // A name holds four parts split by commas: caption, unit and two direction texts, empty where a
  // curve has none. legendColor is useLegendColor under another name, so keep these calls
  // unconditional and in a fixed order.
  const curve = (key: string, name: string, unit: string, valueAt: (hour: number) => number): ChartSeries => ({
    name,
    unit,
    type: 'line',
    color: legendColor(key),
    data: times.map((time, i) => {
      // Spreads the 24 hours evenly over the labels, whatever their number. On the spring day
      // 03:00 is index 24 of 276, so it counts as hour 2.09 and the curves run on without a jump.
      const hour = (i * 24) / times.length;
      const value = isGap(hour) ? '--' : Math.round(valueAt(hour) * 100) / 100;
      return { value, name: `${time} 2025.06.10 UTC+02:00` };
    }),
  });
  // What the house needs beyond the sun, held between -3 and 3. At noon 0.6 - 8.4 gives -7.8, so
  // -3, and METER_POWER becomes 8.4 - 0.6 - 3 = 4.8.
  const flow = (hour: number) => Math.max(-3, Math.min(3, house(hour) - sun(hour)));
  const discharge = `${t('directConnection.params.discharge')}, ${t('directConnection.params.charge')}`;
  const direction = `${t('overView.exportTooltip')}, ${t('overView.importTooltip')}`;
  return [
    curve('PV_POWER', `${t('inverter.pvPower')},kW,,`, 'kW', sun),
    curve('BATTERY_POWER', `${t('inverter.batteryPower')},kW, ${discharge}`, 'kW', flow),
    curve(
      'METER_POWER',
      `${t('directConnection.ctCheck.gridText')},kW, ${direction}`,
      'kW',
      (h) => sun(h) - house(h) + flow(h),
    ),
    curve('LOAD_POWER', `${t('overView.useElectricity')},kW,,`, 'kW', house),
    curve('SOC', 'SOC,%,,', '%', (h) => 55 - 40 * Math.cos(((h - 5) / 24) * 2 * Math.PI)),
  ];
}

/**
 * Bars swing by up to a third around size times share: with 42 and 0.7 the first is 29.4, rounded
 * to 29. The fifth label has null in both series, a bar without a value.
 */
function useEnergy(labels: string[], size: number): ChartSeries[] {
  const { t } = useI18nFormat();
  const bars = (key: string, caption: string, share: number): ChartSeries => ({
    name: `${caption},kWh,,`,
    unit: 'kWh',
    type: 'bar',
    color: legendColor(key),
    data: labels.map((label, i) => ({
      value: i === 4 ? null : Math.round(size * share * (1 + Math.sin(i * 1.7) / 3)),
      name: label,
    })),
  });
  return [
    bars('PV_GENERATOR_ELECTRICITY', t('inverter.pvPower'), 1),
    bars('USE_ELECTRICITY', t('overView.useElectricity'), 0.7),
  ];
}

/** The same curve, so many points later. */
const turned = (series: ChartSeries, by: number): ChartSeries => ({
  ...series,
  data: series.data.map((point, i) => ({ ...point, value: series.data[(i + by) % series.data.length].value })),
});

const area = (from: string, to: string, color: string): ToUMarkArea => [
  { xAxis: from, itemStyle: { color } },
  { xAxis: to },
];
/**
 * The first area starts later than it ends, so it runs across midnight. All six times are labels
 * on both clock-change days, which differ from a normal day only in the 02 hour.
 */
const plan = [
  area('22:00', '06:00', toUModeMap.GENERAL_MODE.color),
  area('11:00', '14:00', toUModeMap.PH_CHARGE.color),
  area('17:00', '20:00', toUModeMap.OVERLOAD.color),
];

/**
 * Leaving out 47 labels between two shown ones puts these 48 points apart, which is four hours.
 */
const dayAxes = { startAxisName: 'kW', endAxisName: '%', axisInterval: 47 };

function NextDay({ first }: { first: ChartSeries[] }) {
  const [presses, setPresses] = useState(0);
  // Each press moves the values by twelve points, one hour: after the first, 00:00 has the value
  // of 01:00, and after 24 the day is back at its start.
  const series = useMemo(() => first.map((one) => turned(one, presses * 12)), [first, presses]);
  // Until the first press the card is loading and lacks axis labels, though it already has the
  // series.
  return (
    <>
      <Button title="Draw" preQuickClick={false} onPress={() => setPresses(presses + 1)} />
      <View role="group" aria-label="Day">
        <ChartCard
          pure
          loading={presses === 0}
          chartData={series}
          xAxisData={presses > 0 ? everyFiveMinutes : undefined}
          {...dayAxes}
        />
      </View>
    </>
  );
}

export function Charts() {
  const day = useDay(everyFiveMinutes);
  // Points lie 1/12 hour apart, so the gaps take 09:05 to 11:25 and 17:05 to the end; the limits
  // 9, 11.5 and 17 keep their values.
  const withGaps = useDay(everyFiveMinutes, (hour) => (hour > 9 && hour < 11.5) || hour > 17);
  const spring = useDay(springDay);
  const autumn = useDay(autumnDay);
  const month = useEnergy(days, 42);
  const year = useEnergy(months, 1_250_000);
  const yearAxes = { startAxisName: 'kWh', endAxisName: 'kWh', showEndAxis: false };
  const retry = () => showToast('onRetry');
  const hostile: ChartSeries = {
    name: '<b>PV</b><img src=x onerror=alert(1)>,kW,,',
    unit: 'kW',
    type: 'line',
    data: months.map((name) => ({ value: 1, name: `<i>${name}</i>`, toUText: '<u>mode</u>', toUColor: '#FF7B7B' })),
  };

  // planned, prices and ring are declared further down, which works because they are read only
  // when Charts renders, after the module has run.
  return (
    <Examples>
      <Example title="A day: five series of 288 points">
        <ChartCard chartData={day} xAxisData={everyFiveMinutes} {...dayAxes} />
      </Example>
      <Example title="Gaps">
        <ChartCard chartData={withGaps} xAxisData={everyFiveMinutes} {...dayAxes} />
      </Example>
      <Example title="A month, a year">
        <ChartCard chartData={month} xAxisData={days} axisInterval={1} {...yearAxes} />
        <ChartCard chartData={year} xAxisData={months} {...yearAxes} />
      </Example>
      <Example title="Days on which the clocks change, with a plan across midnight">
        {[[springDay, spring] as const, [autumnDay, autumn] as const].map(([times, series]) => (
          <Card key={times.length}>
            <WebViewChart option={planned(times, series)} />
          </Card>
        ))}
      </Example>
      <Example title="Prices: steps, levels, arrows, coloured pieces; a touch marks the hour and tells its mode">
        <Card>
          <WebViewChart option={prices} />
        </Card>
      </Example>
      <Example title="Loading, no data, a problem, a problem over an earlier chart">
        <ChartCard loading />
        <ChartCard />
        <ChartCard hasFailed onRetry={retry} />
        <ChartCard hasFailed onRetry={retry} chartData={year} xAxisData={months} {...yearAxes} />
      </Example>
      <Example title="Names with HTML in them">
        <ChartCard chartData={[hostile]} xAxisData={months} />
      </Example>
      <Example title="A ring that takes no touch">
        <APP option={ring} width={120} height={120} isTouchable={false} />
      </Example>
      <Example title="Another day with each press">
        <NextDay first={day} />
      </Example>
      <Example title="A share as an arc and as a ring">
        <View style={{ flexDirection: 'row' }}>
          <SemicircleGauge value={68} style={{ width: 160, height: 160 }} />
          <RingGauge value={68} style={{ width: 160, height: 160 }} />
        </View>
      </Example>
    </Examples>
  );
}

const planned = (times: string[], series: ChartSeries[]) =>
  chartOption({
    series,
    labels: times,
    labelInterval: 47,
    axes: [
      { name: 'kW', isShown: true },
      { name: '%', isShown: true, isPlain: true },
    ],
    grid: { top: 50, right: 40, bottom: 20, left: 40 },
    signText: 'afterUnit',
    areas: plan,
  });

const modeAt = (hour: number) => (hour < 24 ? { toUText: 'General mode', toUColor: '#81ABFF' } : {});
/**
 * Starts at 180, falls to 138 at hours 11 and 12 and peaks at 349 at hour 20, so the curve crosses
 * both levels, 150 and 300.
 */
const priceAt = (hour: number) => Math.round(180 + 90 * Math.sin(hour / 2.5) + 4 * hour);
/**
 * 24:00 is a 25th point that closes the last hour. It repeats the price of hour 23 and carries no
 * mode.
 */
const hours = [...everyFiveMinutes.filter((time) => time.endsWith('00')), '24:00'];
/**
 * The pieces count in label positions and must join up: 0 to 8, 8 to 13, 13 to 25, with 24 as the
 * last position.
 */
const prices = chartOption({
  series: [
    {
      name: 'Price,€/kWh,,',
      unit: '€/kWh',
      type: 'line',
      color: '#5A5EA6',
      data: hours.map((name, hour) => ({ name, value: priceAt(Math.min(hour, 23)), ...modeAt(hour) })),
      step: 'end',
      levels: [
        { value: 300, color: '#DA4E51' },
        { value: 150, color: '#61AC62' },
      ],
      arrows: [
        { at: 'max', color: '#DA4E51', offset: [6, 6] },
        { at: 'min', color: '#61AC62', offset: [6, -6] },
      ],
      pieces: [
        { from: 0, to: 8, color: '#81ABFF' },
        { from: 8, to: 13, color: '#FF7B7B' },
        { from: 13, to: 25, color: '#91EC7C' },
      ],
    },
  ],
  labels: hours,
  labelInterval: 3,
  axes: [{ name: '€/kWh', isShown: true, isThousandfold: true }],
  tellsMode: true,
  pointer: { color: '#5A5EA6', width: 11 },
  grid: { top: 30, right: 15, bottom: 20, left: 45 },
  legend: false,
});

const ring = {
  series: [
    {
      type: 'pie',
      silent: true,
      radius: ['84%', '100%'],
      label: { show: false },
      data: [
        { value: 70, itemStyle: { color: '#17C2E1' } },
        { value: 30, itemStyle: { color: '#ED6C00' } },
      ],
    },
  ],
};
