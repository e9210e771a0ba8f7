import type { Locator, Page } from '@playwright/test';
import { type RegisterField, registerAddressMap } from '@/device/protocol/registerAddressMap';
import { stationIds } from '../simulator/plant/seedStations';
import type { Simulator } from '../simulator/server';
import { emails, expect, logIn, test } from './fixtures';
import { openWifiNetworks } from './installerSteps';

const serial = 'A110240000130045';
const addressOf = (name: RegisterField) => Number(registerAddressMap[name]);

/** A page that was left stays for a moment. */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** Buttons take one press a second. */
const press = (control: Locator, result: Locator) =>
  expect(async () => {
    // The page may have gone on since.
    await control.click({ timeout: 1000 }).catch(() => {});
    await expect(result).toBeVisible({ timeout: 2000 });
  }).toPass();

test('in a session by Bluetooth the datalogger joins a network, by Wi-Fi and by cable', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  const { device } = simulator.devices.air.devices.find(({ name }) => name === serial)!;
  const { bank } = device!;
  const network = '"Caf\xc3\xa9" 7, oben';
  bank.networks = `WIFI:1,"Home",-48WIFI:1,"${network}",-71`;
  const log: string[] = [];
  page.on('console', (message) => log.push(message.text()));

  await openWifiNetworks(page, serial);
  await page.getByRole('radio', { name: '"Café" 7, oben' }).click();
  const password = page.getByRole('textbox', { name: 'Password' });
  await password.fill('geheim');
  await button(page, 'Confirm').click();
  await expect(page.getByText('at least 8 characters')).toBeVisible();
  await password.fill('geheim §7');
  await page.getByRole('button', { name: /^Wi-Fi/ }).click();
  await expect(page.getByRole('radio', { name: '"Café" 7, oben' })).toBeChecked();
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

async function openNearby(page: Page) {
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await button(page, /^Lake Cottage/).click();
  await page.getByRole('tab', { name: 'Devices' }).click();
  await button(page, 'Add device').click();
  await page.getByText('Add device', { exact: true }).last().click();
}

const serialsIn = ({ plant }: Simulator) =>
  plant.stations.find(({ id }) => id === stationIds.cottage)!.devices.map((device) => device.serial);

test('a datalogger joins the network and, with its inverter, the station, though its connection breaks meanwhile', async ({
  page,
  simulator,
}) => {
  test.setTimeout(90_000);
  const [datalogger, inverter] = ['A1L02501001000A2', 'A110250000130048'];
  const { device } = simulator.devices.air.devices.find(({ name }) => name === datalogger)!;

  await openNearby(page);
  await page.getByRole('button', { name: datalogger }).click();
  await button(page, 'Wi-Fi').click();
  await page.getByRole('button', { name: /^Wi-Fi/ }).click();
  await page.getByRole('radio', { name: 'Cellar, left' }).click();
  await page.getByRole('textbox', { name: 'Password' }).fill('sunny days');
  // The datalogger takes them, but its answer is lost with the connection.
  device!.faults = { cut: 1 };
  await page.waitForTimeout(1000);
  await button(page, 'Next').click();
  await expect.poll(() => device!.bank.text(addressOf('CaptureRodsWifiPassword'))).toBe('sunny days');
  device!.faults = {};
  await expect(page.getByText('Sending network settings')).toBeVisible({ timeout: 20_000 });
  device!.hangUp();
  await expect(page.getByText('Device connected')).toBeVisible({ timeout: 30_000 });

  await button(page, `Edit device: ${inverter}`).click();
  await page.getByRole('textbox', { name: 'Device name' }).fill('Roof');
  await button(page, 'Confirm').click();
  await press(button(page, 'Done'), page.getByText('Cellar', { exact: true }));
  await expect(page.getByText('Roof')).toBeVisible();
  expect(serialsIn(simulator).slice(-2)).toEqual([inverter, datalogger]);
  expect(await page.evaluate('client.directConnect')).toMatchObject({ isTcp: true, httpLogin: true });
});

test('an inverter with its own module has no cable, and joins the station before it is in a network', async ({
  page,
  simulator,
}) => {
  const inverter = 'A100240000520015';
  await openNearby(page);
  await page.getByRole('button', { name: inverter }).click();
  await expect(button(page, 'Wi-Fi')).toBeVisible();
  await expect(button(page, 'LAN')).toBeHidden();
  await press(button(page, 'Wi-Fi'), button(page, 'Set up later'));
  await press(button(page, 'Set up later'), button(page, `Edit device: ${inverter}`));
  await press(button(page, 'Done'), page.getByText('Cellar', { exact: true }));
  expect(serialsIn(simulator).at(-1)).toBe(inverter);
});

test('devices that turn up leave the ways to add others in their place, also with large text', async ({
  page,
  simulator,
}) => {
  const { devices } = simulator.devices.air;
  for (const device of devices) device.foundAfter = 1500;
  await openNearby(page);
  await page.addStyleTag({ content: '[dir=auto] { zoom: 1.5 }' });
  const manual = page.getByRole('heading', { name: 'Add manually' });
  await expect(page.getByText('Device not found?')).toBeVisible();
  for (const device of devices) device.foundAfter = undefined;
  const place = await manual.boundingBox();
  await expect(page.getByRole('button', { name: 'A1L02501001000A2' })).toBeVisible();
  expect(await manual.boundingBox()).toEqual(place);
});
