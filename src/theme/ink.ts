/** Colours that are the same in every edition; an edition's own stand in `appTheme`. */
export const ink = {
  /** Texts: what is said, what goes with it, and hints. */
  strong: '#111111',
  normal: '#646464',
  weak: '#969696',
  /** In fields, and beside them. */
  hint: '#767676',
  faint: '#A0A0A0',
  black: '#000000',
  /** Grounds and lines. */
  paper: '#FFFFFF',
  field: '#F6F6F6',
  line: '#EFEFEF',
  chip: '#F5F5F5',
  tint: '#FAFAFF',
  disc: '#F6F6FB',
  disabled: '#D1D1D1',
  fieldLine: '#DFE2E8',
  chosen: '#5A5EA6',
  /** Lies over a page while something else is in front. */
  shade: 'rgba(0, 0, 0, 0.5)',
  /** States. */
  good: '#61AC62',
  warning: '#DA914E',
  error: '#DA4E51',
  fieldError: '#C93B3F',
  star: '#FFC23E',
  /** Where energy goes and where it comes from; the first also marks headings. */
  violet: '#676CC4',
  berry: '#8B507E',
  coral: '#D2625F',
  plum: '#674DA1',
  /** Ways to charge a car, each with its ground. */
  fast: '#7A9FFF',
  fastGround: '#E6EDFF',
  green: '#98DA85',
  greenGround: '#E5F2E1',
  /** Begin and end of gradients around figures. */
  orchid: '#AB70F5',
  sky: '#35A4FF',
  /** Words beside them. */
  cobalt: '#315AEE',
  /** What a message offers, and its way out. */
  offer: '#7E85FA',
  dismiss: '#9AA6B8',
} as const;
