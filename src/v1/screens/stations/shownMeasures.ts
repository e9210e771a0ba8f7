import type { ChartMeasureV1 } from '@/v1/api/station';
import type { MeasureV1 } from '@/v1/charts/chartData';

const colors: Partial<Record<string, string>> = {
  power: '#17C2E1',
  thirdPower: '#938AFF',
  loadPower: '#ED6C00',
  battery: '#7EF96C',
  pMeter: '#429E7D',
  SOC: '#FFB77C',
  eTotal: '#15CDF4',
  eusetotal: '#FA8726',
  ebatteryCharge: '#28DEC2',
  ebatteryDischarge: '#96AFB8',
  eselltotal: '#FFE80B',
  ebuytotal: '#FEBA21',
  qmkElec: '#938AFF',
  income: '#FFA940',
};

/** For what a station measures besides, such as the charge of each battery. */
const others = [
  ...['#8D8100', '#E2FF01', '#EAD700', '#A0EEFF', '#3D4FDB'],
  ...['#CC2EBF', '#FC8FF3', '#32E0CC', '#EFCDCD', '#681261'],
];

/** These two make up one sum. */
const isProduced = (key: string) => key === 'eTotal' || key === 'qmkElec';

/** With the colours that known measures have on every chart. */
export function drawnMeasures(measures: readonly ChartMeasureV1[]): MeasureV1[] {
  const unknown = measures.filter(({ key }) => !colors[key]);
  return measures.map((measure) => ({
    ...measure,
    color: colors[measure.key] ?? others[unknown.indexOf(measure) % others.length],
    stack: isProduced(measure.key) ? 'product' : undefined,
  }));
}

/** The measures of bars: those chosen, as far as there are any, or the first two. */
export function chosenMeasures(measures: readonly ChartMeasureV1[], chosen: readonly string[]): ChartMeasureV1[] {
  const found = measures.filter(({ key }) => chosen.includes(key));
  return found.length ? found : measures.slice(0, 2);
}
