import type { Page } from '@playwright/test';
import { latest } from '../simulator/cloud/firmware';
import type { Station } from '../simulator/plant/Station';
import { stationIds } from '../simulator/plant/seedStations';
import { emails, expect, expectNoNotice, logIn, logInV1, loseAnswer, order, test } from './fixtures';

const noon = Date.UTC(2027, 5, 10, 10);

test.beforeEach(async ({ page, simulator }) => {
  await order(simulator, { clock: { time: noon, speed: 0 } });
  // Legacy pages begin with the phone's own day.
  await page.clock.install({ time: noon });
});

const open = (page: Page, route: string, params: object) =>
  page.evaluate(`client.navigationRef.navigate('${route}', ${JSON.stringify(params)})`);

/** Figures of the page in view by their captions. */
async function totals(page: Page) {
  const captions = ['Production today', 'E-this month', 'E-this year', 'Production total'];
  const found = captions.map((caption) =>
    page.getByText(caption, { exact: true }).filter({ visible: true }).locator('xpath=preceding-sibling::*[1]'),
  );
  for (const figure of found) await expect(figure).toHaveText(/\d/);
  return Promise.all(found.map((figure) => figure.innerText()));
}

/** What flows around the inverter. Only the current interface tells the battery's charge too, and a sign beside the name. */
async function flows(page: Page) {
  const flow = /[^,]+: -?[\d.]+\skW/;
  const nodes = page.getByLabel(flow).filter({ visible: true });
  await expect(nodes.first()).toBeVisible();
  const names = await nodes.evaluateAll((all) => all.map((node) => node.getAttribute('aria-label') ?? ''));
  return names.map((name) => flow.exec(name)![0].trim().replace(': -', ': ').replace(/\s/g, ' ')).sort();
}

/** The values that a touch in the middle of the day's chart tells. */
async function middleOfDay(page: Page) {
  const chart = page.getByRole('img', { name: /PV power [-\d]/ }).filter({ visible: true });
  await chart.scrollIntoViewIfNeeded();
  await expect(chart.locator('canvas')).toBeVisible();
  const rows = page.getByText(/^(PV|Battery|Grid|Load) power: .*\d|^SOC: /).filter({ visible: true });
  await expect(async () => {
    await chart.click({ position: { x: 120, y: 200 } });
    await expect(rows.first()).toBeVisible({ timeout: 1000 });
  }).toPass();
  return (await rows.allInnerTexts()).map((text) => /^.*?: +\S+/.exec(text)?.[0]).sort();
}

/** Shows an installer a station in one interface, then in the other. */
async function compare(page: Page, { id, facts }: Station, read: () => Promise<object>) {
  const { name } = facts.form;
  await logIn(page, emails.installer);
  await logInV1(page, emails.installer);
  await page.waitForFunction(`/^distributor/.test(client.navigationRef.getCurrentRoute()?.name)`);
  await open(page, '/distributor/station-Gl', { id, name });
  const current = await read();
  await open(page, '/pages/station/stationDetails', { stationInfo: { stationId: id, stationName: name } });
  await expect(page.getByRole('tab', { name: 'Lifetime' })).toBeVisible();
  expect(await read()).toEqual(current);
}

for (const [kind, name] of [
  ['one storage inverter', 'lane'],
  ['grid inverters', 'school'],
  ['a grid inverter with a meter', 'barn'],
  ['several inverters with storage', 'vineyard'],
  ['a master and its slave', 'farm'],
] as const) {
  test(`a legacy station tells what the current interface tells of it: ${kind}`, async ({ page, simulator }) => {
    const station = simulator.plant.stations.find(({ id }) => id === stationIds[name])!;
    // Older ones would be asked about.
    for (const inverter of station.inverters) inverter.firmware = latest;
    await compare(page, station, async () => ({
      // Without a meter of its own the legacy diagram has no load.
      flows: (await flows(page)).filter((flow) => name !== 'school' || !flow.startsWith('Consumption')),
      totals: await totals(page),
      day: await middleOfDay(page),
    }));
  });
}

