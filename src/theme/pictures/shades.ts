/** Red, green and blue of "#rrggbb", each from 0 to 255. */
export const channels = (color: string) => [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

const hex = (values: number[]) => `#${values.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/** The colour between two ("#rrggbb"): share 0 gives the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const target = channels(to);
  return hex(channels(from).map((value, i) => value + (target[i] - value) * share));
}

/** Contrast of white text on a colour, from 1 to 21 (WCAG). */
function contrastWithWhite(color: string): number {
  const [red, green, blue] = channels(color).map((value) => {
    const share = value / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}

/** The colour itself, or as much deeper as white text on it needs; yellow deepens to orange instead of brown. */
export function groundForWhiteText(color: string): string {
  let ground = color;
  // 4.5 and a little more: words in this colour also stand on the pages' light grey.
  while (contrastWithWhite(ground) < 5) {
    ground = hex(channels(ground).map((value) => 250 * (value / 255) ** 1.06));
  }
  return ground;
}
