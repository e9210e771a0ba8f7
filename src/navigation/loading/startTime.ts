/** When the first code of the client ran. */
export const startTime = performance.now();
