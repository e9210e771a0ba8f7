import type { Page } from '@playwright/test';
import { installerPassword } from '../simulator/plant/InverterRegisters';
import { expect, order, test } from './fixtures';

const openSearch = (page: Page) => page.getByRole('button', { name: 'Wi-Fi connection' }).click();

/** Somebody without a network stands at an inverter. */
async function searchDevices(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByRole('link', { name: 'Direct connection' }).press('Enter');
  await openSearch(page);
}

async function logInAt(page: Page, module: string, password = installerPassword): Promise<void> {
  await page.getByRole('button', { name: module }).click();
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
}

const sessionOf = (page: Page) =>
  page.evaluate('(({ sn, isTcp, httpLogin }) => ({ sn, isTcp, httpLogin }))(client.directConnect)');
const noSession = { sn: '', isTcp: true, httpLogin: true };

test.beforeEach(({ simulator }) => order(simulator, { clock: { time: Date.parse('2027-06-10T11:00Z'), speed: 0 } }));
test.afterEach(({ simulator }) => {
  for (const { device } of simulator.devices.inverters) device.faults = {};
});

const power = /: \d+\.\d\d kW(, \d+%)?$/;

test('every kind of inverter shows what flows where', async ({ page }) => {
  test.setTimeout(60_000);
  await searchDevices(page);
  for (const [module, nodes, figure] of [
    ['SIM-A', 4, power],
    ['SIM-B', 3, power],
    ['SIM-C', 2, /: --$/],
    ['SIM-D', 3, power],
    ['SIM-E', 4, power],
    ['SIM-F', 0, power],
  ] as const) {
    await logInAt(page, module);
    await expect(page.getByText('Grid code')).toBeVisible();
    await expect(page.getByRole('img', { name: figure }), module).toHaveCount(nodes);

    await page.getByRole('button', { name: 'Exit' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    await openSearch(page);
    expect(await sessionOf(page)).toEqual(noSession);
  }
});

test('a wrong password and a silent inverter are told, and another one can be chosen', async ({ page, simulator }) => {
  await searchDevices(page);
  await logInAt(page, 'SIM-A', 'guess');
  await expect(page.getByText('Password incorrect').first()).toBeVisible();

  simulator.devices.inverters[0].device.faults = { drop: 1 };
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
  await expect(page.getByRole('alert').filter({ hasText: 'The device does not answer.' })).toBeVisible({
    timeout: 15_000,
  });

  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await logInAt(page, 'SIM-B');
  await expect(page.getByText('A100240000312045')).toBeVisible();
});

test('Enter in the password logs in', async ({ page }) => {
  await searchDevices(page);
  await page.getByRole('button', { name: 'SIM-A' }).click();
  await page.getByRole('textbox', { name: 'Password' }).fill(installerPassword);
  await page.getByRole('textbox', { name: 'Password' }).press('Enter');
  await expect(page.getByText('Grid code')).toBeVisible();
});

test('a search without an answer says so', async ({ page }) => {
  await page.routeWebSocket(/bridge\/udp/, () => {});
  await searchDevices(page);
  await expect(page.getByText('No device has answered')).toBeVisible({ timeout: 10_000 });
  await expect(page.getByText('Unable to find your device?')).toBeVisible();
});

test('a lost connection is taken up again, but not with another inverter', async ({ page, simulator }) => {
  const [{ device }] = simulator.devices.inverters;
  await searchDevices(page);
  await logInAt(page, 'SIM-A');
  await expect(page.getByText('Grid code')).toBeVisible();

  device.hangUp();
  await page.getByRole('button', { name: 'Reconnect' }).click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  expect(await sessionOf(page)).toMatchObject({ sn: 'A110240000130045' });

  // What the home page still reads would meet the other inverter before the button is pressed.
  await page.waitForTimeout(1000);
  device.hangUp();
  device.bank.set(10000, 'A110240000330045');
  await page.getByRole('button', { name: 'Reconnect' }).click();
  await expect(page.getByText(/please log in again/)).toBeVisible();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await openSearch(page);
  expect(await sessionOf(page)).toEqual(noSession);
});

test('a datalogger that has fallen silent tells its network once it is back', async ({ page, simulator }) => {
  test.setTimeout(60_000);
  const [{ device }] = simulator.devices.inverters;
  await searchDevices(page);
  await logInAt(page, 'SIM-A');
  await expect(page.getByText('Grid code')).toBeVisible();
  device.faults = { drop: 1 };
  await page.evaluate("client.navigationRef.navigate('directConnection/wifiSetting')");
  const reconnect = page.getByRole('button', { name: 'Reconnect' });
  await expect(reconnect).toBeVisible({ timeout: 40_000 });
  device.faults = {};
  await reconnect.click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(page.getByText('Network status').filter({ visible: true })).toBeVisible();
});

test('a datalogger is taken up again from its new network while its page still waits for the state', async ({
  page,
  simulator,
}) => {
  const [{ device }] = simulator.devices.inverters;
  device.routers = 'WiFi:1,Home,80,WiFi:1,Barn,35';
  await searchDevices(page);
  await logInAt(page, 'SIM-A');
  await expect(page.getByText('Grid code')).toBeVisible();
  await page.evaluate("client.navigationRef.navigate('directConnection/wifiSetting')");
  await page.getByRole('button', { name: /^WiFi/ }).click();
  await page.getByRole('radio', { name: 'Barn' }).click();
  await page.getByRole('textbox', { name: 'Password' }).fill('secret77');
  const confirm = page.getByRole('button', { name: 'Confirm' }).filter({ visible: true });
  await confirm.click();
  await expect(page.getByText(/Succeed 2$/)).toBeVisible({ timeout: 15_000 });
  await confirm.last().click();
  await page.waitForTimeout(1500);
  device.faults = { drop: 1 };
  device.hangUp();
  // The page asks 5 s after the send.
  await page.waitForTimeout(4000);
  device.faults = {};
  await page.getByRole('button', { name: 'Reconnect' }).click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});
