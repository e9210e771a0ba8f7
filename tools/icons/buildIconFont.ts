import { readFileSync, writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

import glyphs from '../../src/assets/icons/glyphs.json';

type Glyph = Readable & { metadata: { name: string; unicode: string[] } };

/** The code points of each drawing: several glyph names may show the same one. */
function charactersByDrawing(): Map<string, string[]> {
  const drawings = new Map<string, string[]>();
  for (const [code, drawing] of Object.values({ ...glyphs.project, ...glyphs.app })) {
    const character = String.fromCodePoint(Number.parseInt(code, 16));
    drawings.set(drawing, [...(drawings.get(drawing) ?? []), character]);
  }
  return drawings;
}

async function svgFont(folder: string): Promise<string> {
  const font = new SVGIcons2SVGFontStream({ fontName: 'iconfont', fontHeight: 1024, normalize: true });
  for (const [name, unicode] of charactersByDrawing()) {
    const glyph = Readable.from([readFileSync(`${folder}/${name}.svg`)]) as Glyph;
    glyph.metadata = { name, unicode };
    font.write(glyph);
  }
  font.end();
  return (await font.toArray()).join('');
}

/** Makes the app's icon font out of the SVG files that the glyph table names. */
export async function buildIconFont(folder: string, target: string) {
  const ttf = svg2ttf(await svgFont(folder), { ts: 0 }); // a fixed date: the same drawings give the same file
  writeFileSync(target, ttf.buffer);
}
