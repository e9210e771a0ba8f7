/** A browser has no directories for a page: files live in memory until the next reload. */
export const documentsDir: string = 'memory:/documents/';
export const cacheDir: string = 'memory:/cache/';

const files = new Map<string, Blob>();

function fileAt(path: string): Blob {
  const file = files.get(path);
  if (!file) throw new Error(`No such file: ${path}`);
  return file;
}

export const exists = async (path: string): Promise<boolean> => files.has(path);

/** In bytes; 0 when there is no such file. */
export const size = async (path: string): Promise<number> => files.get(path)?.size ?? 0;

export const readBytes = async (path: string): Promise<Uint8Array> => new Uint8Array(await fileAt(path).arrayBuffer());

/** Adds the text to the file's end, and makes the file when there is none. */
export async function append(path: string, text: string): Promise<void> {
  files.set(path, new Blob([files.get(path) ?? '', text]));
}

export async function remove(path: string): Promise<void> {
  files.delete(path);
}

/** Takes the place of a file that already has the new path. */
export async function rename(from: string, to: string): Promise<void> {
  const file = fileAt(from);
  files.delete(from);
  files.set(to, file);
}

export async function download(url: string, path: string): Promise<void> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The server answered ${answer.status}`);
  files.set(path, await answer.blob());
}

/** The names of the files in a directory. */
export const list = async (directory: string): Promise<string[]> =>
  [...files.keys()].filter((path) => path.startsWith(directory)).map((path) => path.slice(directory.length));
