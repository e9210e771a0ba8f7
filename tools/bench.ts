/** Prints how quick the client is. Wants the machine for itself: what else runs shows in the figures. */
import { execSync } from 'node:child_process';
import { startSimulator } from '../simulator/server';
import { openBrowser, openPhone } from './bench/browser';
import { benchChart } from './bench/chart';
import { benchLink } from './bench/link';
import { benchList } from './bench/list';
import { benchSettings } from './bench/settings';
import { benchSize } from './bench/size';
import { benchStart } from './bench/start';
import { benchStations } from './bench/stations';

/**
 * execSync blocks until the export has ended and throws if it fails, so no figures come from a
 * failed build. The exporter's own output is discarded. The root is added to the inherited
 * environment, which the command still needs to be found.
 */
const build = (root: string, folder: string) =>
  execSync(`expo export --platform web --output-dir ${folder}`, {
    env: { ...process.env, CLIENT_ROOT: root },
    stdio: 'ignore',
  });

function print(title: string, lines: string[]) {
  console.log(`\n${title}`);
  for (const line of lines) console.log(`  ${line}`);
}

async function bench() {
  // The builds come first because later steps read their folders by name: the start uses
  // dist/empty, the size dist/web.
  build('', 'dist/web');
  build('empty', 'dist/empty');
  build('gallery', 'dist/gallery');
  execSync('npm run phone', { stdio: 'ignore' });

  const browser = await openBrowser();
  print('Start in a browser', await benchStart(browser));
  print('Size', benchSize());
  // One gallery serves both the list and the chart, each in a page of its own; only the list's
  // processor is slowed.
  const gallery = await startSimulator({ port: 0, devicePort: 0, quiet: true, webRoot: 'dist/gallery' });
  print('A list of 10,000 rows', await benchList(await openPhone(browser, 4), gallery.url));
  print('A day in a chart', await benchChart(await openPhone(browser), gallery.url));
  await gallery.close();
  print('10,000 stations', await benchStations(browser));
  await browser.close();
  print('Rows of the largest settings page', await benchSettings());
  print('Replies of a device', await benchLink());
}

// Exiting explicitly keeps an open handle from holding the process, and a failure gives code 1.
bench().then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
