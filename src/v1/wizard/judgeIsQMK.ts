/** Whether a serial number is that of a smart meter, which measures in one of two places. */
export const judgeIsQMK = (sn: string): boolean => sn[0] === 'A' && sn[2] === 'M' && sn[12] === '1';
