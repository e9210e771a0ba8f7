import { accentOf } from '@/components/kit/accent';
import { themeV1 } from './themeV1';

/** What shared parts draw legacy pages in: `<Accent value={accentV1}>`. */
export const accentV1 = accentOf(themeV1.buttonColor);
