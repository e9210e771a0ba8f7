import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export interface WheelEvents {
  /** A finger or the mouse takes hold of the wheel. */
  onGrab: () => void;
  onMove: (offset: number) => void;
  /** The wheel has come to a stop, not always on a row. */
  onStop: (offset: number) => void;
  /** Turns the wheel by rows. */
  onStep: (rows: number) => void;
}

/** Reports how the wheel's scroll view is moved; gives the properties that the scroll view needs for it. */
export type UseWheelMotion = (
  view: RefObject<ScrollView | null>,
  itemHeight: number,
  events: WheelEvents,
) => Partial<ScrollViewProps>;
