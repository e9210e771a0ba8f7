/** A browser counts its time from the opening of the address. */
export const startTime = 0;
