const { editionOf } = require('./tools/edition');

const edition = editionOf(process.env.APP_ID);

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: process.env.APP_NAME || edition.appName,
  slug: 'solar-client',
  scheme: 'solar-client',
  version: process.env.VERSION_NAME || '1.0.0',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  ios: {
    bundleIdentifier: process.env.BUNDLE_ID || edition.bundleId,
    buildNumber: process.env.VERSION_CODE || '1',
    entitlements: {
      'com.apple.developer.networking.multicast': true,
      'com.apple.developer.networking.wifi-info': true,
    },
    infoPlist: {
      NSLocalNetworkUsageDescription: 'Finds inverters and dataloggers in your network.',
      NSBluetoothAlwaysUsageDescription: 'Connects to inverters and dataloggers over Bluetooth.',
    },
  },
  android: {
    package: process.env.BUNDLE_ID || edition.bundleId,
    versionCode: Number(process.env.VERSION_CODE || 1),
    permissions: ['android.permission.POST_NOTIFICATIONS'],
  },
  web: { bundler: 'metro', output: 'single', themeColor: edition.colors.buttonColor },
  plugins: [
    ['expo-camera', { cameraPermission: 'Scans the code on a device.', recordAudioAndroid: false }],
    ['expo-image-picker', { photosPermission: 'Chooses pictures of stations, devices and yourself.' }],
    [
      'expo-location',
      { locationWhenInUsePermission: 'Finds the address of a station and the Wi-Fi networks near you.' },
    ],
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    'expo-splash-screen',
    'expo-asset',
    'expo-updates',
    'react-native-ble-manager',
    'react-native-wifi-reborn',
    '@maplibre/maplibre-react-native',
    [
      'react-native-permissions',
      { iosPermissions: ['Bluetooth', 'Camera', 'LocationWhenInUse', 'Notifications', 'PhotoLibrary'] },
    ],
  ],
};
