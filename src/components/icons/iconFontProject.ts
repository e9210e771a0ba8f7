import glyphs from '@/assets/icons/glyphs.json';
import { iconFont } from './iconFont';

/** The names by which pages draw the app's own icons. */
export type IconGlyphName = keyof typeof glyphs.project;

/** The app's icon font: `font_class` draws the character at `unicode`, `name` is the drawing behind it. */
export const iconFontProject = {
  font_family: iconFont.family,
  glyphs: Object.entries(glyphs.project).map(([font_class, [unicode, name]]) => ({ font_class, unicode, name })),
};
