import type { Locator, Page } from '@playwright/test';
import { clearPassword, emails, expect, logIn, logInV1, order, routeNext, test } from './fixtures';
import { serials } from './visits/serials';

const sn = serials.ownBattery;
const device = { deviceInfo: { id: 'dev', deviceSn: sn } };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).filter({ visible: true });
const tick = (page: Page, name: RegExp) => page.getByRole('checkbox', { name }).filter({ visible: true });
const field = (page: Page, role: 'textbox' | 'searchbox') => page.getByRole(role).filter({ visible: true });
const routeOf = (page: Page) => page.evaluate('client.navigationRef.getCurrentRoute().name');
const open = (page: Page, route: string, params: object = device) =>
  page.evaluate(`client.navigationRef.navigate('${route}', ${JSON.stringify(params)})`);

async function enter(page: Page, account: string = emails.installer) {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  await logInV1(page, account);
}

/** Lets time pass until the client has heard what it waits for. */
const passUntilSeen = (page: Page, what: Locator) =>
  expect(async () => {
    await page.clock.runFor(10_000);
    await expect(what).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });

test('a meter is checked: without an answer, without an end, to the end, and when it runs already', async ({
  page,
  simulator,
}) => {
  test.setTimeout(120_000);
  const starts: string[] = [];
  page.on('request', (request) => request.url().endsWith('/startCheck') && starts.push(request.url()));
  await enter(page);
  await open(page, '/pages/controller/meterDetectResult');
  await expect(button(page, 'Start')).toBeVisible();

  await test.step('without an answer there is no verdict', async () => {
    await order(simulator, { fail: [{ path: '/getInerterBMSMeterStatus', body: null }] });
    await button(page, 'Start').click();
    await expect(button(page, 'Start again')).toBeVisible();
  });

  await test.step('when the time is over, the user may wait on', async () => {
    await order(simulator, { fail: [{ path: '/getCheckResult', body: { bit0: 1, bit1: 1, bit2: 0 } }] });
    await page.clock.runFor(1000);
    await button(page, 'Start again').click();
    await expect(page.getByText('Checking…')).toBeVisible();
    const question = page.getByRole('alertdialog', { name: 'Check timed out' });
    await passUntilSeen(page, question);
    await order(simulator, { fail: [] });
    await button(page, 'Keep waiting').click();
    await passUntilSeen(page, page.getByText('Check finished'));
    await expect(page.getByRole('img', { name: 'wrong' })).toHaveCount(1);
    expect(starts).toHaveLength(1);
  });

  await test.step('a check that runs already is joined, not started again', async () => {
    await page.evaluate('client.navigationRef.goBack()');
    simulator.plant.device(({ serial }) => serial === sn)!.device.meterCheck = 1;
    await open(page, '/pages/controller/meterDetectResult');
    await expect(page.getByText('Checking…')).toBeVisible();
    await passUntilSeen(page, page.getByText('Check finished'));
    expect(starts).toHaveLength(1);
  });
});

test('an upgrade is ordered once, and both interfaces tell how it goes', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  const { plant } = simulator;
  const before = plant.upgrades.length;
  await enter(page);
  await open(page, '/pages/firmware', { screen: '/pages/firmware/firmwareList' });
  await field(page, 'searchbox').fill(sn);
  await field(page, 'searchbox').press('Enter');
  await expect(button(page, /Latest version/)).toHaveCount(1);
  await button(page, new RegExp(sn)).click();
  await expect(button(page, 'Update')).toBeDisabled();

  await test.step('a refused order can be given again; one on its way or whose reply is lost is not', async () => {
    await tick(page, /owner has agreed/).click();
    await order(simulator, { fail: [{ path: '/burnDeviceV2', code: 'error.1', description: 'Not now' }] });
    await button(page, 'Update').click();
    await expect(page.getByText('Not now')).toBeVisible();
    await order(simulator, { fail: [] });
    let goOn = () => {};
    const isLate = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    await page.route('**/burnDeviceV2', async (route) => {
      await isLate;
      await route.fetch();
      await route.abort();
    });
    const isOnItsWay = page.waitForRequest('**/burnDeviceV2');
    await button(page, 'Update').click();
    await isOnItsWay;
    await page.evaluate('client.navigationRef.goBack()');
    await button(page, new RegExp(sn)).click();
    await tick(page, /owner has agreed/).click();
    await button(page, 'Update').click();
    goOn();
    await expect(page.getByText('Updating in the background…')).toBeVisible();
    expect(plant.upgrades).toHaveLength(before + 1);
  });

  await test.step('its history can be narrowed and shows each part', async () => {
    await page.getByRole('tab', { name: 'Update history' }).click();
    await button(page, 'Filter').click();
    await page.getByRole('checkbox', { name: 'Updating' }).click();
    await button(page, 'OK').click();
    await expect(button(page, /New version/)).toHaveCount(1);
    await button(page, new RegExp(`${sn} Updating`)).click();
    await expect(page.getByText(/^\d+%$/)).toHaveCount(2);
    plant.clock.set({ time: plant.clock.now() + 20_000 });
    await page.evaluate('client.navigationRef.goBack()');
    await expect(button(page, /New version/)).toHaveCount(0);
  });

  await logIn(page, emails.installer);
  await open(page, 'firmware', { screen: '/firmware/history' });
  await expect(button(page, new RegExp(`${sn} Succeeded`)).first()).toBeVisible();
});

test('parameters open only after the statement and the right password', async ({ page, simulator }) => {
  const account = simulator.plant.accountOf(emails.installer)!;
  account.asksPassword = true;
  await enter(page);
  await open(page, '/pages/controller/statement');
  await tick(page, /^Do not remind/).click();
  await expect(button(page, 'Next')).toBeDisabled();
  await tick(page, /^I have read/).click();
  await button(page, 'Next').click();
  await expect.poll(() => account.statementDeny).toBe(true);

  const check = '/passwordVerificationWhenChangeEmail';
  const password = field(page, 'textbox');
  await password.fill('wrong');
  await button(page, 'Continue').click();
  await expect(page.getByText('Password incorrect')).toBeVisible();
  await password.fill(clearPassword);
  await routeNext(page, `**${check}*`, (route) => route.abort());
  await button(page, 'Continue').click();
  await expect(page.getByText('No network connection')).toBeVisible();
  expect(await routeOf(page)).toBe('/pages/controller/passwordValid');

  await tick(page, /^Do not ask/).click();
  await button(page, 'Continue').click();
  await expect.poll(() => routeOf(page)).toBe('/pages/controller/index');
  await expect.poll(() => account.asksPassword).toBe(false);
});

test('what was written to a device stands in the log, and all its settings in a document', async ({
  page,
  simulator,
}) => {
  const { plant } = simulator;
  plant.record(plant.accountOf(emails.installer)!, sn, { values: { 25103: '01F4' } });
  await enter(page);
  await open(page, '/pages/controller/operationLog');
  await button(page, new RegExp(emails.installer)).click();
  await expect(page.getByText('Changed settings')).toBeVisible();
  await expect(page.getByText(/12\.5 kW/)).toBeVisible();

  await open(page, 'pages/controller/exportSettingDoc', { deviceSn: sn });
  await expect(page.frameLocator('iframe').getByText(sn)).toBeVisible();
  const file = page.context().waitForEvent('request', (request) => request.url().endsWith(`/SN_${sn}.pdf`));
  await button(page, 'Download').click();
  expect((await (await file).response())?.status()).toBe(200);
});
