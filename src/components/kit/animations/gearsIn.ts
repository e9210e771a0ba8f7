import { inColor } from '../recolour';
import gears from './gears.json';

/** The turning gears in the colour ("#rrggbb") of an edition. */
export const gearsIn = (color: string) => inColor(gears, color);
