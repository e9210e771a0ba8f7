import { channels } from '@/theme/pictures/shades';

/** A colour as four shares from 0 to 1: red, green, blue and opacity. */
export type ColorShares = readonly [number, number, number, number];

interface Shapes {
  layers: { shapes?: { it?: { c?: { k: unknown } }[] }[] }[];
}

/** A copy of an animation whose shapes all have one colour. */
export function recolour<Animation extends Shapes>(animation: Animation, color: ColorShares): Animation {
  const copy = JSON.parse(JSON.stringify(animation)) as Animation;
  const items = copy.layers.flatMap(({ shapes = [] }) => shapes.flatMap(({ it = [] }) => it));
  for (const { c } of items) if (c) c.k = [...color];
  return copy;
}

/** The same in a colour such as "#676CC4". */
export function inColor<Animation extends Shapes>(animation: Animation, color: string): Animation {
  const [red, green, blue] = channels(color).map((value) => value / 255);
  return recolour(animation, [red, green, blue, 1]);
}
