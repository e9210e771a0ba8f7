import type { Locator, Page } from '@playwright/test';
import { emails, expect, logIn, order, test } from './fixtures';
import { serials } from './visits/serials';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const open = (page: Page, name: string, params: object) =>
  page.evaluate(`client.navigationRef.navigate('/screens/paramsController/${name}', ${JSON.stringify(params)})`);

/** Lets time pass until the client has heard what it waits for. */
const passUntilSeen = (page: Page, what: Locator) =>
  expect(async () => {
    await page.clock.runFor(10_000);
    await expect(what).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });

/** A button takes one press a second. */
const press = (page: Page, name: string, outcome: Locator) =>
  expect(async () => {
    await button(page, name)
      .click({ timeout: 1000 })
      .catch(() => {});
    await expect(outcome).toBeVisible({ timeout: 2000 });
  }).toPass();

test('an installer checks how the meter is wired, and no answer is never a good one', async ({ page, simulator }) => {
  test.setTimeout(120_000);
  const status = '/meterCheck/getInerterBMSMeterStatus';
  await logIn(page, emails.installer);
  await open(page, 'ctCheck', { sn: serials.ownBattery });

  await order(simulator, { fail: [{ path: status, body: null, times: 1 }] });
  await button(page, 'Check').click();
  await expect(page.getByText('No network connection')).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();
  await order(simulator, { fail: [{ path: status, body: { deviceStatus: 4 } }] });
  await press(page, 'Check', page.getByRole('alertdialog').getByText('status: Standby'));
  await order(simulator, { fail: [] });
  await button(page, 'Close').click();
  for (const success of ['running on the grid.', 'battery is communicating', 'meter is communicating']) {
    await press(page, 'Check', page.getByRole('status').filter({ hasText: success }));
    await button(page, 'Next').click();
  }

  const start = button(page, 'Start');
  await order(simulator, { fail: [{ path: '/meterCheck/getCheckResult', body: {} }] });
  await press(page, 'Start CT check', start);
  await press(page, 'Start', page.getByText('Checking…'));
  await passUntilSeen(page, page.getByText('The meter connection is abnormal'));
  await button(page, 'Back').last().click();

  await order(simulator, { fail: [{ path: '/meterCheck/getCheckResult', body: { bit0: 1, bit1: 1, bit2: 0 } }] });
  await press(page, 'Start CT check', start);
  await press(page, 'Start', page.getByText('Checking…'));
  const question = page.getByRole('alertdialog', { name: 'Check timed out' });
  await passUntilSeen(page, question);
  await order(simulator, { fail: [] });
  await button(page, 'Keep waiting').click();
  await expect(question).toBeHidden();
  await passUntilSeen(page, page.getByText('Check finished'));
  await expect(page.getByRole('img', { name: 'wrong' })).toHaveCount(1);
  await expect(page.getByText('correctly connected')).toBeHidden();
});

test('what was written to a device stands in its log, whose end and failures are told', async ({ page, simulator }) => {
  const sn = serials.hybrid;
  const { plant } = simulator;
  const installer = plant.accountOf(emails.installer)!;
  const slot = { 53071: '0001', 53073: '0001', 53074: '0800', 53075: '0B1E', 53076: '0401', 53077: 'FFFFFC18' };
  for (let count = 0; count < 12; count++) plant.record(installer, sn, { values: { 25103: '01F4' } });
  plant.record(installer, sn, { plan: [slot] });
  await logIn(page, emails.installer);
  await open(page, 'deviceLog', { sn });

  const entries = page.getByRole('button', { name: emails.installer });
  await expect(entries.first()).toBeVisible();
  await order(simulator, { fail: [{ path: '/device/logs/', code: 'error.10500' }] });
  await entries.last().hover();
  await page.mouse.wheel(0, 3000);
  await expect(button(page, 'Try again')).toBeVisible();
  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();
  await page.mouse.wheel(0, 3000);
  await expect(page.getByText('Firmware update')).toBeVisible();
  await expect(page.getByText('End of the list').last()).toBeVisible();

  await page.mouse.wheel(0, -5000);
  await page.getByRole('button', { name: 'Time-of-use mode' }).click();
  await expect(page.getByText('08:00-11:30')).toBeVisible();
  await expect(page.getByText('-1.000 kW')).toBeVisible();
});

test('the settings of a device are a document, which is waited for and asked for again', async ({
  page,
  simulator,
}) => {
  test.setTimeout(90_000);
  await order(simulator, { fail: [{ path: '/oss/isExistFile', body: false }] });
  await logIn(page, emails.installer);
  await open(page, 'exportSettingDoc', { deviceSn: serials.hybrid });
  const download = button(page, 'Download');
  await expect(download).toBeDisabled();
  await passUntilSeen(page, button(page, 'Try again'));

  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();
  await passUntilSeen(page, page.getByRole('button', { name: 'Download', disabled: false }));
  await expect(page.frameLocator('iframe').getByText(serials.hybrid)).toBeVisible();
  const file = page.context().waitForEvent('request', (request) => request.url().endsWith(`/SN_${serials.hybrid}.pdf`));
  await download.click();
  expect(await (await file).response()).toBeTruthy();
});
