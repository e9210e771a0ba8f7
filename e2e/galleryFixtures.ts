import { test as base } from '@playwright/test';
import { type Simulator, startSimulator } from '../simulator/server';

export { expect, type Page } from '@playwright/test';

/** Pages of the gallery instead of the client, beside a plant of each worker's own. */
export const test = base.extend<object, { simulator: Simulator }>({
  simulator: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads from the pattern which fixtures are wanted
    async ({}, use) => {
      const simulator = await startSimulator({ port: 0, devicePort: 0, quiet: true, webRoot: 'dist/gallery' });
      await use(simulator);
      await simulator.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ simulator }, use) => use(simulator.url),
});
