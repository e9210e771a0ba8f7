import { emails } from './plant/emails';
import { clearPassword } from './plant/seedPeople';
import { startSimulator } from './server';

async function main() {
  const { url } = await startSimulator({
    port: Number(process.env.PORT) || 8080,
    devicePort: Number(process.env.DEVICE_PORT) || 5743,
    time: process.env.SIMULATOR_TIME ? Date.parse(process.env.SIMULATOR_TIME) : undefined,
    moreStations: Number(process.env.SIMULATOR_STATIONS) || 0,
  });
  console.log(`
The client runs at ${url}

  Owner        ${emails.owner}
  Installer    ${emails.installer}
  Plant user   ${emails.plant}
  First login  ${emails.newcomer}
  Demo         ${emails.demoOwner}, ${emails.demoInstaller}

  Password of all of them: ${clearPassword}
`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
