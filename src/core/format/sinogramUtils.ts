// How wide a text is: letters such as Chinese ones count 1, those of Latin scripts half of that.

/** Whether the first letter of a text is a wide one. */
export const isSinogram = (letter: string): boolean => letter.charCodeAt(0) > 255;

const widthOf = (letter: string) => (isSinogram(letter) ? 1 : 0.5);

export const getSinogramLength = (text: string): number =>
  text.split('').reduce((width, letter) => width + widthOf(letter), 0);

/** The letters of a text that begin between two widths. */
export function sinogramSubstring(text: string, start: number, end: number): string {
  let width = 0;
  return text
    .split('')
    .filter((letter) => {
      const begin = width;
      width += widthOf(letter);
      return begin >= start && begin <= end;
    })
    .join('');
}
