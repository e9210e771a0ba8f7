import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server';
import { emails, expect, logInV1, lookAway, order, test } from './fixtures';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).filter({ visible: true });
const toTab = (page: Page, screen: string) =>
  page.evaluate(`client.navigationRef.navigate('/pages/tabbar', { screen: '${screen}' })`);

async function enter(page: Page, screen: string): Promise<void> {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  await logInV1(page, emails.installer);
  await toTab(page, screen);
}

/** Every row that is seen on the way down a list, by the part of its text that no other row has. */
async function readDown(page: Page, part: RegExp): Promise<string[]> {
  const seen = new Set<string>();
  // Lists in tabs lie side by side.
  const end = page.getByText('End of the list').filter({ visible: true }).last();
  await expect(button(page, part).first()).toBeVisible();
  await expect(end).not.toBeInViewport();
  await page.mouse.move(195, 500);
  const read = async () => {
    const texts = await button(page, part).evaluateAll((rows) =>
      rows.map((row) => row.getAttribute('aria-label') ?? row.textContent ?? ''),
    );
    const rows = texts.map((text) => part.exec(text)![0]);
    expect(rows).toHaveLength(new Set(rows).size);
    for (const row of rows) seen.add(row);
  };
  await expect(async () => {
    await read();
    const retry = button(page, 'Try again');
    if (await retry.isVisible()) await retry.click();
    await page.mouse.wheel(0, 1100);
    await expect(end).toBeInViewport({ timeout: 50 });
    // Quicker turns of the wheel are one movement, which asks for one page only.
  }).toPass({ intervals: [250] });
  await read();
  return [...seen];
}

const failOnce = (simulator: Simulator, path: string) =>
  order(simulator, { fail: [{ path, code: 'error.1', times: 1 }] });

test('a distributor finds each of many stations once, and those that a figure counts', async ({ page, simulator }) => {
  const { plant } = simulator;
  plant.reset(36);
  await enter(page, '/pages/statistics/overview');

  await test.step('a count leads to the stations that it counts', async () => {
    await expect(button(page, /Offline/)).toHaveText(/2\W*Offline/);
    await button(page, /Offline/).click();
    await expect(button(page, /^Harbour Workshop/)).toBeVisible();
    await expect(button(page, /^New Plot/)).toBeVisible();
    await expect(button(page, /^Hill Farm/)).toBeHidden();
    await expect(page).toHaveTitle(/^Stations – /);
  });

  await test.step('the next user meets nobody else’s filter', async () => {
    await logInV1(page, emails.director);
    await expect(button(page, /^Hill Farm/)).toBeVisible();
  });

  await test.step('stations come page by page, also after a failure', async () => {
    await failOnce(simulator, 'EntityPageList');
    const names = plant.stations.map(({ facts }) => facts.form.name).filter((name) => name !== 'Demo House');
    const found = await readDown(
      page,
      new RegExp(`^(${plant.stations.map(({ facts }) => facts.form.name).join('|')})(?=,)`),
    );
    expect(names.filter((name) => !found.includes(name))).toEqual([]);
  });
});

test('devices of a large fleet come page by page, also after a failure, and a search finds one of them', async ({
  page,
  simulator,
}) => {
  const { plant } = simulator;
  plant.reset(36);
  await enter(page, '/pages/station');
  await tab(page, 'Devices').click();
  await expect(button(page, /^A11/).first()).toBeVisible();
  await failOnce(simulator, 'getBaseInfoPageList');
  const found = await readDown(page, /^A1[\dA-Z]{13,14}/);
  const known = plant.stations
    .flatMap(({ devices }) => devices)
    .filter(({ kind }) => kind === 'GRID_INVERTER' || kind === 'STORAGE_INVERTER');
  expect(known.map(({ serial }) => serial).filter((serial) => !found.includes(serial))).toEqual([]);
  const box = page.getByRole('searchbox').filter({ visible: true });
  await box.fill(' 0003602055 ');
  await box.press('Enter');
  await expect(button(page, /^A1/)).toHaveText(/^A100240003602055/);
});

