/** The parts of a ring, from 0 to 1, for percentages as the server writes them; nothing when there is none to draw. */
export function ringShares(percents: readonly unknown[]): number[] | null {
  const values = percents.map((percent) => Math.max(0, Number.parseFloat(String(percent))) || 0);
  const total = values.reduce((sum, value) => sum + value, 0);
  return total ? values.map((value) => value / total) : null;
}
