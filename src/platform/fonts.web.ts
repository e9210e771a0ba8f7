const known = new Set<string>();

/** Names a font and its file to the browser, which gets it when the first text asks for it. */
export async function loadFont(family: string, file: number | string): Promise<void> {
  if (known.has(family)) return;
  known.add(family);
  document.fonts.add(new FontFace(family, `url(${file})`, { display: 'block' }));
}

/** Until the font is there, its text takes its room and stays unseen. */
export function useFont(family: string, file: number | string): boolean {
  void loadFont(family, file);
  return true;
}
