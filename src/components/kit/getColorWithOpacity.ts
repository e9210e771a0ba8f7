/** A colour of six hexadecimal digits as an rgba text. */
export function getColorWithOpacity(color: string, opacity: number): string {
  const pairs = color.slice(-6).match(/../g) ?? [];
  return `rgba(${[...pairs.map((pair) => Number.parseInt(pair, 16)), opacity].join(', ')})`;
}
