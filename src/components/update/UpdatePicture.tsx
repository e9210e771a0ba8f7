import { Drawing } from '@/platform/Drawing';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';
import { circle, roundRect } from '@/theme/pictures/shapes';

const color = appTheme.buttonColor;
const pale = mix(color, ink.paper, 0.85);
const white = ink.paper;

const paths = [
  { d: circle(90, 84, 82), fill: white },
  { d: circle(90, 84, 74), fill: pale },
  {
    d: circle(34, 58, 5) + circle(148, 100, 6) + circle(140, 46, 3) + circle(42, 118, 3),
    fill: mix(color, white, 0.6),
  },
  { d: roundRect(58, 26, 64, 116, 12), fill: mix(color, '#000000', 0.15) },
  { d: roundRect(63, 34, 54, 100, 6), fill: white },
  { d: roundRect(82, 29, 16, 2, 1), fill: pale },
  { d: circle(90, 84, 21), fill: color },
  { d: 'M90 94V75m-8 7 8-8 8 8', stroke: white, strokeWidth: 4 },
];

/** A phone that gets something new. */
export const UpdatePicture = () => (
  <Drawing width={180} height={168} paths={paths} style={{ width: 180, height: 168 }} />
);
