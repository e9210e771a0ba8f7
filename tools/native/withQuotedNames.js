const { readFileSync, rmSync, writeFileSync } = require('node:fs');
const { withDangerousMod } = require('expo/config-plugins');

/** Adds quotes that this package's Gradle file lacks: without them the build stops, or takes an old SDK. */
const withQuotedNames = (config) =>
  withDangerousMod(config, [
    'android',
    (modConfig) => {
      const file = require.resolve('react-native-wifi-reborn/android/build.gradle');
      const text = readFileSync(file, 'utf8').replace(/safeExtGet\((\w+SdkVersion)/g, "safeExtGet('$1'");
      // A new file: the old one may be shared with other projects of this machine.
      rmSync(file);
      writeFileSync(file, text);
      return modConfig;
    },
  ]);

module.exports = { withQuotedNames };
