import { ByteUtil } from './ByteUtil';

// Texts of a device have one character for each byte, so that what was read goes back unchanged.

/** As people read it: networks and passwords are in UTF-8 nearly everywhere. */
export function readableText(byteText: string): string {
  const bytes = new ByteUtil().str2UintByteArray(byteText);
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return byteText;
  }
}

/** What was typed, as a device holds it. */
export const byteText = (typed: string): string => new ByteUtil().Uint8ArrayToString(new TextEncoder().encode(typed));
