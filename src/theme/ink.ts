/** Colours that are the same in every edition; an edition's own stand in `appTheme`. */
export const ink = {
  /** Texts: what is said, what goes with it, and hints. */
  strong: '#111111',
  normal: '#646464',
  weak: '#969696',
  /** Grounds and lines. */
  paper: '#FFFFFF',
  field: '#F6F6F6',
  line: '#EFEFEF',
  /** Lies over a page while something else is in front. */
  shade: 'rgba(0, 0, 0, 0.5)',
  /** States. */
  good: '#61AC62',
  warning: '#DA914E',
  error: '#DA4E51',
} as const;
