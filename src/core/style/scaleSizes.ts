const sides = ['', 'Top', 'Left', 'Right', 'Bottom', 'Horizontal', 'Vertical'];
const scaledKeys = new Set([
  ...['fontSize', 'lineHeight', 'width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
  ...['left', 'right', 'top', 'bottom'],
  ...sides.flatMap((side) => [`margin${side}`, `padding${side}`]),
]);

/** A copy of a style set in which every size, at any depth, is multiplied by the factor. */
export function scaleSizes<T>(styles: T, factor: number): T {
  if (Array.isArray(styles)) return styles.map((entry) => scaleSizes(entry, factor)) as T;
  if (styles === null || typeof styles !== 'object') return styles;
  const entries = Object.entries(styles).filter(([, value]) => value !== undefined);
  return Object.fromEntries(
    entries.map(([key, value]) => [
      key,
      typeof value === 'number' && scaledKeys.has(key) ? value * factor : scaleSizes(value, factor),
    ]),
  ) as T;
}
