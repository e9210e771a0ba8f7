/** The two characters of a serial number that name the device's series. */
export type Series = '01' | '02' | '03' | '04' | '12' | '16' | '20' | '21' | '30' | '31' | '32' | '40' | '41';

export const seriesOf = (sn: string) => sn.slice(11, 13) as Series;
