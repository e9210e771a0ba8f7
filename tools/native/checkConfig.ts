import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import type { ExpoConfig } from 'expo/config';

const highestCode = 2_100_000_000;

/** Finds what would leave half a project, or one that a store refuses. */
export function checkConfig({ version, updates, ios, android }: Omit<ExpoConfig, 'name' | 'slug'>): void {
  const certificate = updates?.codeSigningCertificate;
  if (certificate && !existsSync(certificate)) {
    throw new Error(`UPDATE_CERTIFICATE: there is no file ${resolve(certificate)}.`);
  }
  if (!/^[1-9]\d*$/.test(ios?.buildNumber ?? '') || Number(ios?.buildNumber) > highestCode) {
    throw new Error(`VERSION_CODE must be a whole number from 1 to ${highestCode}.`);
  }
  if (!/^\d+(\.\d+){0,2}$/.test(version ?? '')) {
    throw new Error('VERSION_NAME must be up to three numbers with dots between them, as in 2.3.4.');
  }
  // Android takes no hyphens, iOS no underscores.
  if (!/^[a-z][a-z\d]*(\.[a-z][a-z\d]*)+$/i.test(android?.package ?? '')) {
    throw new Error('BUNDLE_ID must be words of letters and digits with dots between them, as in com.example.app.');
  }
}
