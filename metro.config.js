const { getDefaultConfig } = require('expo/metro-config');
const { editionOf } = require('./tools/edition');
const { environment } = require('./tools/environment');
const settings = require('./src/core/config/settings.json');

const edition = editionOf(environment.APP_ID);
const values = {
  APP_ID: edition.appId,
  HEADER_KEY: edition.headerKey,
  APP_NAME: environment.APP_NAME || edition.appName,
  BUNDLE_ID: environment.BUNDLE_ID || edition.bundleId,
  VERSION_NAME: environment.VERSION_NAME || '1.0.0',
  VERSION_CODE: environment.VERSION_CODE || '1',
  DEFAULT_LANGUAGE: environment.DEFAULT_LANGUAGE || 'en',
  TEST_PACKAGE: environment.TEST_PACKAGE || '',
  // Another root than the client's: "gallery" or "empty".
  ROOT: environment.CLIENT_ROOT || '',
  // Hosts, keys and other settings of the build, as one JSON text: only those that differ from the defaults.
  SETTINGS: JSON.stringify(
    Object.fromEntries(Object.keys(settings).flatMap((name) => (environment[name] ? [[name, environment[name]]] : []))),
  ),
};
// Expo puts variables of this prefix into the code.
for (const [name, value] of Object.entries(values)) process.env[`EXPO_PUBLIC_${name}`] = value;

const config = getDefaultConfig(__dirname);
// Metro's cache does not notice that these values changed: keep one cache for each set.
config.cacheVersion = JSON.stringify(values);
config.resolver.assetExts.push('wasm');

const empty = { type: 'empty' };

/** What packages ask for and the finished client on phones can do without. */
function forPhones(name, { originModulePath, dev }) {
  if (dev) return;
  if (name === '@sentry/react-native' && !environment.CRASH_REPORT_KEY) return empty;
  // Recordings of the screen, which only browsers make.
  if (name.startsWith('@sentry-internal/replay')) return empty;
  // A check for authors, and what the engine has itself.
  if (/validate-worklets-version|regenerator-runtime/.test(name)) return empty;
  if (name === '../Promise' && originModulePath.includes('polyfillPromise')) return empty;
}

/** What browsers would load and run in vain. */
function forBrowsers(name, { originModulePath }) {
  // The stack asks for all of react-native to get at one module that it can do without.
  if (name === 'react-native-web/dist/index' && /stack.*InteractionManager/.test(originModulePath)) return empty;
  // Pages have no addresses of their own, and search fields of their own.
  if (/^\.\/(getStateFromPath|HeaderSearchBar)\.js$/.test(name)) return empty;
  // Hooks that free a phone's native objects.
  if (name.startsWith('./hooks/useReleasingSharedObject')) return empty;
}

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  // Random numbers, which nobody takes from the package of the digests.
  if (name === '@noble/hashes/crypto') return empty;
  return (
    (platform === 'web' ? forBrowsers : forPhones)(name, context) ??
    (resolveRequest ?? context.resolveRequest)(context, name, platform)
  );
};

// On phones a module runs when it is first used: the start is quicker for it.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, dependenciesOf) => {
  const { transform, ...others } = await getTransformOptions(entries, options, dependenciesOf);
  return { ...others, transform: { ...transform, inlineRequires: options.platform !== 'web' } };
};

module.exports = config;
