interface LabelStep {
  /** The least part of the axis in view, in percent, for which it holds. */
  above: number;
  interval: number;
}

const dayLabels: LabelStep[] = [
  { above: 50, interval: 23 },
  { above: 20, interval: 11 },
  { above: 10, interval: 5 },
  { above: 8, interval: 3 },
  { above: 6, interval: 2 },
  { above: 3.7, interval: 1 },
];

/** How many labels of the x axis are left out between two shown, when so many percent of it are in view. */
export function labelIntervalAt(span: number, labelCount: number, widest: number): number {
  if (labelCount > 83) {
    if (span > 83) return widest;
    return dayLabels.find(({ above }) => span > above)?.interval ?? 0;
  }
  // The days of a month; fewer labels all have room.
  return labelCount > 27 && span <= 50 ? 0 : widest;
}
