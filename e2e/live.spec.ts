import type { Page } from '@playwright/test';
import { emails, expect, logIn, order, test } from './fixtures';

const noon = Date.UTC(2027, 5, 10, 10);
const inverter = 'A110240001740056';

test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

const seen = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).filter({ visible: true });

const open = (page: Page, route: string, params: object) =>
  page.evaluate(`client.navigationRef.navigate(${JSON.stringify(route)}, ${JSON.stringify(params)})`);

const openDevice = (page: Page, group: string, sn: string, name: string) =>
  open(page, group, { screen: '/device/real-time', params: { sn, name } });

test('a datalogger leads to its inverters, and the tabs beside tell of the device that is open', async ({ page }) => {
  const [datalogger, gymRoof] = ['A1L0240000400006', 'A100240000416035'];
  await logIn(page, emails.installer);
  await openDevice(page, 'smartDevice', datalogger, 'Datalogger');
  const power = await seen(page, /^Current power/)
    .first()
    .innerText();
  const kiloWatts = /[\d.]+/.exec(power)![0];

  await seen(page, 'Gym roof').click();
  await expect(seen(page, `${kiloWatts} kW`).first()).toBeVisible();
  await tab(page, 'Information').click();
  await expect(seen(page, gymRoof)).toBeVisible();

  await button(page, 'Back').click();
  await expect(seen(page, 'Sub-devices')).toBeVisible();
  await tab(page, 'Information').click();
  await expect(seen(page, datalogger)).toBeVisible();
  await expect(seen(page, gymRoof)).toHaveCount(0);
});

test('a meter beneath another device lies over that, which the way back leads to', async ({ page }) => {
  const [upper, lower] = ['A1M0240000231006', 'A1M0240000331006'];
  await logIn(page, emails.installer);
  await page.route(/getSubDevices/, async (route) => {
    const response = await route.fetch();
    const meter = {
      deviceId: lower,
      deviceName: 'Meter below',
      sn: lower,
      type: 'SMART_DEVICE_METER',
      status: 'NORMAL',
    };
    const body = { content: [meter], totalPageCount: 1 };
    await route.fulfill({ response, json: { ...(await response.json()), body } });
  });
  const params = { sn: upper, name: 'Meter above', meterType: 'onlineMeter' };
  await open(page, 'smartDevice', { screen: '/device/real-time', params });
  await seen(page, 'Meter below').click();
  await tab(page, 'Information').click();
  await expect(seen(page, lower)).toBeVisible();

  await button(page, 'Back').click();
  await expect(seen(page, 'Meter below')).toBeVisible();
  const asked = page.waitForRequest((request) => request.url().includes('power_generate'));
  await tab(page, 'History').click();
  expect((await asked).url()).toContain(upper);
  await tab(page, 'Information').click();
  await expect(seen(page, upper)).toBeVisible();
});

test('another device never shows the values of the one before, nor a failure an empty page', async ({
  page,
  simulator,
}) => {
  await logIn(page, emails.installer);
  await openDevice(page, 'device', inverter, 'Hybrid inverter');
  await expect(seen(page, inverter)).toBeVisible();
  await page.getByRole('button', { name: /Feeds in/ }).click();
  await expect(seen(page, /parallel with the grid/)).toBeVisible();

  await order(simulator, { fail: [{ path: 'current_info_plus', status: 500 }] });
  await openDevice(page, 'device', 'A100240000312045', 'Roof south');
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 15_000 });
  await expect(seen(page, inverter)).toHaveCount(0);
  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();
  await expect(seen(page, 'A100240000312045')).toBeVisible();
});

test('alarms are hidden for a device; a list that did not come hides or shows none', async ({ page, simulator }) => {
  const alarm = () => page.getByRole('checkbox', { name: /Grid overvoltage/ });
  const openShield = () => open(page, '/alarm/shield', { sn: inverter });
  await logIn(page, emails.installer);

  await order(simulator, { fail: [{ path: 'queryAlarmFilter', code: 'error.1' }] });
  await openShield();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(button(page, 'OK')).toBeDisabled();
  await order(simulator, { fail: [{ path: 'editAlarmFilter', code: 'error.1', times: 1 }] });
  await button(page, 'Try again').click();

  await alarm().click();
  await button(page, 'OK').click();
  await expect(seen(page, 'The service is disturbed')).toBeVisible();
  await expect(alarm()).toBeChecked();
  await expect(async () => {
    if (await button(page, 'OK').isVisible()) await button(page, 'OK').click({ timeout: 1000 });
    await expect(alarm()).toBeHidden({ timeout: 1000 });
  }).toPass();

  await openShield();
  await expect(alarm()).toBeChecked();
});
