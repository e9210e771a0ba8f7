import { linkColor } from '@/theme/linkColor';

/** Within the edges of a box whose text field has none of its own. */
export const focusRing = { boxShadow: `inset 0 0 0 1px ${linkColor}` } as const;
