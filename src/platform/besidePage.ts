/** The room on either side of a page. Only browser windows are so much wider than pages. */
export const besidePage: number = 0;

/** As a margin, it takes what lies in a page to the edges of the window. */
export const acrossWindow: number = 0;
