import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import type { ExpoConfig } from 'expo/config';

/** Finds what would leave half a project, or one that a store refuses. */
export function checkConfig({ updates, android }: Pick<ExpoConfig, 'updates' | 'android'>): void {
  const certificate = updates?.codeSigningCertificate;
  if (certificate && !existsSync(certificate)) {
    throw new Error(`UPDATE_CERTIFICATE: there is no file ${resolve(certificate)}.`);
  }
  if (!Number.isInteger(android?.versionCode)) throw new Error('VERSION_CODE must be a whole number.');
}
