/** One period of a time-of-use plan, from one time of day ("HH:mm") to another, in the colour of its mode. */
export type ToUMarkArea = [start: { xAxis: string; itemStyle?: { color?: string } }, end: { xAxis: string }];

const covers = (from: string, to: string, time: string) =>
  from < to ? from <= time && time < to : from <= time || time < to;

/**
 * The periods as places on an axis of times. A period across midnight gives two areas. Times are looked up instead of
 * counted, since a day on which the clocks change leaves an hour out or has one twice.
 */
export function areasOnAxis(areas: readonly ToUMarkArea[], times: readonly string[]) {
  const last = times.length - 1;
  return areas.flatMap(([{ xAxis: from, itemStyle }, { xAxis: end }]) => {
    const to = end === '00:00' ? '24:00' : end;
    if (from === to) return [];
    const isIn = times.map((time) => covers(from, to, time));
    const starts = isIn.flatMap((inside, place) => (inside && !isIn[place - 1] && place < last ? [place] : []));
    return starts.map((start) => {
      const outside = isIn.indexOf(false, start);
      return [{ xAxis: start, itemStyle }, { xAxis: outside < 0 ? last : outside }];
    });
  });
}
