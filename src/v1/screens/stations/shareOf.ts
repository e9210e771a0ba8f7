import type { IdV1 } from '@/core/navigation/params/v1/records';

type Figure = IdV1 | null | undefined;

const isKnown = (figure: Figure) => figure !== null && figure !== undefined && figure !== '' && !Number.isNaN(+figure);

interface Share {
  /** How far its bar is filled, in percent. */
  filled: number;
  /** What stands at the ends of the bar, in percent; nothing where nothing is known, or nothing is left. */
  part?: number;
  rest?: string;
}

/** The share of a part in a sum. All of nothing is 100 %, though there is nothing to fill. */
export function shareOf(part: Figure, sum: Figure): Share {
  if (!isKnown(part) || !isKnown(sum)) return { filled: 0 };
  const whole = Number(sum);
  if (!whole) return { filled: 0, part: 100 };
  // No part is larger than its sum, whatever the server counts.
  const percent = Math.min(100, Math.max(0, Number(((Number(part) / whole) * 100).toFixed(2))));
  return { filled: percent, part: percent, rest: percent < 100 ? (100 - percent).toFixed(2) : undefined };
}
