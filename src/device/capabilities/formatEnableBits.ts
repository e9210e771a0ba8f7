/** The lowest bits of a value as "0" and "1", bit 0 first. */
export const formatEnableBits = (value = 0, count = 2): string[] =>
  Array.from({ length: count }, (_, bit) => String((value >> bit) & 1));
