import type { ReactElement } from 'react';

import type { MapStyle } from './mapStyle';

export type LngLat = [longitude: number, latitude: number];

export interface MapContent {
  /** The map moves there when it changes. */
  center: LngLat;
  /** Without it the map stays as near as the user has brought it. */
  zoom?: number;
  /** Stands with its foot on the centre. */
  marker?: ReactElement;
  /** Hangs under the centre. */
  label?: ReactElement;
  onPress?: (point: LngLat) => void;
}

export interface MapCanvasProps extends MapContent {
  mapStyle: MapStyle;
  onProblem: () => void;
}
