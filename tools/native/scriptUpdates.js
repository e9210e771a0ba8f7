const { relative, resolve } = require('node:path');

const root = resolve(__dirname, '../..');

/**
 * Where a build gets new scripts from, and whose signature they must carry: all of it or nothing.
 * @param {{ UPDATE_URL?: string, UPDATE_CHANNEL?: string, UPDATE_CERTIFICATE?: string }} environment
 * @param {string} version
 */
function scriptUpdates({ UPDATE_URL: url, UPDATE_CHANNEL: channel, UPDATE_CERTIFICATE: certificate }, version) {
  const given = [url, channel, certificate].filter(Boolean);
  if (given.length === 0) return { updates: { enabled: false } };
  if (given.length < 3) throw new Error('UPDATE_URL, UPDATE_CHANNEL and UPDATE_CERTIFICATE are needed together.');
  return {
    runtimeVersion: version,
    updates: {
      url,
      requestHeaders: { 'expo-channel-name': channel },
      // Expo takes every path as one within the project.
      codeSigningCertificate: relative(root, resolve(root, certificate)),
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    },
  };
}

module.exports = { scriptUpdates };
