import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server';
import { emails, expect, logIn, logInV1, loseAnswer, order, routeNext, test } from './fixtures';
import { withCamera } from './withCamera';

// On a busy machine.
test.setTimeout(180_000);

const scanned = 'A110250000130048';
const meter = 'A1M0250000131142';
const datalogger = 'A1L02501001000A2';
const behindIt = 'A100250000312045';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });

const stationsNamed = ({ plant }: Simulator, name: RegExp) =>
  plant.stations.filter(({ facts }) => name.test(facts.form.name));
const serialsOf = (simulator: Simulator, name: RegExp) =>
  stationsNamed(simulator, name).flatMap(({ devices }) => devices.map(({ serial }) => serial));

async function openLists(page: Page, account: string, screen: string) {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  await logInV1(page, account);
  const home = account === emails.installer ? '/pages/tabbar' : '/pages/tabbar-owner';
  const lists = { screen: '/pages/station', params: { screen } };
  await page.evaluate(`client.navigationRef.navigate('${home}', ${JSON.stringify(lists)})`);
}

async function fillIn(page: Page, name: string) {
  await field(page, 'Station name').fill(name);
  await button(page, 'Station address').click();
  await page.getByRole('searchbox').fill('Oslo');
  await button(page, /^Oslo/).click();
  await button(page, 'Confirm').click();
  await button(page, 'Station type').click();
  await button(page, 'OK').last().click();
  await field(page, 'PV capacity (kWp)').fill('1,250');
  await expect(page.getByText('Enter a number')).toBeVisible();
  await field(page, 'PV capacity (kWp)').fill('6,6');
}

test('a station is made with its devices, changed and deleted, and the current interface knows it', async ({
  baseURL,
  launchOptions,
  simulator,
}, testInfo) => {
  await withCamera(scanned, { launchOptions, testInfo, baseURL }, async (page) => {
    await openLists(page, emails.installer, '/pages/station/stationMonitor');
    await button(page, 'Add station').click();

    await test.step('a station whose reply is lost is made once', async () => {
      await fillIn(page, 'Hill 7');
      await loseAnswer(page, /basePowerStationInfo\/insert$/);
      await button(page, 'Save').click();
      await expect(page.getByText('Station created')).toBeVisible();
      expect(stationsNamed(simulator, /^Hill 7$/)).toHaveLength(1);
    });

    await test.step('a scanned device whose reply is lost is bound once', async () => {
      await button(page, 'Add device').click();
      await button(page, 'Scan: Serial number').click();
      await expect(field(page, 'Serial number')).toHaveValue(scanned, { timeout: 15_000 });
      await field(page, 'Check code').fill('111111');
      await field(page, 'Device name').fill('Garage roof');
      await button(page, 'OK').click();
      await expect(page.getByText('The check code is wrong')).toBeVisible();
      await field(page, 'Check code').fill('480130');
      await loseAnswer(page, /sys\/device\/insert$/);
      await button(page, 'OK').click();
      await expect(page.getByText('Device name: Garage roof')).toBeVisible();
      expect(serialsOf(simulator, /^Hill 7$/)).toEqual([scanned]);
    });

    await test.step('what belongs to a datalogger joins with it', async () => {
      await button(page, 'Add more').click();
      await expect(field(page, 'Serial number')).toHaveValue('');
      await field(page, 'Serial number').fill(datalogger);
      await field(page, 'Check code').fill('200100');
      await field(page, 'Device name').fill('Logger');
      await button(page, 'OK').click();
      await page.getByRole('checkbox', { name: behindIt }).click();
      await expect(page.getByText('Selected: 2 / Available: 3')).toBeVisible();
      await button(page, 'Add selected').click();
      await expect(page.getByText('Device name: Logger')).toBeVisible();
      expect(serialsOf(simulator, /^Hill 7$/).sort()).toEqual([behindIt, scanned, datalogger].sort());
    });

    const browser = page.context().browser()!;
    const current = await browser.newPage({ baseURL, viewport: page.viewportSize() });
    await test.step('the current interface shows them', async () => {
      await logIn(current, emails.installer);
      await button(current, 'Close').click();
      await button(current, /^Hill 7/).click();
      await current.getByRole('tab', { name: 'Devices' }).click();
      await expect(current.getByText('Garage roof')).toBeVisible();
      await expect(current.getByText('Logger')).toBeVisible();
    });

    await test.step('both interfaces show its new name', async () => {
      await button(page, 'Done').click();
      await button(page, 'Later').click();
      await page.getByRole('searchbox').fill(scanned);
      await page.getByRole('searchbox').press('Enter');
      await expect(button(page, /^Hill 7/)).toBeVisible();
      await button(page, /^Edit: Hill 7/).click();
      await field(page, 'Station name').fill('Hill 8');
      await button(page, 'OK').click();
      await expect(button(page, /^Hill 8(,|$)/)).toBeVisible();
      await current.reload();
      await expect(button(current, /^Hill 8(,|$)/)).toBeVisible();
    });

    await test.step('deleted in one, it is gone in both', async () => {
      await button(page, /^Delete: Hill 8/).click();
      await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
      await expect(button(page, /^Hill 8(,|$)/)).toBeHidden();
      await current.reload();
      await expect(button(current, /^Hill Farm/)).toBeVisible();
      await expect(button(current, /^Hill 8(,|$)/)).toBeHidden();
    });
  });
});

