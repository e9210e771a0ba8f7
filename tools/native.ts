/** Makes the projects for Xcode and Android Studio, in place of those that are there, with the edition's own pictures. */
import { execSync } from 'node:child_process';
import { appendFileSync, existsSync } from 'node:fs';
import { keepSettings } from './environment';
import { checkConfig } from './native/checkConfig';
import { drawIcons } from './native/drawIcons';

/** As on Android, what crash reports need is written beside the iPhones' code: within, it would make a seventh of it. */
function keepMap() {
  if (existsSync('ios')) appendFileSync('ios/.xcode.env', 'export SOURCEMAP_FILE="$PROJECT_DIR/main.jsbundle.map"\n');
}

async function makeProjects() {
  checkConfig((await import('../app.config')).default);
  const ground = await drawIcons('dist/icons');
  execSync('expo prebuild --clean --no-install --template expo-template-bare-minimum@57.0.28', {
    stdio: 'inherit',
    env: { ...process.env, PICTURE_GROUND: ground, EXPO_NO_GIT_STATUS: '1' },
  });
  keepMap();
  keepSettings();
}

makeProjects().catch((error) => {
  console.error(`No projects made: ${error.message}`);
  process.exit(1);
});
