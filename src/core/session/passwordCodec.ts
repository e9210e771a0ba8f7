import { settings } from '@/core/config/settings';

type Digest = (bytes: Uint8Array) => Uint8Array;

/** Read when a password is first sent: no page needs them to appear. */
const digests: Record<string, () => Digest> = {
  md5: () => (require('@noble/hashes/legacy') as typeof import('@noble/hashes/legacy')).md5,
  sha256: () => (require('@noble/hashes/sha2') as typeof import('@noble/hashes/sha2')).sha256,
  sha512: () => (require('@noble/hashes/sha2') as typeof import('@noble/hashes/sha2')).sha512,
};

const bytesOf = (text: string) => new TextEncoder().encode(text);

/** The digest that the accounts of the server were set up with; PASSWORD_DIGEST names it. */
export function passwordFormatOld(password: string): string {
  const digest = digests[settings.PASSWORD_DIGEST];
  if (!digest) throw new Error(`PASSWORD_DIGEST "${settings.PASSWORD_DIGEST}" is none of ${Object.keys(digests)}`);
  return Array.from(digest()(bytesOf(password)), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

export function base64Encode(text: string): string {
  return btoa(String.fromCharCode(...bytesOf(text)));
}

export function base64Decode(text: string): string {
  return new TextDecoder().decode(Uint8Array.from(atob(text), (character) => character.charCodeAt(0)));
}

/** The only form in which a password travels to the server. */
export function passwordFormat(password: string): string {
  return base64Encode(passwordFormatOld(password));
}
