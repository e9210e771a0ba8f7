import { randomUUID } from 'node:crypto';
import type { Call } from './router';

/** Stores the picture of a form and gives its address. */
export async function keepPicture({ plant, headers, body }: Call): Promise<string> {
  const file = body.get('file') as File;
  const name = randomUUID();
  plant.pictures.set(name, { type: file.type, content: Buffer.from(await file.arrayBuffer()) });
  return `http://${headers.host}/pictures/${name}`;
}
