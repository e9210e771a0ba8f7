const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { join, resolve } = require('node:path');
const settings = require('../src/core/config/settings.json');

/** All that a build can be told. */
const names = [
  ...['APP_ID', 'APP_NAME', 'BUNDLE_ID', 'VERSION_NAME', 'VERSION_CODE', 'DEFAULT_LANGUAGE', 'TEST_PACKAGE'],
  ...['APPLE_TEAM_ID', 'UPDATE_URL', 'UPDATE_CHANNEL', 'UPDATE_CERTIFICATE'],
  ...Object.keys(settings),
];

const files = ['ios', 'android'].map((folder) => resolve(__dirname, '..', folder, 'settings.json'));

/**
 * What Xcode and Gradle run when they build, long after `npm run native` and without its environment; `expo run` bundles
 * the code for them.
 */
const isNativeBuild = process.argv.some((word) =>
  /^(export:embed|run:(ios|android))$|\b(getAppConfig|createUpdatesResources)\.js$/.test(word),
);

/** Leaves the settings of this environment in the projects for Xcode and Android Studio, which take them from there. */
function keepSettings() {
  const given = Object.fromEntries(names.flatMap((name) => (process.env[name] ? [[name, process.env[name]]] : [])));
  for (const file of files) if (existsSync(join(file, '..'))) writeFileSync(file, JSON.stringify(given, null, 2));
}

const kept = isNativeBuild && files.find(existsSync);

/**
 * The environment that the client is built in; an empty value counts as none. A native build heeds only what was left for
 * it: its name, id and version are those of the projects, whatever edition this environment was last used for.
 */
const environment = kept
  ? JSON.parse(readFileSync(kept, 'utf8'))
  : Object.fromEntries(Object.entries(process.env).filter(([, value]) => value));

module.exports = { environment, keepSettings, names };
