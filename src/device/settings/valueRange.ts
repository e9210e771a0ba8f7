import type { RangeText } from './settingTypes';

export interface ValueRange {
  /** Whether the value lies between the bounds; a square bracket includes its bound. */
  holds(value: number): boolean;
  /** Decimals that a value may have: as many as the lower bound is written with. */
  decimals: number;
}

const grammar = /^([[(])(-?[\d.]+), ?(-?[\d.]+|∞)([\])])$/;

export function valueRange(text: RangeText): ValueRange {
  const parts = grammar.exec(text);
  if (!parts) throw new Error(`Not a range: ${text}`);
  const low = Number(parts[2]);
  const high = parts[3] === '∞' ? Number.POSITIVE_INFINITY : Number(parts[3]);
  return {
    holds: (value) =>
      (parts[1] === '[' ? value >= low : value > low) && (parts[4] === ']' ? value <= high : value < high),
    decimals: parts[2].split('.')[1]?.length ?? 0,
  };
}
