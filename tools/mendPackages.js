// Runs after each installation: mends what keeps Gradle or Xcode from compiling a package.
const { existsSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
const { resolve } = require('node:path');

const mends = [
  // Names without quotes: the build stops, or takes an old SDK.
  ['react-native-wifi-reborn/android/build.gradle', /safeExtGet\((\w+SdkVersion)/g, "safeExtGet('$1'"],
  // Asks by a name that nobody gives: an SDK too old for what react-native needs.
  ['react-native-ble-manager/android/build.gradle', 'safeExtGet("compileSdk",', 'safeExtGet("compileSdkVersion",'],
  // The address of an address, where newer compilers stop.
  [
    'react-native-udp/ios/UdpSocketClient.m',
    /error:&error\]\)\{(\s+)NSLog\((@"[^"]*"), error\)/g,
    'error:error]){$1NSLog($2, error ? *error : nil)',
  ],
];

for (const [name, fault, mend] of mends) {
  const file = resolve(__dirname, '../node_modules', name);
  const text = existsSync(file) ? readFileSync(file, 'utf8') : '';
  const mended = text.replace(fault, mend);
  if (mended === text) continue;
  // A new file: the old one may be shared with other projects of this machine.
  rmSync(file);
  writeFileSync(file, mended);
}
