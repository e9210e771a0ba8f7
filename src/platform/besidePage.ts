/**
 * The room on either side of a page. The app has none: iPads show it as a phone does, and on Android all sizes grow with
 * the screen.
 */
export const besidePage: number = 0;

/** As a margin, it takes what lies in a page to the edges of the window. */
export const acrossWindow: number = 0;
