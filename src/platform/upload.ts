import type { PickedFile } from './upload.types';

/** The part for `FormData.append`: phones read the file from its address while they send. */
export const toPart = async ({ uri, name, type }: PickedFile): Promise<Blob> =>
  ({ uri, name, type }) as unknown as Blob;
