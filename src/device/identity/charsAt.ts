/** The characters of a serial number at the given positions, counted from 1 and joined. */
export const charsAt = (sn: string, ...positions: number[]) =>
  positions.map((position) => sn.charAt(position - 1)).join('');
