import type { Locator, Page } from '@playwright/test';
import { type RegisterField, registerAddressMap } from '@/device/protocol/registerAddressMap';
import { expect, test } from './fixtures';

const serial = 'A110240000130045';
const addressOf = (name: RegisterField) => Number(registerAddressMap[name]);

/** A page that was left stays for a moment. */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** Buttons take one press a second. */
const press = (control: Locator, result: Locator) =>
  expect(async () => {
    await control.click();
    await expect(result).toBeVisible({ timeout: 1000 });
  }).toPass();

test('in a session by Bluetooth the datalogger joins a network, by Wi-Fi and by cable', async ({ page, simulator }) => {
  test.setTimeout(60_000);
  const { device } = simulator.devices.air.devices.find(({ name }) => name === serial)!;
  const { bank } = device!;
  const network = 'Caf\xc3\xa9, oben';
  bank.networks = `WIFI:1,"Home",-48WIFI:1,"${network}",-71`;
  const log: string[] = [];
  page.on('console', (message) => log.push(message.text()));

  await page.goto('/');
  await page.getByRole('link', { name: 'Connect locally' }).click();
  await button(page, 'Bluetooth connection').click();
  await page.getByRole('button', { name: serial }).click();
  await button(page, 'Sign In').click();
  await page.getByRole('tab', { name: 'Settings' }).click();
  await button(page, 'Network setup').click();

  await button(page, 'WIFI').click();
  await page.getByRole('button', { name: /^Wi-Fi/ }).click();
  await page.getByRole('radio', { name: 'Café, oben' }).click();
  const password = page.getByRole('textbox', { name: 'Password' });
  await password.fill('geheim');
  await button(page, 'Confirm').click();
  await expect(page.getByText('at least 8 characters')).toBeVisible();
  await password.fill('geheim §7');
  await page.getByRole('button', { name: /^Wi-Fi/ }).click();
  await expect(page.getByRole('radio', { name: 'Café, oben' })).toBeChecked();
  const state = await page.evaluate('JSON.stringify(client.navigationRef.getRootState())');
  await button(page, 'Back').click();

  // The old network still works, which does not count as success.
  bank.set(addressOf('NetWorkState'), 2);
  bank.lock(addressOf('CaptureRodsWifiName'));
  await press(button(page, 'Confirm'), page.getByText('Network settings could not be sent'));
  bank.accept(addressOf('CaptureRodsWifiName'));
  await button(page, 'Go back and try again').click();
  await expect(password).toHaveValue('geheim §7');
  await press(button(page, 'Confirm'), page.getByText('Sending network settings'));
  await expect(page.getByText('Device connected')).toBeVisible({ timeout: 20_000 });
  expect(bank.text(addressOf('CaptureRodsWifiName'))).toBe(network);
  expect(bank.text(addressOf('CaptureRodsWifiPassword'))).toBe('geheim \xc2\xa77');
  expect(`${state} ${log.join()}`).not.toMatch(/Caf|geheim/);

  await button(page, 'Network setup').click();
  await button(page, 'LAN').click();
  const address = page.getByRole('textbox', { name: 'IP address' });
  await expect(address).toHaveValue('127.0.0.1');
  await address.fill('172.16.0.5');
  await press(button(page, 'Confirm'), page.getByText('Sending network settings'));
  expect(bank.read(addressOf('CaptureRodsDHCP'), 3)).toEqual([0, 0xac10, 0x0005]);
});
