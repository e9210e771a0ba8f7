const { getDefaultConfig } = require('expo/metro-config');
const { editionOf } = require('./tools/edition');
const settings = require('./src/core/config/settings.json');

const edition = editionOf(process.env.APP_ID);
const values = {
  APP_ID: process.env.APP_ID || 'default',
  HEADER_KEY: edition.headerKey,
  APP_NAME: process.env.APP_NAME || edition.appName,
  BUNDLE_ID: process.env.BUNDLE_ID || edition.bundleId,
  VERSION_NAME: process.env.VERSION_NAME || '1.0.0',
  VERSION_CODE: process.env.VERSION_CODE || '1',
  DEFAULT_LANGUAGE: process.env.DEFAULT_LANGUAGE || 'en',
  TEST_PACKAGE: process.env.TEST_PACKAGE || '',
  // Another root than the client's: "gallery" or "empty".
  ROOT: process.env.CLIENT_ROOT || (process.env.GALLERY ? 'gallery' : ''),
  // Hosts, keys and other settings of the build, as one JSON text: only those that differ from the defaults.
  SETTINGS: JSON.stringify(
    Object.fromEntries(Object.keys(settings).flatMap((name) => (process.env[name] ? [[name, process.env[name]]] : []))),
  ),
};
// Expo puts variables of this prefix into the code.
for (const [name, value] of Object.entries(values)) process.env[`EXPO_PUBLIC_${name}`] = value;

const config = getDefaultConfig(__dirname);
// Metro's cache does not notice that these values changed: keep one cache for each set.
config.cacheVersion = JSON.stringify(values);
config.resolver.assetExts.push('wasm');

// The stack asks for all of react-native to get at one module that it can do without: browsers would run all of it.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const isWhole = name === 'react-native-web/dist/index' && /stack.*InteractionManager/.test(context.originModulePath);
  return isWhole ? { type: 'empty' } : (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

module.exports = config;
