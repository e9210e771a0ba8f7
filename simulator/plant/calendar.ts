/**
 * Stations live in local time. A "local minute" counts minutes since 1970 on the station's own clock, a "day" whole
 * local days since then; both are plain numbers, so that no conversion can slip in between.
 */
export const minutesPerDay = 1440;

export function localMinute(time: number, offsetMinutes: number): number {
  return time / 60_000 + offsetMinutes;
}

export function dayOf(minute: number): number {
  return Math.floor(minute / minutesPerDay);
}

export function dayFrom(year: number, month: number, date = 1): number {
  return Date.UTC(year, month - 1, date) / 86_400_000;
}

/** "2025-06-10 08:00:00", as the server writes times. */
export function timeText(minute: number): string {
  return new Date(Math.floor(minute * 60) * 1000).toISOString().slice(0, 19).replace('T', ' ');
}

export function dateText(day: number): string {
  return new Date(day * 86_400_000).toISOString().slice(0, 10);
}

export type Period = { from: number; to: number };

/** The days of "2025-06-10", "2025-06" or "2025"; anything else is no period. */
export function periodOf(text: string): Period | null {
  const parts = /^(\d{4})(?:-(\d{2}))?(?:-(\d{2}))?$/.exec(text);
  if (!parts) return null;
  const [year, month, date] = parts.slice(1).map(Number);
  if (date) return { from: dayFrom(year, month, date), to: dayFrom(year, month, date) };
  if (month) return { from: dayFrom(year, month), to: dayFrom(year, month + 1) - 1 };
  return { from: dayFrom(year, 1), to: dayFrom(year + 1, 1) - 1 };
}
