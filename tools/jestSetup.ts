// Stand-ins for what only exists in a phone.
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('lottie-react-native', () => 'LottieView');
jest.mock('react-native-tcp-socket', () => ({}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
jest.mock('@maplibre/maplibre-react-native', () => ({ Camera: 'Camera', Map: 'Map', Marker: 'Marker' }));
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
// React Native warns of its own InteractionManager, which the drawer uses.
jest.mock('react-native/Libraries/Utilities/warnOnce', () => ({ __esModule: true, default: () => {} }));
