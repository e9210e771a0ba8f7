import { writeFileSync } from 'node:fs';
import { create } from 'qrcode';

const width = 640;
const height = 480;
const [black, white, noColor] = [16, 235, 128];

/** Writes a film of a QR code, for Chromium to show as the picture of its camera. */
export function filmOf(text: string, path: string): string {
  const { size, data } = create(text).modules;
  const scale = Math.floor(400 / size);
  const [left, top] = [width, height].map((side) => Math.floor((side - size * scale) / 2));

  const brightness = Buffer.alloc(width * height, white);
  data.forEach((isDark, i) => {
    if (!isDark) return;
    const x = left + (i % size) * scale;
    const y = top + Math.floor(i / size) * scale;
    for (let row = y; row < y + scale; row++) brightness.fill(black, row * width + x, row * width + x + scale);
  });
  const head = `YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\nFRAME\n`;
  writeFileSync(path, Buffer.concat([Buffer.from(head), brightness, Buffer.alloc((width * height) / 2, noColor)]));
  return path;
}
