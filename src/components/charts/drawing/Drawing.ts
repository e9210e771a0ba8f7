/** The chart library's option record, with formatters named instead of written out. */
export type ChartOption = Record<string, unknown>;

/** An action of the chart library, such as { type: 'showTip', seriesIndex: 0, dataIndex: 0 }. */
export interface ChartAction {
  type: string;
  [detail: string]: unknown;
}

/** What a chart tells of its user, by the library's names. */
export interface ChartEvents {
  /** The part of the x axis that is in view now, in percent. */
  dataZoom: { start: number; end: number };
  /** The place on the x axis whose tooltip appeared. */
  showTip: { dataIndex: number };
}

export interface DrawSettings {
  /** Replaces what is drawn instead of changing it. */
  notMerge?: boolean;
  /** Draws with the next frame instead of at once. */
  lazyUpdate?: boolean;
  /** Writes the numbers. */
  language: string;
}

/** A live chart. */
export interface Drawing {
  draw: (option: ChartOption, settings: DrawSettings) => void;
  act: (action: ChartAction) => void;
}

export type OnChartEvent = <Name extends keyof ChartEvents>(name: Name, event: ChartEvents[Name]) => void;
