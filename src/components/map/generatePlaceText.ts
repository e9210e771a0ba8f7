/** One text of the parts of a place, which the map service tells from the smallest to the largest. The list is turned round. */
export function generatePlaceText(parts: string | { text: string }[] = []): string {
  return Array.isArray(parts)
    ? parts
        .reverse()
        .map(({ text }) => text)
        .join('')
    : parts;
}
