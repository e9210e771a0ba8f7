// Looking up a global is slow in the test runner.
const { floor, imul } = Math;

/** Random numbers that are the same in every run: the number of a failing case is enough to repeat it. */
export function randomOf(seed: number) {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  const upTo = (most: number) => floor(next() * (most + 1));
  const bytes = (count: number) => {
    const list: number[] = [];
    while (list.length < count) list.push(upTo(255));
    return list;
  };
  return { upTo, bytes };
}

export type Random = ReturnType<typeof randomOf>;
