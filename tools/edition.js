const { appIds, editions } = require('../src/theme/editions.json');

/** The edition that an APP_ID builds; an unknown one ends the build instead of giving a client without a brand. */
function editionOf(appId) {
  const headerKey = appIds[appId || 'default'];
  if (!headerKey) {
    throw new Error(`APP_ID "${appId}" names no edition. Known: ${Object.keys(appIds).join(', ')}.`);
  }
  const edition = editions[headerKey];
  return { ...edition, headerKey, bundleId: `com.example.${edition.folder}` };
}

module.exports = { editionOf };
