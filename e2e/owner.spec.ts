import type { Page } from '@playwright/test';
import { stationIds } from '../simulator/plant/seedStations';
import { emails, expect, logIn, loseAnswer, order, test } from './fixtures';

const noon = Date.UTC(2027, 5, 10, 10);
const refreshPause = 30_000;

test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

/** The station's name in the page's header. */
const title = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function changeStation(page: Page, from: string, to: string) {
  await title(page, from).click();
  await page.getByRole('radio', { name: to }).click();
}

/** The figure that stands above a caption, as soon as there is one. */
async function figure(page: Page, caption: string): Promise<number> {
  let value = Number.NaN;
  await expect(async () => {
    const [above, below] = (await page.locator('body').innerText()).split(`\n${caption}\n`);
    expect(below).toBeDefined();
    value = Number.parseFloat(above.split('\n').findLast((line) => /^(\d|--)/.test(line)) ?? '');
    expect(value).not.toBeNaN();
  }).toPass();
  return value;
}

/** The page in front, with what it was opened with. */
const route = (page: Page) =>
  page.evaluate(() => {
    // biome-ignore lint/suspicious/noExplicitAny: the client leaves its navigation on the window
    const { name, params } = (globalThis as any).client.navigationRef.getCurrentRoute();
    return { name, sn: params?.sn };
  });

const requestsOf = (page: Page, part: string) => {
  const urls: string[] = [];
  page.on('request', (request) => request.url().includes(part) && urls.push(request.url()));
  return urls;
};

