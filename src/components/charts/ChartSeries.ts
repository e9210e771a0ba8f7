export interface ChartPoint {
  /** A text such as "--" or null is a gap. */
  value: number | string | null;
  /** Heads the tooltip. */
  name: string;
  /** Colour and name of the time-of-use mode at that time. */
  toUColor?: string;
  toUText?: string;
}

export interface ChartSeries {
  /** Four parts between commas: caption, unit, text for positive values, text for negative values. */
  name: string;
  /** Without one the series takes the palette's colour of its place. */
  color?: string | null;
  type: 'line' | 'bar';
  /** Bars of one stack stand on each other. */
  stack?: string;
  unit: string;
  /** One for each label of the x axis. */
  data: ChartPoint[];
}
