import type { Page } from '@playwright/test';
import { type RegisterField, registerAddressMap } from '@/device/protocol/registerAddressMap';
import { installerPassword } from '../simulator/plant/InverterRegisters';
import { emails, expect, logIn, order, test } from './fixtures';
import { openWifiNetworks } from './installerSteps';
import { serials } from './visits/serials';

const seen = { visible: true };
const button = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .filter(seen)
    .last();
const addressOf = (name: RegisterField) => Number(registerAddressMap[name]);

/** The app rests, its timers too, while the world goes on. */
async function leaveFor(page: Page, minutes: number, meanwhile: () => unknown): Promise<void> {
  // The clock runs on until it is told to stop, and can't stop at a moment that is over.
  await page.clock.pauseAt((await page.evaluate<number>('Date.now()')) + 1000);
  await meanwhile();
  await page.clock.fastForward(minutes * 60_000);
  await page.clock.resume();
}

test('an arc-fault self-test that ended while the user was away is told as the device found it', async ({
  page,
  simulator,
}) => {
  await logIn(page, emails.installer);
  await page.evaluate(
    `client.navigationRef.navigate('/screens/paramsController/AFCITest', { sn: '${serials.arcFault}' })`,
  );
  await button(page, /^Start$/).click();
  await expect(button(page, 'Checking…')).toBeVisible();
  await leaveFor(page, 5, () => order(simulator, { delay: 150, fail: [{ path: '/afci_check/get', body: 'Success' }] }));
  await expect(page.getByText('Self-test passed')).toBeVisible();
});

test('a datalogger that joined its network while the user was away counts as connected', async ({
  page,
  simulator,
}) => {
  const serial = 'A110240000130045';
  const { bank } = simulator.devices.air.devices.find(({ name }) => name === serial)!.device!;
  await openWifiNetworks(page, serial);
  await page.getByRole('radio').first().click();
  await page.getByRole('textbox', { name: 'Password' }).fill('sunny days');
  await expect(async () => {
    await button(page, 'Confirm').click({ timeout: 1000 });
    await expect(page.getByText('Connecting to the network')).toBeVisible({ timeout: 8000 });
  }).toPass();
  await leaveFor(page, 5, () => expect.poll(() => bank.value(addressOf('NetWorkState')), { timeout: 20_000 }).toBe(2));
  await expect(page.getByText('Device connected')).toBeVisible();
});

test('a protection time that is not yet in force can be confirmed again after a restart', async ({
  page,
  simulator,
}) => {
  const { device } = simulator.devices.inverters[0];
  const time = page.getByRole('textbox', { name: 'Overvoltage time 1', exact: true }).filter(seen);
  const openGridPage = async () => {
    await page.getByRole('link', { name: 'Direct connection' }).press('Enter');
    await button(page, 'Wi-Fi connection').click();
    await page.getByRole('button', { name: 'SIM-A' }).click();
    await page.getByRole('textbox', { name: 'Password' }).filter(seen).fill(installerPassword);
    await button(page, 'Sign In').click();
    await page.getByRole('tab', { name: 'Settings' }).click();
    await button(page, /Grid parameters/).click();
    await expect(time).not.toHaveValue('');
  };
  await page.goto('/');
  await openGridPage();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await time.fill('300');
  device.faults = { delay: 1 };
  device.delayTime = 1500;
  await button(page, 'Confirm').click();
  await expect.poll(() => device.bank.value(addressOf('overvoltageProtectionTime'))).toBe(15);
  await page.reload();
  device.faults = {};
  await openGridPage();
  await expect(time).toHaveValue('300');
  await expect(button(page, 'Confirm')).toBeEnabled();
});