test('an owner looks after the stations', async ({ page }) => {
  await logIn(page);

  await test.step('the latest message, and the way to all of them', async () => {
    const message = page.getByText('Planned maintenance');
    await expect(message).toBeVisible();
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    await expect(message).toBeHidden();
    await expect(page.getByTestId('unread')).toBeVisible();
    await page.getByRole('button', { name: 'Messages' }).click();
    expect((await route(page)).name).toBe('message/center');
    await page.getByRole('button', { name: 'Back' }).first().click();
  });

  await test.step('figures that agree', async () => {
    await expect(page.getByText('Self-consumption')).toBeVisible();
    const [produced, own, exported, used, imported, own2] = await Promise.all(
      ['Production today', 'Self-consumption', 'Export energy', 'Consumption', 'Import energy', 'Self-sufficiency'].map(
        (caption) => figure(page, caption),
      ),
    );
    expect(produced).toBeGreaterThan(1);
    expect(own + exported).toBeCloseTo(produced, 1);
    expect(own2 + imported).toBeCloseTo(used, 1);
  });

  await test.step('on a small phone too, a sum has its currency', async () => {
    const usual = page.viewportSize()!;
    await page.setViewportSize({ width: 320, height: 568 });
    const tile = page.getByRole('button', { name: /^Total revenue: / });
    const rightOf = (part: typeof tile) => part.evaluate((element) => element.getBoundingClientRect().right);
    await expect.poll(async () => (await rightOf(tile)) - (await rightOf(tile.getByText('€')))).toBeGreaterThan(0);
    await page.setViewportSize(usual);
  });

  await test.step('the history by month and year, also in full size', async () => {
    await page.getByRole('tab', { name: 'Month' }).click();
    await expect(page.getByRole('button', { name: '06.2027' })).toBeVisible();
    await expect(page.getByText('2 selected')).toBeVisible();
    await page.getByRole('button', { name: 'Full screen' }).click();
    const fullScreen = page.getByRole('dialog');
    await fullScreen.getByRole('tab', { name: 'Year' }).click();
    await expect(fullScreen.getByText('2027', { exact: true })).toBeVisible();
    await expect(fullScreen.getByRole('tab', { name: 'Year' })).toBeEnabled();
    const histories = requestsOf(page, 'statistics/station/new');
    await fullScreen.getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('tab', { name: 'Year' })).toHaveAttribute('aria-selected', 'true');
    expect(histories).toEqual([]);
  });

  await test.step('sharing', async () => {
    const share = async (email: string) => {
      await page.getByRole('textbox', { name: 'Email' }).fill(email);
      await page.getByRole('button', { name: 'Share', exact: true }).click();
    };
    await page.getByRole('button', { name: 'Share station' }).click();
    await page.getByRole('textbox', { name: 'Email' }).fill('nobody');
    await page.getByRole('textbox', { name: 'Email' }).press('Enter');
    await expect(page.getByText('This is not a valid email address')).toBeVisible();
    await share(emails.owner.toUpperCase());
    await expect(page.getByText('You cannot share a station with yourself')).toBeVisible();
    await share(emails.demoOwner);
    await expect(page.getByText('Accounts with access: 2')).toBeVisible();
    await page.getByRole('button', { name: 'Remove Demo' }).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Remove' }).click();
    await expect(page.getByText('Accounts with access: 1')).toBeVisible();
  });

  await test.step('the devices of another station', async () => {
    await changeStation(page, 'Sunny Lane 12', 'Hill Farm');
    await page.getByRole('tab', { name: 'Devices' }).click();
    await expect(page.getByText('Diesel generator', { exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Delete device' }).last().click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await expect(page.getByRole('button', { name: /^Diesel generator/ })).toBeHidden();
    await page.getByText('Stable').click();
    expect(await route(page)).toEqual({ name: '/device/real-time', sn: 'A110240000330045' });
  });
});

test('a station that somebody shares can be looked at and given up', async ({ page }) => {
  await logIn(page);
  await changeStation(page, 'Sunny Lane 12', 'Mill Road Barn');
  await expect(page.getByText(emails.neighbour)).toBeVisible();
  await expect(page.getByText('Work mode')).toBeHidden();
  await page.getByRole('tab', { name: 'Devices' }).click();
  await expect(page.getByText('Roof south')).toBeVisible();
  await expect(page.getByRole('button', { name: /device/i })).toHaveCount(0);

  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('button', { name: 'Leave this station' }).click();
  await loseAnswer(page, /deleteStationShare/);
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  await expect(title(page, 'Sunny Lane 12')).toBeVisible();
  expect(await page.getByText(/^No network|not found$/).count()).toBe(0);
  await title(page, 'Sunny Lane 12').click();
  await expect(page.getByRole('radio', { name: 'Hill Farm' })).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Mill Road Barn' })).toHaveCount(0);
});

test('a station is looked for by a name of two words', async ({ page }) => {
  await logIn(page);
  await title(page, 'Sunny Lane 12').click();
  await page.getByText('Plant management').click();
  const cottage = page.getByRole('button', { name: /^Lake Cottage/ });
  await expect(cottage).toBeVisible();
  const box = page.getByRole('searchbox');
  await box.click();
  await box.pressSequentially('Hill ');
  await expect(cottage).toBeHidden();
  await box.pressSequentially('Farm');
  await expect(box).toHaveValue('Hill Farm');
});

test('late answers never show or open the station before', async ({ page, simulator }) => {
  const isOfLane = (url: string) => url.includes(stationIds.lane);
  await page.route(
    ({ href }) => isOfLane(href),
    async (request) => {
      await new Promise((resolve) => setTimeout(resolve, 1500));
      await request.continue();
    },
  );
  await logIn(page);
  const answers = Promise.all(
    ['stationCurrentInfo', 'total/ge', 'query/detail'].map((part) =>
      page.waitForResponse((answer) => isOfLane(answer.url()) && answer.url().includes(part)),
    ),
  );
  await changeStation(page, 'Sunny Lane 12', 'Lake Cottage');
  const cottage = simulator.plant.stations.find(({ id }) => id === stationIds.cottage)!;
  const { production } = cottage.energies({ from: cottage.today, to: cottage.today });
  expect(await figure(page, 'Production today')).toBeCloseTo(production / 1000, 1);
  await answers;
  expect(await figure(page, 'Production today')).toBeCloseTo(production / 1000, 1);

  await page.getByText(/System strategy|Work mode/).click();
  expect((await route(page)).sn).toBe('A110240000130045');
});

test('a failing cloud leaves the last figures, says so, and the page recovers by itself', async ({
  page,
  simulator,
}) => {
  await page.clock.install({ time: noon });
  await logIn(page);
  await expect(page.getByText('Self-consumption')).toBeVisible();
  const produced = await figure(page, 'Production today');

  await order(simulator, { fail: [{ path: 'station' }] });
  await page.clock.fastForward(refreshPause);
  const problem = page.getByText('This could not be loaded.').filter({ visible: true });
  await expect(problem.first()).toBeVisible();
  expect(await figure(page, 'Production today')).toBe(produced);
  await expect(page.getByText('No data')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Month' }).click();
  await expect(page.getByText('No data')).toHaveCount(0);

  await order(simulator, { fail: [] });
  await expect(async () => {
    await page.clock.fastForward(refreshPause);
    await expect(problem).toHaveCount(0, { timeout: 2000 });
  }).toPass();

  await order(simulator, { fail: [{ path: 'station' }] });
  await page.reload();
  await expect(problem.first()).toBeVisible();
  await order(simulator, { fail: [] });
  await page.clock.fastForward(refreshPause);
  await expect(problem).toHaveCount(0);
  expect(await figure(page, 'Production today')).toBe(produced);
});

test('cards that arrive late leave what is seen in its place', async ({ page, simulator }) => {
  await logIn(page);
  await expect(page.getByText('Revenue')).not.toHaveCount(0);
  await order(simulator, { delay: 500 });
  await page.reload();
  const top = async () => Math.round((await page.getByText('Production today').boundingBox())?.y ?? 0);
  // The page is drawn anew once it is known which station it shows.
  let before = 0;
  await expect(async () => {
    before = await top();
    expect(before).toBeGreaterThan(0);
  }).toPass();
  await figure(page, 'Production today');
  await expect(page.locator('[aria-busy="true"]')).toHaveCount(0);
  expect(await top()).toBe(before);
});

test('half an hour on the overview leaves nothing behind', async ({ page }) => {
  test.slow();
  const browser = await page.context().newCDPSession(page);
  const used = async () => {
    await browser.send('HeapProfiler.collectGarbage');
    const { jsEventListeners, nodes } = await browser.send('Memory.getDOMCounters');
    const { usedSize } = await browser.send('Runtime.getHeapUsage');
    return { jsEventListeners, nodes, megabytes: usedSize / 2 ** 20 };
  };
  const refresh = async () => {
    const answer = page.waitForResponse((answer) => answer.url().includes('stationCurrentInfo'));
    await page.clock.fastForward(refreshPause);
    await answer;
  };

  await page.clock.install({ time: noon });
  await logIn(page);
  await expect(page.getByText('Self-consumption')).toBeVisible();
  // Until the engine has compiled what runs again and again.
  for (let i = 0; i < 25; i++) await refresh();
  const before = await used();
  for (let i = 0; i < 60; i++) await refresh();
  // The browser may not give back all at once what nobody holds any more.
  await expect(async () => {
    const after = await used();
    // A refresh that is just under way holds some of each; one left behind by every refresh would be 60.
    expect(after.jsEventListeners).toBeLessThanOrEqual(before.jsEventListeners + 30);
    expect(after.nodes).toBeLessThanOrEqual(before.nodes + 50);
    expect(after.megabytes).toBeLessThan(before.megabytes + 3);
  }).toPass({ timeout: 10_000 });

  await page.getByRole('tab', { name: 'Settings' }).click();
  const requests = requestsOf(page, '/station/');
  await page.clock.runFor(10 * refreshPause);
  expect(requests).toEqual([]);
});
