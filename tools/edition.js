const { appIds, editions } = require('../src/theme/editions.json');

/** The edition that an APP_ID builds; an unknown one ends the build instead of giving a client without a brand. */
function editionOf(name) {
  const appId = name || Object.keys(appIds)[0];
  const headerKey = appIds[appId];
  if (!headerKey) {
    throw new Error(`APP_ID "${appId}" names no edition. Known: ${Object.keys(appIds).join(', ')}.`);
  }
  const edition = editions[headerKey];
  return { ...edition, appId, headerKey, bundleId: `com.example.${edition.folder}` };
}

module.exports = { editionOf };
