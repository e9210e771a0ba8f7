import { afterNumber } from '@/core/format/afterNumber';
import type { ChartPoint } from '../ChartSeries';

/** A point as the drawn series holds it: with its value as the user's language writes it. */
export interface DrawnPoint extends ChartPoint {
  convertValue: string;
}

interface PointUnderFinger {
  /** The sign in the colour of the series, as HTML. */
  marker: string;
  seriesName: string;
  data: DrawnPoint;
}

/** Stands in an option record where the chart library takes a function, which could not cross into a web view. */
export type Formatter =
  | { run: 'caption' }
  | { run: 'axisLabel'; unit: string; isPlain: boolean }
  | { run: 'thousandth' }
  | { run: 'tooltip'; signText: 'below' | 'afterUnit' }
  | { run: 'mode' }
  | { run: 'besideFinger' };

const partsOf = (seriesName: string) => seriesName.split(',');

const thousands = [
  [1e9, 'G'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

function axisLabel(value: number, unit: string, format: (value: number, leastDecimals: number) => string): string {
  if (unit === '%') return String(Math.round(value));
  const [size, letter] = thousands.find(([size]) => Math.abs(value) >= size) ?? [1, ''];
  return format(value / size, letter ? 0 : 2) + letter;
}

const localFormat = (language: string) => {
  const formats = [0, 2].map(
    (decimals) =>
      new Intl.NumberFormat(language, {
        useGrouping: false,
        minimumFractionDigits: decimals,
        maximumFractionDigits: 3,
      }),
  );
  return (value: number, leastDecimals: number) => formats[leastDecimals && 1].format(value);
};

/** With a point in every language. */
const plainFormat = (value: number, leastDecimals: number) =>
  leastDecimals ? value.toFixed(leastDecimals) : String(Number(value.toFixed(3)));

const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const html = (text = '') => String(text).replace(/[&<>"']/g, (sign) => signs[sign]);

/** The time-of-use mode of a point, after a chip in its colour. */
function mode({ toUText, toUColor }: DrawnPoint): string {
  const chip = `<span style="display:inline-block;width:10px;height:10px;border-radius:2px;margin-right:5px;background:${html(toUColor)}"></span>`;
  return toUText ? `<div>${chip}${html(toUText)}</div>` : '';
}

const head = (point: DrawnPoint) =>
  `<div style="padding:0 10px 6px;margin-bottom:6px;border-bottom:1px solid #EFEFEF"><div>${html(point.name)}</div>${mode(point)}</div>`;

/** What the sign of a value means. */
function meaning({ seriesName, data }: PointUnderFinger): string {
  const [, , positive, negative] = partsOf(seriesName);
  const value = Number(data.value);
  return html(value > 0 ? positive : value < 0 ? negative : '');
}

function row(point: PointUnderFinger, signText: 'below' | 'afterUnit', language: string): string {
  const { marker, seriesName, data } = point;
  const [caption, unit] = partsOf(seriesName);
  const sign = meaning(point);
  const isKnown = /\d/.test(data.convertValue);
  const value = isKnown ? data.convertValue + (unit && afterNumber(unit, language)) : '--';
  const text = `${marker}${html(caption)}:  ${html(value)}`;
  const below = sign && `<div style="padding-left:14px">${sign.trim()}</div>`;
  return `<div style="max-width:230px;white-space:normal;break-inside:avoid;padding:0 5px 0 10px">${text}${signText === 'below' ? below : sign}</div>`;
}

const LINE_HEIGHT = 16;
/** What else a tooltip holds: its edges, the time and the mode. */
const HEAD_HEIGHT = 66;

/** A phone shows nothing beyond the chart: rows for which it is not high enough stand side by side. */
function tooltip(
  points: PointUnderFinger[],
  signText: 'below' | 'afterUnit',
  chartHeight: number,
  language: string,
): string {
  const rows = points.map((point) => row(point, signText, language)).join('');
  const signs = signText === 'below' ? points.filter((point) => meaning(point).trim()).length : 0;
  const room = Math.max(1, Math.floor((chartHeight - HEAD_HEIGHT) / LINE_HEIGHT));
  return `${head(points[0].data)}<div style="columns:${Math.ceil((points.length + signs) / room)}">${rows}</div>`;
}

interface TooltipSizes {
  viewSize: [width: number, height: number];
  contentSize: [width: number, height: number];
}

/** What stays free around the tooltip. */
const EDGE = 8;

/** At the far edge of the chart, so that the touched point stays in sight. */
function besideFinger([x]: number[], _points: unknown, _element: unknown, _place: unknown, sizes: TooltipSizes) {
  const [room] = sizes.viewSize;
  return [x < room / 2 ? room - sizes.contentSize[0] - EDGE : EDGE, EDGE];
}

/** The function that a formatter in an option record stands for, in a chart of this height. */
export function formatterFunction(formatter: Formatter, language: string, chartHeight: number) {
  switch (formatter.run) {
    case 'caption':
      return (seriesName: string) => partsOf(seriesName)[0];
    case 'axisLabel': {
      if (formatter.isPlain) return (value: number) => axisLabel(value, formatter.unit, plainFormat).replace('K', 'k');
      const format = localFormat(language);
      return (value: number) => axisLabel(value, formatter.unit, format);
    }
    case 'thousandth': {
      const format = localFormat(language);
      return (value: number) => format(value / 1000, 0);
    }
    case 'mode':
      return ([point]: PointUnderFinger[]) => {
        const text = mode(point.data);
        return text && `<div style="padding:0 10px">${text}</div>`;
      };
    case 'tooltip':
      return (points: PointUnderFinger[]) => tooltip(points, formatter.signText, chartHeight, language);
    case 'besideFinger':
      return besideFinger;
  }
}
