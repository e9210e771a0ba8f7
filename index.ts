import { registerRootComponent } from 'expo';

// Other roots are for authors and measurements; their code is in no build of the client.
if (process.env.EXPO_PUBLIC_ROOT === 'gallery') registerRootComponent(require('./e2e/gallery/Gallery').Gallery);
else if (process.env.EXPO_PUBLIC_ROOT === 'empty') registerRootComponent(require('./tools/bench/EmptyApp').EmptyApp);
else registerRootComponent(require('./src/navigation/App').App);
