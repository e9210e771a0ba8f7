import { md5 } from '@noble/hashes/legacy';
import { sha256, sha512 } from '@noble/hashes/sha2';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils';
import { settings } from '@/core/config/settings';

const digests: Record<string, (bytes: Uint8Array) => Uint8Array> = { md5, sha256, sha512 };

/** The digest that the accounts of the server were set up with; PASSWORD_DIGEST names it. */
export function passwordFormatOld(password: string): string {
  const digest = digests[settings.PASSWORD_DIGEST];
  if (!digest) throw new Error(`PASSWORD_DIGEST "${settings.PASSWORD_DIGEST}" is none of ${Object.keys(digests)}`);
  return bytesToHex(digest(utf8ToBytes(password)));
}

export function base64Encode(text: string): string {
  return btoa(String.fromCharCode(...utf8ToBytes(text)));
}

export function base64Decode(text: string): string {
  return new TextDecoder().decode(Uint8Array.from(atob(text), (character) => character.charCodeAt(0)));
}

/** The only form in which a password travels to the server. */
export function passwordFormat(password: string): string {
  return base64Encode(passwordFormatOld(password));
}
