/** Side of the square that the app's icon is drawn in. */
export const ICON_SIZE = 1024;

const white = '#ffffff';

/** The sun over a solar panel: the sign on the icon of every edition. */
export const appSign = [
  { d: 'M512 150v50M282 245l35 35M742 245l-35 35', stroke: white, strokeWidth: 44 },
  { d: 'M512 780v86M400 866h224', stroke: white, strokeWidth: 44 },
  { d: 'M352 432a160 160 0 0 1 320 0Z', fill: white },
  {
    d:
      'M312 476h112l-14 114H260ZM460 476h104l8 114H452ZM600 476h112l52 114H614Z' +
      'M248 622h158l-14 118H194ZM448 622h128l8 118H440ZM618 622h158l54 118H632Z',
    fill: white,
  },
];

/** Puts the sign into the middle of the icon, at a share of its size. */
export const placeOfSign = (scale: number) => `translate(512 512) scale(${scale}) translate(-512 -508)`;
