import { createLog } from './log';

const log = createLog('fonts');
const faces = new Map<string, FontFace>();

/** Gets a font from its file. */
export async function loadFont(family: string, file: number | string): Promise<void> {
  let face = faces.get(family);
  if (!face) {
    // Until it is there, its text takes its room and stays unseen.
    face = new FontFace(family, `url(${file})`, { display: 'block' });
    faces.set(family, face);
    document.fonts.add(face);
  }
  await face.load();
}

/** Gets a font unless it is there; its text can be drawn at once. */
export function useFont(family: string, file: number | string): boolean {
  if (!faces.has(family)) loadFont(family, file).catch(() => log.warn(`The font ${family} could not be loaded.`));
  return true;
}
