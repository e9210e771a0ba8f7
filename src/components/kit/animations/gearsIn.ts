import { channels } from '@/theme/pictures/shades';
import { recolour } from '../recolour';
import gears from './gears.json';

/** The turning gears in the colour ("#rrggbb") of an edition. */
export function gearsIn(color: string) {
  const [red, green, blue] = channels(color).map((value) => value / 255);
  return recolour(gears, [red, green, blue, 1]);
}
