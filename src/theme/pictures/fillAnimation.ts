import { channels, mix } from './shades';

const SIZE = 170;
const RADIUS = 65;
const FRAME_RATE = 30;
const FRAMES = 4 * FRAME_RATE;

const fixed = <T>(k: T) => ({ a: 0, k });
const origin = fixed([0, 0]);
const inPlace = { p: origin, a: origin, s: fixed([100, 100]), r: fixed(0), o: fixed(100) };

function slide(from: number[], to: number[]) {
  const steady = { i: { x: 0.5, y: 0.5 }, o: { x: 0.5, y: 0.5 } };
  return {
    a: 1,
    k: [
      { t: 0, s: from, ...steady },
      { t: FRAMES, s: to },
    ],
  };
}

/** A closed shape from its corners and the handles that lead out of each; the handles that lead in mirror them. */
function shape(v: number[][], o: number[][]) {
  return { c: true, v, o, i: o.map(([x, y]) => [-x, -y]) };
}

function disc() {
  const [centre, handle] = [SIZE / 2, RADIUS * 0.5523];
  const corners = [
    [centre, centre - RADIUS],
    [centre + RADIUS, centre],
    [centre, centre + RADIUS],
    [centre - RADIUS, centre],
  ];
  return shape(corners, [
    [handle, 0],
    [0, handle],
    [-handle, 0],
    [0, -handle],
  ]);
}

/** Water two waves long, each as long as the picture is wide: one wave further on it looks the same again. */
function water(height: number) {
  const surface = [-1, 0, 1, 2, 3, 4, 5].map((half) => [(half * SIZE) / 2, half % 2 === 0 ? height : -height]);
  const floor = [
    [2.5 * SIZE, SIZE],
    [-0.5 * SIZE, SIZE],
  ];
  return shape([...surface, ...floor], [...surface.map(() => [SIZE / 5, 0]), ...floor.map(() => [0, 0])]);
}

function wave(color: string, top: number, [from, to]: number[]) {
  const rgb = channels(color).map((value) => value / 255);
  const items = [
    { ty: 'sh', ks: fixed(water(5)) },
    { ty: 'fl', c: fixed([...rgb, 1]), o: fixed(100), r: 1 },
    { ty: 'tr', ...inPlace, p: slide([from, top], [to, top]) },
  ];
  return {
    ty: 4,
    ip: 0,
    op: FRAMES,
    st: 0,
    ks: inPlace,
    hasMask: true,
    masksProperties: [{ inv: false, mode: 'a', pt: fixed(disc()), o: fixed(100), x: fixed(0) }],
    shapes: [{ ty: 'gr', it: items }],
  };
}

/** A disc that water of this colour fills, as the content of a Lottie file to play in a loop. Make it once, not per render. */
export function fillAnimation(color: string): object {
  return {
    v: '5.7.0',
    fr: FRAME_RATE,
    ip: 0,
    op: FRAMES,
    w: SIZE,
    h: SIZE,
    layers: [wave(color, 52, [-SIZE, 0]), wave(mix(color, '#ffffff', 0.45), 46, [0, -SIZE])],
  };
}
