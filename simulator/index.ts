/*
 * Starts the simulator with settings from the environment and prints where it runs and how to log
 * in. With --dev it then also starts Expo as a child process, whose end ends this one.
 */
import { spawn } from 'node:child_process';
import { emails } from './plant/emails';
import { installerPassword } from './plant/InverterRegisters';
import { clearPassword } from './plant/seedPeople';
import { deskSettings, startSimulator } from './server';

/** With --dev, Expo serves the client instead of a finished build, and its page reloads at every change. */
const isDev = process.argv.includes('--dev');

async function main() {
  // Unset, non-numeric and zero values all fall back to the number on the right, so a PORT of 0
  // means 8080.
  const { url } = await startSimulator({
    port: Number(process.env.PORT) || 8080,
    devicePort: Number(process.env.DEVICE_PORT) || 5743,
    time: process.env.SIMULATOR_TIME ? Date.parse(process.env.SIMULATOR_TIME) : undefined,
    moreStations: Number(process.env.SIMULATOR_STATIONS) || 0,
    webRoot: process.env.WEB_ROOT,
  });
  console.log(`
${isDev ? 'The simulated cloud' : 'The client'} runs at ${url}

  Owner        ${emails.owner}
  Installer    ${emails.installer}
  Plant user   ${emails.plant}
  Director     ${emails.director}
  First login  ${emails.newcomer}
  Demo         ${emails.demoOwner}, ${emails.demoInstaller}

  Password of all of them: ${clearPassword}
  Installer's password at the inverters: ${installerPassword}
`);
  // Expo can start only now, because its environment is built from the address of the running
  // simulator.
  if (!isDev) return;
  // Only this machine may read the client's source.
  const expo = spawn('expo', ['start', '--web', '--localhost'], {
    stdio: 'inherit',
    env: { ...process.env, ...deskSettings(url) },
  });
  // The exit code is null when a signal ended Expo; that counts as 0.
  expo.on('exit', (code) => process.exit(code ?? 0));
}

// A port in use gets a short hint, any other error is printed whole, and both exit with 1.
main().catch((error: NodeJS.ErrnoException & { port?: number }) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${error.port} is taken; PORT and DEVICE_PORT choose others.` : error);
  process.exit(1);
});
