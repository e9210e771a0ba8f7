// Times of the day as "HH:mm" and as the word that registers hold: hour x 256 + minute.

const unset = '--:--';
const twoDigits = (value: number | string) => String(value).padStart(2, '0');

/** Hour and minute as "HH:mm"; "--:--" when they are no time of the day, nothing when neither is given. */
export function formaTime({ time1, time2 }: { time1?: number | string; time2?: number | string }): string {
  const [hour, minute] = [Number(time1 ?? 0), Number(time2 ?? 0)];
  const isTime = hour >= 0 && hour <= 23 && minute >= 0 && minute <= 59;
  const given = [time1, time2].filter((part) => part !== undefined);
  return isTime ? given.map(twoDigits).join(':') : unset;
}

/** An unset word, 65535, gives "--:--". */
export const timeOfWord = (word: number): string => formaTime({ time1: word >> 8, time2: word & 0xff });

export function wordOfTime(time: string): number {
  const [hour, minute] = time.split(':').map(Number);
  return hour * 256 + minute;
}

/** The bytes of a date and time, which a device's clock keeps in three words. */
export const writeTime = (...words: [number, number, number]): number[] =>
  words.flatMap((word) => [word >> 8, word & 0xff]);

/** The date and time in those words; the year as the device counts it. */
export function readTime(...words: [number, number, number]) {
  const [year, month, day, hour, minute, second] = writeTime(...words);
  return { year, month, day, hour, minute, second };
}

/** The time in a word of four hexadecimal digits: "0A1E" is 10:30. */
export const parseHexToTimeStr = (text = ''): string =>
  /^[\da-f]{4}$/i.test(text) ? timeOfWord(Number.parseInt(text, 16)) : unset;

/** NaN for what is no time. The cloud may leave one out. */
export function timeToMinutes(time: string | null | undefined): number {
  const [hour, minute] = (time ?? '').split(':').map(Number);
  return hour * 60 + minute;
}
