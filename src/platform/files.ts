import { Directory, File, FileMode, Paths } from 'expo-file-system';

/** A path is a directory below and a name; a name with characters that addresses don't allow is percent-encoded. */
export const documentsDir: string = Paths.document.uri.replace(/\/*$/, '/');
export const cacheDir: string = Paths.cache.uri.replace(/\/*$/, '/');

export const exists = async (path: string): Promise<boolean> => new File(path).exists;

/** In bytes; 0 when there is no such file. */
export const size = async (path: string): Promise<number> => new File(path).info().size ?? 0;

export const readBytes = (path: string): Promise<Uint8Array> => new File(path).bytes();

/** Adds the text to the file's end, and makes the file when there is none. */
export async function append(path: string, text: string): Promise<void> {
  const file = new File(path);
  if (!file.exists) file.create();
  // The package's own `write` takes the whole app down on an iPhone that is full.
  const end = file.open(FileMode.Append);
  try {
    end.writeBytes(new TextEncoder().encode(text));
  } finally {
    end.close();
  }
}

export async function remove(path: string): Promise<void> {
  const file = new File(path);
  if (file.exists) file.delete();
}

/** Takes the place of a file that already has the new path. */
export const rename = (from: string, to: string): Promise<void> =>
  new File(from).move(new File(to), { overwrite: true });

/** The file stands under its path only once it has arrived complete. */
export async function download(url: string, path: string): Promise<void> {
  const part = `${path}.part`;
  await File.downloadFileAsync(url, new File(part), { idempotent: true });
  await rename(part, path);
}

/** The names of the files in a directory. */
export const list = async (directory: string): Promise<string[]> =>
  new Directory(directory)
    .list()
    .filter((entry) => entry instanceof File)
    .map((file) => file.name);
