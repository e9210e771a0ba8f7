import { getSinogramLength, sinogramSubstring } from '@/core/format/sinogramUtils';

/** A text cut to about three lines of a card in a window of this width; undefined when it fits. */
export function shortened(text: string, windowWidth: number): string | undefined {
  const budget = Math.round((((windowWidth - 64) / 14) * 8) / 3);
  return getSinogramLength(text) > budget ? `${sinogramSubstring(text, 0, budget)}...` : undefined;
}
