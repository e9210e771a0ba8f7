import type { ChartOption } from '@/components/charts/drawing/Drawing';

const days = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

/** Series of bars by the stack that they belong to. */
const stacks = {
  roof: ['East', 'South', 'West'],
  cellar: ['Heat pump', 'Wash', 'Light', 'Server'],
  '': ['Car', 'Rest'],
};

const valuesOf = (series: number) => days.map((_, day) => 40 + ((series * 53 + day * 37) % 160));

const series = Object.entries(stacks)
  .flatMap(([stack, names]) => names.map((name) => ({ name, stack })))
  .map(({ name, stack }, place) => ({
    name,
    type: 'bar',
    stack: stack || undefined,
    data: valuesOf(place),
    markLine:
      name === 'Rest' ? { lineStyle: { type: 'dashed' }, data: [[{ type: 'min' }, { type: 'max' }]] } : undefined,
  }));

export const exampleChart: ChartOption = {
  tooltip: { trigger: 'axis', axisPointer: { type: 'shadow' }, confine: true },
  grid: { top: 16, right: 16, bottom: 24, left: 8, containLabel: true },
  xAxis: { type: 'category', data: days },
  yAxis: { type: 'value' },
  series,
};

/** The same with a window over the first days. */
export const zoomedChart: ChartOption = {
  ...exampleChart,
  dataZoom: [
    {
      type: 'slider',
      start: 0,
      end: 30,
      top: '98%',
      height: 4,
      handleSize: 0,
      showDetail: false,
      fillerColor: 'rgba(17, 100, 210, 0.42)',
      borderColor: 'rgba(17, 100, 210, 0.12)',
    },
    {
      type: 'inside',
      start: 0,
      end: 30,
      zoomOnMouseWheel: false,
      moveOnMouseMove: true,
      preventDefaultMouseMove: false,
    },
  ],
};
