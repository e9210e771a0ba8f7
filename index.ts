import { registerRootComponent } from 'expo';

// The gallery of all components is for their authors and tests; its code is in no build of the client.
if (process.env.EXPO_PUBLIC_GALLERY === 'true') {
  registerRootComponent(require('./e2e/gallery/Gallery').Gallery);
} else {
  registerRootComponent(require('./src/navigation/App').App);
}
