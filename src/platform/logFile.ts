import { append, documentsDir, rename, size } from './files';
import { keepLines } from './log';

const FILE = `${documentsDir}logRNFS.txt`;
const OLDER_FILE = `${documentsDir}logRNFS.older.txt`;
const MAX_SIZE = 1_000_000;
const PAUSE = 500;

let waiting = '';
let isWriting = false;

/** Writes what has gathered during a pause in one go: the device link logs many lines a second. */
function writeSoon(): void {
  isWriting = true;
  setTimeout(async () => {
    const text = waiting;
    waiting = '';
    try {
      if ((await size(FILE)) > MAX_SIZE) await rename(FILE, OLDER_FILE);
      await append(FILE, text);
    } catch {
      // A full disk must not stop the program: these lines were on the console.
    }
    isWriting = false;
    if (waiting) writeSoon();
  }, PAUSE);
}

/** From now on the log's lines also go to a file, which starts anew when it has grown too long; the last one is kept. */
export function start(): void {
  keepLines((line) => {
    waiting += line;
    if (!isWriting) writeSoon();
  });
}
