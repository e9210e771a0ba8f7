/** Whether a serial number is that of the maker's smart meter, which can measure in two places. */
export const judgeIsQMK = (sn: string | null): boolean => sn?.[0] === 'A' && sn[2] === 'M' && sn[12] === '1';
