const { editionOf } = require('./tools/edition');
const { environment } = require('./tools/environment');
const { permissionTexts } = require('./tools/native/permissionTexts');
const { scriptUpdates } = require('./tools/native/scriptUpdates');

const edition = editionOf(environment.APP_ID);
const version = environment.VERSION_NAME || '1.0.0';
/** Drawn by `npm run native`, which also tells the colour behind them. */
const pictures = './dist/icons';
const ground = environment.PICTURE_GROUND || edition.colors.buttonColor;
/** The language that the app begins in; a phone in a language that the edition lacks asks for permissions in it, too. */
const firstLanguage =
  edition.languages.find((language) => language === (environment.DEFAULT_LANGUAGE || 'en')) ?? edition.languages[0];

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: environment.APP_NAME || edition.appName,
  slug: 'solar-client',
  version,
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  icon: `${pictures}/icon.png`,
  primaryColor: ground,
  locales: permissionTexts(edition.languages),
  ...scriptUpdates(environment, version),
  ios: {
    bundleIdentifier: environment.BUNDLE_ID || edition.bundleId,
    buildNumber: environment.VERSION_CODE || '1',
    appleTeamId: environment.APPLE_TEAM_ID,
    // Only the system's own HTTPS. Without this answer App Store Connect asks at each upload.
    config: { usesNonExemptEncryption: false },
    entitlements: { 'com.apple.developer.networking.multicast': true },
    infoPlist: Object.values(permissionTexts([firstLanguage]))[0].ios,
  },
  android: {
    package: environment.BUNDLE_ID || edition.bundleId,
    versionCode: Number(environment.VERSION_CODE || 1),
    adaptiveIcon: {
      foregroundImage: `${pictures}/sign.png`,
      monochromeImage: `${pictures}/sign.png`,
      backgroundColor: ground,
    },
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // The project's template asks for these; nothing here uses them.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.VIBRATE'],
  },
  web: { bundler: 'metro', output: 'single', themeColor: edition.colors.buttonColor },
  plugins: [
    // Without it an app made by Xcode 27 ends at its start. To be taken out with Expo 58, which has it by itself.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-location', { locationAlwaysPermission: false }],
    'expo-font',
    // No code uses it, but with it Android doesn't restart the screen when the phone's language changes.
    'expo-localization',
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-splash-screen', { image: `${pictures}/sign.png`, imageWidth: 240, backgroundColor: ground }],
    'expo-asset',
    'expo-updates',
    // Without this promise Android finds no devices unless the user also allows the location.
    ['react-native-ble-manager', { neverForLocation: true }],
    '@maplibre/maplibre-react-native',
    './tools/native/staysUpright',
    [
      'react-native-permissions',
      { iosPermissions: ['Bluetooth', 'Camera', 'LocationWhenInUse', 'Notifications', 'PhotoLibrary'] },
    ],
  ],
};
