import type { GestureResponderEvent } from 'react-native';

/** Two taps within this time, in milliseconds, and this distance are one double tap. */
const TIME = 350;
const REACH = 30;

interface Tap {
  pageX?: number;
  pageY?: number;
  /** Of the event itself: while a page is drawn, its handler has to wait. */
  timestamp?: number;
}

let last = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
let hasArrived = false;

/** To be told when a page or a window comes to the front. */
export function noteArrival(): void {
  hasArrived = true;
}

/** Whether the tap belongs to the one before, which brought what now lies under the finger. Keys and screen readers tap nowhere. */
export function isSecondTap(event?: Pick<GestureResponderEvent, 'nativeEvent'>): boolean {
  const { pageX: x = 0, pageY: y = 0, timestamp: time = 0 }: Tap = event?.nativeEvent ?? {};
  if (!x && !y) return false;
  const isSecond = hasArrived && time - last.time < TIME && Math.hypot(x - last.x, y - last.y) < REACH;
  last = { time, x, y };
  hasArrived = isSecond;
  return isSecond;
}
