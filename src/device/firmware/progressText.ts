/** 100 % only when all is done. */
export const progressText = (part: number): string => `${Math.trunc(part * 100)}%`;