test('a legacy station that is offline shows what is known of it, and nothing that flows', async ({
  page,
  simulator,
}) => {
  const workshop = simulator.plant.stations.find(({ id }) => id === stationIds.workshop)!;
  await compare(page, workshop, () => totals(page));
  await expect(page.getByText('Offline', { exact: true })).toBeVisible();
  await expect(page.getByLabel('PV power: --')).toBeVisible();
  await expect(page.getByText('No data').filter({ visible: true })).toBeVisible();
});

const stationOf = (id: string, stationName: string, share = false) => {
  const stationInfo = { stationId: id, stationName, share };
  const screen = '/pages/station/stationDetails/stationInfo';
  return { stationInfo, screen, params: { stationInfo } };
};

test('a station is shared and no longer shared in one interface, and the other one knows', async ({
  page,
  simulator,
}) => {
  const lane = stationOf(stationIds.lane, 'Sunny Lane 12');
  const visitors = (count: number) => expect(page.getByText(`Visitors with access: ${count}`)).toBeVisible();
  await logIn(page);
  await expect(page.getByText('Accounts with access: 1')).toBeVisible();
  await logInV1(page);
  await open(page, '/pages/station/stationDetails', lane);
  await visitors(1);

  await test.step('a refusal leaves what was typed', async () => {
    await page.getByRole('tab', { name: 'Overview' }).last().click();
    await page.getByRole('button', { name: 'New share' }).click();
    const email = page.getByRole('textbox', { name: 'Visitor’s email' });
    const share = page.getByRole('button', { name: 'OK' }).filter({ visible: true });
    await email.fill('nobody');
    await expect(page.getByText('Incorrect email format')).toBeVisible();
    await expect(share).toBeDisabled();
    await email.fill(emails.demoOwner);
    await order(simulator, { fail: [{ path: 'insertStationShare', code: 'error.1', description: 'Not now' }] });
    await share.click();
    await expect(page.getByText('Not now')).toBeVisible();
    await expect(email).toHaveValue(emails.demoOwner);
    await order(simulator, { fail: [] });
    await share.click();
    await expect(email).toBeHidden();
  });

  await test.step('the visitor is known to both', async () => {
    await page.getByRole('tab', { name: 'Details' }).last().click();
    await visitors(2);
    await open(page, 'owner', { screen: 'owner/overview' });
    await expect(page.getByText('Accounts with access: 2')).toBeVisible();
  });

  await test.step('so is the end of it', async () => {
    await open(page, '/pages/station/stationDetails', lane);
    const remove = page.getByRole('button', { name: 'Remove Demo' });
    const question = page.getByRole('alertdialog');
    await remove.click();
    await question.getByRole('button', { name: 'Cancel' }).click();
    await expect(question).toBeHidden();
    await expectNoNotice(page, 'Access removed');
    await remove.click();
    await question.getByRole('button', { name: 'OK' }).click();
    await visitors(1);
    await open(page, 'owner', { screen: 'owner/overview' });
    await expect(page.getByText('Accounts with access: 1')).toBeVisible();
  });
});

test('a station that somebody shares can be given up', async ({ page, simulator }) => {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  await logInV1(page);
  const offersAll = (resetToV1: boolean) =>
    page.evaluate(`client.store.dispatch({ type: 'app/updateState', payload: { resetToV1: ${resetToV1} } })`);
  const leave = page.getByRole('button', { name: 'Leave this station' });
  await offersAll(false);
  await open(page, '/pages/station/stationDetails', stationOf(stationIds.barn, 'Mill Road Barn', true));
  await expect(page.getByText(emails.neighbour)).toBeVisible();
  await expect(leave).toBeHidden();
  await offersAll(true);
  await leave.click();
  await loseAnswer(page, /deleteStationShare$/);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Leave' }).click();
  await expect
    .poll(() => page.evaluate('client.navigationRef.getRootState().routes[0].name'))
    .toBe('/pages/tabbar-owner');
  const barn = simulator.plant.stations.find(({ id }) => id === stationIds.barn)!;
  expect(barn.facts.shares).toEqual([]);
});
