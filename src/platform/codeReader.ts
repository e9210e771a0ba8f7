import { type BarcodeType, scanFromURLAsync } from 'expo-camera';

import { loadReaderCore } from './readerCore';

export type CodeType = BarcodeType;

/** What stands on devices and their boxes. */
export const codeTypes: CodeType[] = [
  'qr',
  'ean13',
  'ean8',
  'upc_a',
  'upc_e',
  'code39',
  'code93',
  'code128',
  'codabar',
  'itf14',
  'pdf417',
  'aztec',
];

/** The texts of all codes in a picture. iOS finds QR codes only. */
export async function readCodes(pictureUri: string): Promise<string[]> {
  await loadReaderCore();
  return (await scanFromURLAsync(pictureUri, codeTypes)).map(({ data }) => data);
}
