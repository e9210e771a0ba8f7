import type { Drawing, OnChartEvent } from './drawing/Drawing';

export interface ChartSurfaceProps {
  /** Called with the live chart as soon as there is one, and again when the system had to start it anew. */
  onReady: (drawing: Drawing) => void;
  onEvent: OnChartEvent;
}
