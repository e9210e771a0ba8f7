import glyphs from '@/assets/icons/glyphs.json';

/** Further names for drawings of the app's icon font. */
export const appFontGlyphMap = Object.fromEntries(
  Object.entries(glyphs.app).map(([name, [unicode]]) => [name, Number.parseInt(unicode, 16)]),
) as Record<keyof typeof glyphs.app, number>;
