import type { Page } from '@playwright/test';
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import { expect, test } from './fixtures';

const seen = { visible: true };
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter(seen);
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter(seen);
const back = (page: Page) => button(page, 'Back').last().click();
const open = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter(seen).click();

/** Sends what was changed, waits for the words under the list and closes it. */
async function send(page: Page, outcome: RegExp) {
  await button(page, 'Confirm').click();
  await expect(page.getByText(outcome)).toBeVisible({ timeout: 15_000 });
  await button(page, 'Confirm').last().click();
  await expect(page.getByText(outcome)).toBeHidden();
}

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  // As the login at the device leaves it.
  const session = { sn: 'A110240000130045', isTcp: true, httpLogin: false, armVer: 6.17, dspVer: 5.32, deviceRole: 0 };
  await page.evaluate(`Object.assign(client.directConnect, ${JSON.stringify(session)})`);
  await page.evaluate(`client.navigationRef.navigate('directConnection', { screen: 'directConnection/setting' })`);
});

test('an installer sets grid protection, the work mode and a charge period', async ({ page, simulator }) => {
  const { bank } = simulator.devices.inverters[0].device;
  const held = (name: keyof typeof registerAddressMap) => bank.value(Number(registerAddressMap[name]));

  await open(page, 'Grid parameters');
  await field(page, 'Overvoltage time 1').fill('300');
  await send(page, /Succe\w+ 1$/);
  await expect(field(page, 'Overvoltage time 1')).toHaveValue('300');
  expect([held('overvoltageProtectionTime'), held('safeParamsEnable')]).toEqual([15, 1]);
  await back(page);

  await open(page, 'Basic parameters');
  await open(page, /^Work mode/);
  await page.getByRole('radio', { name: 'Economic mode' }).click();
  await send(page, /Succe\w+ 1$/);
  expect(held('workMode')).toBe(258);

  await open(page, 'Period Settings');
  await page.getByText('12:00 - 14:00').click();
  await field(page, 'Power limit').fill('60');
  await send(page, /Total 1, Succe\w+ 1$/);
  await expect(page.getByText(/Power limit 60/)).toBeVisible();
  expect([held('chargePowerLimit3'), held('daySelection3'), held('cycleEnableFlag')]).toEqual([600, 65535, 33]);
});

test('a device that falls silent leaves its last values, and no stop goes unconfirmed', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  const { device } = simulator.devices.inverters[0];
  const power = Number(registerAddressMap.power);
  await open(page, 'Power control');
  await expect(field(page, 'Export power')).toHaveValue('5.0');
  device.faults = { drop: 1 };
  await field(page, 'Export power').fill('4');
  await send(page, /^Not confirmed: Export power/);
  await expect(page.getByRole('alert').filter(seen)).toContainText('could not be loaded', { timeout: 15_000 });
  await expect(field(page, 'Export power')).toHaveValue('4');
  await back(page);

  device.faults = {};
  device.bank.lock(power);
  await open(page, 'Maintenance');
  await open(page, 'Stop');
  await button(page, 'OK').click();
  await expect(page.getByRole('alertdialog')).toContainText('has not confirmed', { timeout: 15_000 });
  await button(page, 'Confirm').click();

  device.bank.accept(power);
  await open(page, 'Stop');
  await button(page, 'OK').click();
  await expect.poll(() => device.bank.value(power), { timeout: 15_000 }).toBe(256);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});
