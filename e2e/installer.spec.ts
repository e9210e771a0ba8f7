import type { Page } from '@playwright/test';
import { emails, expect, logIn, lookAway, order, test } from './fixtures';

const noon = Date.UTC(2027, 5, 10, 10);

test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
const searchBox = (page: Page) => page.getByRole('searchbox', { name: /^Station name/ });

async function openList(page: Page) {
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await expect(button(page, /^New Plot/)).toBeVisible();
}

/** The client ignores a second press on a back arrow within a second. */
async function goBack(page: Page) {
  await page.waitForTimeout(1000);
  await button(page, 'Back').filter({ visible: true }).click();
}

async function search(page: Page, text: string) {
  await searchBox(page).fill(text);
  await searchBox(page).blur();
}

test('an installer looks after a faulty station', async ({ page, simulator }) => {
  await openList(page);

  await test.step('finds it by its state', async () => {
    await expect(tab(page, /All$/)).toHaveText('9All');
    await tab(page, 'Abnormal').click();
    await expect(button(page, /^New Plot/)).toBeHidden();
    await expect(button(page, /^Mill Road Barn/)).toBeVisible();
  });

  await test.step('follows it', async () => {
    const star = page.getByRole('switch', { name: 'Follow' });
    await star.click();
    await expect(star).toBeChecked();
    await tab(page, /All$/).click();
    await button(page, 'Filter').click();
    await page.getByRole('checkbox', { name: 'Followed stations' }).click();
    await button(page, 'Confirm').click();
    await expect(tab(page, /All$/)).toHaveText('2All');
    await expect(button(page, /^Sunny Lane 12/)).toBeVisible();
    await expect(button(page, /^New Plot/)).toBeHidden();
  });

  await test.step('looks at its figures', async () => {
    await button(page, /^Mill Road Barn/).click();
    await expect(page.getByRole('heading', { name: 'Mill Road Barn' })).toBeVisible();
    await expect(page.getByText('Abnormal').last()).toBeVisible();
    await expect(page.getByText(/^\d+\.\d+ kWh$/).first()).toBeVisible();
    await expect(page.getByRole('switch', { name: 'Follow' }).last()).toBeChecked();
  });

  await test.step('opens the parameters of its inverter', async () => {
    await tab(page, 'Devices').click();
    await expect(page.getByText('Roof south')).toBeVisible();
    await page.getByRole('button', { name: 'Parameters' }).first().click();
    await expect
      .poll(() => page.evaluate('client.navigationRef.getCurrentRoute().name'))
      .toBe('/screens/paramsController/index');
    await page.evaluate('client.navigationRef.goBack()');
  });

  await test.step('deletes its datalogger', async () => {
    await page.getByRole('button', { name: 'Delete device' }).last().click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await expect(page.getByText('Datalogger', { exact: true })).toBeHidden();
    const [barn] = simulator.plant.stations.filter(({ facts }) => facts.form.name === 'Mill Road Barn');
    expect(barn.devices.map(({ kind }) => kind)).toEqual(['GRID_INVERTER', 'SMART_DEVICE_METER']);
  });

  await test.step('reads who owns it and goes back to the list as it was', async () => {
    await tab(page, 'Details').click();
    await expect(page.getByText(emails.neighbour)).toBeVisible();
    await goBack(page);
    await expect(tab(page, 'Overview')).toHaveAttribute('aria-selected', 'true');
    await goBack(page);
    await expect(tab(page, /All$/)).toHaveText('2All');
  });
});

test('a station keeps its tabs while another one is looked at', async ({ page }) => {
  await openList(page);
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  await button(page, /^Lake Cottage/).click();
  await page.evaluate("client.navigationRef.navigate('message/list')");
  await button(page, /^Arc fault/).click();
  await button(page, 'Station overview').click();
  await tab(page, 'Devices').last().click();
  await expect(shown('Roof south')).toBeVisible();
  for (const _ of ['to the overview', 'to the messages', 'to the station before']) await goBack(page);

  await tab(page, 'Devices').click();
  await expect(shown('Cellar')).toBeVisible();
  await expect(shown('Roof south')).toBeHidden();
  await tab(page, 'Details').click();
  await expect(shown('Lake Cottage').last()).toBeVisible();
});

test('earlier searches are offered again', async ({ page }) => {
  await openList(page);
  await search(page, 'Mill');
  await expect(button(page, /^New Plot/)).toBeHidden();
  await search(page, 'Cottage');
  await expect(button(page, /^Lake Cottage/)).toBeVisible();
  await searchBox(page).fill('not finished');
  await button(page, 'Mill').click();
  await expect(button(page, /^Mill Road Barn/)).toBeVisible();
  await expect(searchBox(page)).toHaveValue('Mill');

  await searchBox(page).focus();
  await button(page, 'Delete Cottage').click();
  await expect(button(page, 'Cottage')).toBeHidden();
  await expect(button(page, 'not finished')).toBeHidden();
});

test('a disturbed cloud is told of and empties nothing', async ({ page, simulator }) => {
  await openList(page);
  const fail = (path: string) => order(simulator, { fail: [{ path, code: 'error.1' }] });

  await fail('/app/distributor/station/search');
  await tab(page, 'Abnormal').click();
  await expect(page.getByText('This could not be loaded.')).toBeVisible();
  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();
  await button(page, /^Mill Road Barn/).click();
  await tab(page, 'Devices').click();
  await expect(page.getByText('Roof south')).toBeVisible();

  await fail('/app/distributor/station');
  await tab(page, 'Details').click();
  await expect(page.getByText('This could not be loaded.').last()).toBeVisible();
  await goBack(page);
  await goBack(page);
  await expect(button(page, /^Mill Road Barn/)).toBeVisible();
});

test('the overview sums up all stations, also for whoever comes back to it in the morning', async ({
  page,
  simulator,
}) => {
  await openList(page);
  await tab(page, 'Overview').click();
  const power = () => {
    const sum = simulator.plant.stations.reduce((sum, { now }) => sum + (now?.pv ?? 0), 0);
    return page.getByText((sum / 1000).toFixed(2), { exact: true });
  };
  await expect(power()).toBeVisible();
  await expect(page.getByText(/^\u202DStations/)).toBeVisible();

  await order(simulator, { clock: { time: noon + 21 * 3_600_000, speed: 0 } });
  await expect(power()).toBeHidden();
  await lookAway(page);
  await expect(power()).toBeVisible();
});

test('a new station shows figures once its first device has sent some', async ({ page, simulator }) => {
  const [plot] = simulator.plant.stations.filter(({ facts }) => facts.form.name === 'New Plot');
  const [inverter] = simulator.plant.stations[0].inverters;
  await openList(page);
  await button(page, /^New Plot/).click();
  await expect(page.getByText('No data').filter({ visible: true })).toBeVisible();
  const star = page.getByRole('switch', { name: 'Follow' }).last();
  await star.click();
  await expect(star).toBeChecked();
  await tab(page, 'Devices').click();
  await expect(tab(page, 'Devices')).toHaveAttribute('aria-selected', 'true');
  plot.addDevice({ ...inverter, id: 'first', serial: 'A110240000130199' });
  // What the figures' own reply would tell of the star may be long in coming.
  await order(simulator, { fail: [{ path: '/stationCurrentInfo' }] });
  await tab(page, 'Overview').click();
  await expect(page.getByText(/^\d+\.\d+ kWh$/).first()).toBeVisible();
  await expect(star).toBeChecked();
});
