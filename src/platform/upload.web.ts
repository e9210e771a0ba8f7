import type { PickedFile } from './upload.types';

/** The part for `FormData.append`. */
export async function toPart({ uri, name, type }: PickedFile): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type: content.type || type });
}