test('the search box of a list holds what is typed, also by an input method, and its key asks anew each time', async ({
  page,
}) => {
  const asked: (string | null)[] = [];
  page.on('request', (request) => {
    const url = new URL(request.url());
    if (url.pathname.endsWith('EntityPageList')) asked.push(url.searchParams.get('snOrNameOrEmail'));
  });
  await enter(page, '/pages/station');
  await expect(button(page, /^Hill Farm/)).toBeVisible();
  const box = page.getByRole('searchbox').filter({ visible: true });

  await test.step('within a text', async () => {
    await box.fill('hllo');
    await box.press('Home');
    await box.press('ArrowRight');
    await page.keyboard.type('exy');
    await expect(box).toHaveValue('hexyllo');
  });

  await test.step('by an input method', async () => {
    await box.fill('');
    const keyboard = await page.context().newCDPSession(page);
    for (const text of ['n', 'ni', 'ni h', 'ni hao']) {
      await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
    }
    await keyboard.send('Input.insertText', { text: '你好' });
    await expect(box).toHaveValue('你好');
  });

  await test.step('each list has its own', async () => {
    await tab(page, 'Devices').click();
    await expect(box).toHaveValue('');
    await tab(page, 'Stations').first().click();
    await expect(box).toHaveValue('你好');
  });

  await test.step('the search key', async () => {
    await box.fill(' Hill ');
    asked.length = 0;
    await box.press('Enter');
    await expect(button(page, /^Harbour Workshop/)).toBeHidden();
    await expect(button(page, /^Hill Farm/)).toBeVisible();
    await box.press('Enter');
    await expect.poll(() => asked).toEqual(['Hill', 'Hill']);
  });

  await test.step('a filter confirmed as it was', async () => {
    await button(page, 'Filter').click();
    await button(page, 'OK').click();
    await expect.poll(() => asked).toEqual(['Hill', 'Hill', 'Hill']);
  });

  await test.step('a filter for what was typed without the key', async () => {
    await box.fill('Harbour');
    await button(page, 'Filter').click();
    await button(page, 'OK').click();
    await expect(button(page, /^Harbour Workshop/)).toBeVisible();
    await expect(button(page, /^Hill Farm/)).toBeHidden();
  });

  await test.step('a figure of the overview', async () => {
    await toTab(page, '/pages/statistics/overview');
    await button(page, /Offline/).click();
    await expect(button(page, /^New Plot/)).toBeVisible();
    await expect(box).toHaveValue('');
  });
});

test('the overview that was open over night begins the new month', async ({ page }) => {
  await page.clock.setFixedTime('2027-06-30T20:00');
  await enter(page, '/pages/statistics/overview');
  const june = page.getByText(/06.2027|2027.06/).filter({ visible: true });
  await expect(june).toBeVisible();
  await page.clock.setFixedTime('2027-07-01T08:00');
  await lookAway(page);
  await expect(page.getByText(/07.2027|2027.07/).filter({ visible: true })).toBeVisible();
  await expect(june).toBeHidden();
});

test('a list that could not be had costs the filter its own group only', async ({ page, simulator }) => {
  await order(simulator, { fail: [{ path: 'getListByOrgId', code: 'error.1' }] });
  await enter(page, '/pages/station');
  await tab(page, 'Devices').click();
  await expect(button(page, /inverter/).first()).toBeVisible();
  await button(page, 'Filter').click();
  await expect(page.getByRole('radio', { name: 'Example Installers North' })).toBeVisible();
  await page.getByRole('checkbox', { name: 'Datalogger' }).click();
  await button(page, 'OK').click();
  await expect(button(page, /Datalogger/).first()).toBeVisible();
  await expect(button(page, /inverter/)).toHaveCount(0);
});

