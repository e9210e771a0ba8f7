/** Phones lead those who listen to a new page themselves. */
export const followPages = (): void => {};
