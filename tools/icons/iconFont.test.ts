import { readFileSync } from 'node:fs';

import glyphs from '../../src/assets/icons/glyphs.json';

const font = readFileSync('src/generated/iconfont.ttf');

function tableAt(tag: string): number {
  const count = font.readUInt16BE(4);
  const record = Array.from({ length: count }, (_, i) => 12 + i * 16).find(
    (at) => font.toString('latin1', at, at + 4) === tag,
  );
  return font.readUInt32BE(record! + 8);
}

/** The outline of a character in bytes; 0 when the font draws nothing or its sign for a missing character. */
function outlineSize(character: number): number {
  const cmap = tableAt('cmap');
  const subtables = Array.from(
    { length: font.readUInt16BE(cmap + 2) },
    (_, i) => cmap + font.readUInt32BE(cmap + 8 + i * 8),
  );
  const groups = subtables.find((at) => font.readUInt16BE(at) === 12)!;
  for (let i = 0; i < font.readUInt32BE(groups + 12); i++) {
    const [first, last, glyph] = [16, 20, 24].map((offset) => font.readUInt32BE(groups + offset + i * 12));
    if (character < first || character > last) continue;
    const isLong = font.readUInt16BE(tableAt('head') + 50) === 1;
    const offsetOf = (index: number) =>
      isLong ? font.readUInt32BE(tableAt('loca') + index * 4) : font.readUInt16BE(tableAt('loca') + index * 2) * 2;
    const index = glyph + character - first;
    return offsetOf(index + 1) - offsetOf(index);
  }
  return 0;
}

it('has a drawing and a character of its own for every glyph name', () => {
  const all = Object.entries({ ...glyphs.project, ...glyphs.app });
  const codes = all.map(([, [code]]) => code);

  expect(Object.keys(glyphs.project).length).toBeGreaterThanOrEqual(319);
  expect(new Set(codes).size).toBe(codes.length);
  expect(all.filter(([, [code]]) => outlineSize(Number.parseInt(code, 16)) === 0)).toEqual([]);
  expect(outlineSize(0xe7ff)).toBe(0);
});