test('whoever has no station yet makes it with his first device, once each', async ({ page, simulator }) => {
  await openLists(page, emails.newcomer, '/pages/station/deviceMonitor');
  await button(page, 'Add device').click();
  // Pasted, with a blank.
  await field(page, 'Serial number').fill(`${meter} `);
  await field(page, 'Check code').fill('421311');
  await field(page, 'Device name').fill('First');
  await button(page, /^Meter position/).click();
  await button(page, 'OK').last().click();
  await expect(button(page, 'Meter position, Generation side')).toBeVisible();
  await button(page, 'OK').click();

  await test.step('without a network nobody knows what has arrived', async () => {
    await fillIn(page, 'Hill 9');
    await page.route(/basePowerStationInfo\/insert$/, async (route) => {
      await route.fetch({ maxRetries: 1 });
      await page.context().setOffline(true);
      await route.abort();
    });
    await button(page, 'Save').click();
    await expect(button(page, 'Save')).toBeEnabled();
    await page.context().setOffline(false);
    expect(stationsNamed(simulator, /^Hill 9$/)).toHaveLength(1);
  });

  await test.step('the station is found again, and stays when its device is refused', async () => {
    await order(simulator, { fail: [{ path: '/device/insert', code: '1', description: 'Not now', times: 1 }] });
    await button(page, 'Save').click();
    await expect(page.getByText('Not now')).toBeVisible();
    await expect(page.getByText('Station created')).toBeVisible();
    await button(page, 'Add device').click();
    await expect(page.getByText('Device name: First')).toBeVisible();
    expect(stationsNamed(simulator, /^Hill 9$/)).toHaveLength(1);
    expect(serialsOf(simulator, /^Hill 9$/)).toEqual([meter]);
    expect(stationsNamed(simulator, /^Hill 9$/)[0].devices[0].meterType).toBe('tripartiteMeter');
  });
});

test('devices join only the station that is chosen for them, whatever was chosen before or got lost', async ({
  page,
  simulator,
}) => {
  await openLists(page, emails.installer, '/pages/station/deviceMonitor');
  await button(page, 'Add device').click();
  await field(page, 'Serial number').fill(datalogger);
  await field(page, 'Check code').fill('200100');
  await field(page, 'Device name').fill('Logger');
  await button(page, 'OK').click();
  await page.getByRole('checkbox', { name: behindIt }).click();

  const choose = async (station: string) => {
    await button(page, 'Add selected').click();
    await button(page, /^Please choose a station/).click();
    await page.getByRole('radio', { name: station }).click();
    await button(page, 'Next').click();
  };
  const goBack = () => button(page, 'Back').last().click();

  await test.step('refused by one station, they are asked for another one', async () => {
    await order(simulator, { fail: [{ path: '/device/batchInsert', code: '1', description: 'Not now', times: 1 }] });
    await choose('Hill Farm');
    await expect(page.getByText('Not now')).toBeVisible();
    await goBack();
    await loseAnswer(page, /sys\/device\/batchInsert$/);
    await routeNext(page, /getListByStation/, (route) => route.abort());
    await choose('Lake Cottage');
    await expect(button(page, 'Next')).toBeEnabled();
  });

  await test.step('what has arrived is shown, and what is missing still joins', async () => {
    await goBack();
    await expect(page.getByText('Installed')).toHaveCount(2);
    await page.getByRole('checkbox', { name: 'A100240000520015' }).click();
    await choose('Lake Cottage');
    await expect(page.getByText('Station: Lake Cottage')).toHaveCount(3);
    expect(serialsOf(simulator, /^Hill Farm$/)).not.toContain(datalogger);
    expect(serialsOf(simulator, /^Lake Cottage$/)).toEqual(
      expect.arrayContaining([datalogger, behindIt, 'A100240000520015']),
    );
  });
});