test('warnings come page by page, and are narrowed by type and state', async ({ page, simulator }) => {
  const { device } = simulator.plant.device(({ kind }) => kind === 'GRID_INVERTER')!;
  const now = simulator.plant.clock.now();
  device.incidents = Array.from({ length: 45 }, (_, index) => {
    const from = now - (index + 1) * 3_600_000;
    const code = index % 9 ? 'E12' : 'E01';
    return { id: `many-${index}`, kind: 'notice', code, from, to: index < 3 ? null : from + 60_000 };
  });
  await enter(page, '/pages/warn');
  await expect(button(page, device.serial).first()).toBeVisible();

  await test.step('all of them, also after a failure', async () => {
    await failOnce(simulator, 'warnlog/getPageList');
    const rows = await readDown(page, /(Grid|Arc|No|High|Low|Power) .*/);
    expect(rows.filter((row) => row.includes(device.serial))).toHaveLength(45);
  });

  await test.step('the field of codes tells that all are chosen', async () => {
    await page.mouse.wheel(0, -20_000);
    await button(page, 'Please choose').click();
    await button(page, 'OK').click();
    await expect(button(page, 'All')).toBeVisible();
  });

  await test.step('those of a type that still hold', async () => {
    await tab(page, /Fault$/).click();
    await expect(button(page, /Protection/)).toHaveCount(0);
    await button(page, 'Filter').click();
    await page.getByRole('radio', { name: 'Active' }).click();
    await button(page, 'OK').click();
    await expect(button(page, /Cleared/)).toHaveCount(0);
    await expect(button(page, device.serial)).toHaveCount(1);
  });

  await test.step('one of them in full', async () => {
    await button(page, device.serial).click();
    await expect(page.getByText('What to do')).toBeVisible();
    await expect(button(page, device.name)).toBeVisible();
  });
});

test('push settings are neither overwritten by what could not be loaded nor shown as saved when they are not', async ({
  page,
  simulator,
}) => {
  const settings = () => simulator.plant.accountOf(emails.installer)!.pushing;
  const before = settings();
  await order(simulator, { fail: [{ path: 'warn/config', code: 'error.1' }] });
  await enter(page, '/pages/userCenter');
  await page.evaluate("client.navigationRef.navigate('/pages/warn/warnSetting')");
  await expect(button(page, 'Try again')).toBeVisible();
  const push = page.getByRole('switch', { name: 'Receive notifications' });
  await expect(push).toBeHidden();
  await order(simulator, { fail: [{ path: 'warn/config/_edit', code: 'error.1' }] });
  await button(page, 'Try again').click();

  // The first failure may still be told.
  const refused = page.waitForResponse(/warn\/config\/_edit/);
  await push.click();
  await refused;
  await expect(page.getByText('The service is disturbed')).toBeVisible();
  await expect(push).toBeChecked();
  expect(settings()).toEqual(before);

  await order(simulator, { fail: [] });
  await button(page, /^Alarm type/).click();
  await page.getByRole('checkbox', { name: 'Protection' }).click();
  await button(page, 'OK').click();
  await expect(page.getByText('Changes saved')).toBeVisible();
  await expect(button(page, /^Alarm type/)).toHaveText(/Fault\W*$/);
  expect(settings()).toMatchObject({ ...before, warnLevel: '1' });

  await test.step('what was saved stays so when it cannot be loaded again', async () => {
    await order(simulator, { fail: [{ path: 'warn/config/_get', code: 'error.1' }] });
    await button(page, /^Alarm type/).click();
    await page.getByRole('checkbox', { name: 'Fault' }).click();
    await button(page, 'OK').click();
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(button(page, /^Alarm type/)).not.toHaveText(/Fault/);
    await push.click();
    await expect(push).not.toBeChecked();
    expect(settings()).toMatchObject({ ...before, warnLevel: '', enableSubscribeWarn: false });
  });
});

test('a long title leaves the buttons of a choice in view on a narrow phone', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 800 });
  await page.addInitScript(() => localStorage.setItem('language', JSON.stringify({ value: 'de' })));
  await enter(page, '/pages/userCenter');
  await page.evaluate("client.navigationRef.navigate('/pages/warn/warnSetting')");
  await button(page, /^Benachrichtigungs.*E-Mail/).click();
  await expect(button(page, 'OK')).toBeInViewport({ ratio: 1 });
});
