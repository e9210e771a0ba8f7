import type { Page } from '@playwright/test';
import { type RegisterField, registerAddressMap } from '@/device/protocol/registerAddressMap';
import type { RegisterBank } from '../simulator/inverter/registerBank';
import { installerPassword } from '../simulator/plant/InverterRegisters';
import { expect, test } from './fixtures';

const addressOf = (name: RegisterField) => Number(registerAddressMap[name]);
const heldBy = (bank: RegisterBank, ...names: RegisterField[]) => names.map((name) => bank.value(addressOf(name)));

/** A page that was left stays for a moment. */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Presses with the finger or with the keyboard. */
type Press = (page: Page, name: string, role?: 'button' | 'radio' | 'switch') => Promise<void>;
const find = (page: Page, name: string, role: 'button' | 'radio' | 'switch') =>
  page
    .getByRole(role, { name, exact: role !== 'button' })
    .filter({ visible: true })
    .last();
const touch: Press = (page, name, role = 'button') => find(page, name, role).click();
const type: Press = async (page, name, role = 'button') => {
  await find(page, name, role).focus();
  await page.keyboard.press(role === 'button' ? 'Enter' : 'Space');
};

async function connect(page: Page, way: 'Bluetooth' | 'TCP'): Promise<void> {
  await page.goto('/');
  await page.evaluate(`localStorage.setItem('language', '{"value":"de"}')`);
  await page.reload();
  await page.getByRole('link', { name: 'Direktverbindung' }).click();
  await button(page, way === 'TCP' ? 'WLAN-Verbindung' : 'Bluetooth-Verbindung').click();
  await page.getByRole('button', { name: way === 'TCP' ? 'SIM-A' : 'A110240000130045' }).click();
  if (way === 'TCP') await page.getByRole('textbox', { name: 'Passwort' }).fill(installerPassword);
  await button(page, 'Anmelden').click();
  await expect(page.getByText('Netzcode')).toBeVisible();
  // Over Bluetooth installers need a code that only the makers' builds have.
  await page.evaluate(`client.directConnect.userRole = 'DISTRIBUTOR'`);
  await page.getByRole('tab', { name: 'Einstellungen' }).click();
}

test.afterEach(({ simulator }) => {
  simulator.devices.inverters[0].device.faults = {};
});

for (const [way, press] of [
  ['Bluetooth', touch],
  ['TCP', type],
] as const) {
  test(`a new storage inverter is set up over ${way}`, async ({ page, simulator }) => {
    test.setTimeout(60_000);
    const { bank } = simulator.devices.inverters[0].device;
    const goOn = async (name: string) => {
      // What comes at once counts as a double press.
      await page.waitForTimeout(1000);
      await press(page, name);
    };
    // As it comes from the factory.
    bank.set(addressOf('safetySetting'), 0xffff);
    await connect(page, way);
    await press(page, 'Schnelleinrichtung');

    await expect(button(page, 'Weiter')).toBeDisabled();
    await press(page, 'VDE4105', 'radio');
    bank.lock(addressOf('safetySetting'));
    await goOn('Weiter');
    const refusal = page.getByRole('alert').filter({ hasText: 'nicht bestätigt: Netzcode' });
    await expect(refusal).toBeVisible();
    await press(page, 'EN50549', 'radio');
    await expect(refusal).toBeHidden();
    await press(page, 'VDE4105', 'radio');
    await expect(refusal).toBeHidden();
    // What was chosen is written, not what the device held.
    bank.accept(addressOf('safetySetting'));
    await goOn('Weiter');
    const limit = page.getByRole('textbox', { name: 'Einspeiseleistung' });
    await limit.fill('4,5');
    await page.waitForTimeout(1000);
    await page.getByRole('button', { name: 'Zurück' }).filter({ visible: true, hasText: 'Zurück' }).click();
    await expect(page.getByRole('radio', { name: 'VDE4105' })).toBeChecked();
    await goOn('Überspringen');
    await expect(limit).toHaveValue('4,5');
    await goOn('Weiter');
    await expect(page.getByRole('heading', { name: 'Batterie' })).toBeVisible();
    expect(heldBy(bank, 'safetySetting', 'antiRefluxState', 'upPowerPct')).toEqual([12, 1, 450]);

    await press(page, 'Dyness', 'radio');
    await goOn('Weiter');
    await expect(page.getByRole('heading', { name: 'Betriebsart' })).toBeVisible();
    expect(heldBy(bank, 'batteryMode')).toEqual([12 * 65536]);

    bank.lock(addressOf('workMode'));
    await expect(button(page, 'Fertig')).toBeEnabled();
    // Read again after the refusal, it is a master, whose work mode is fixed: the setup must end all the same.
    const isMaster = way === 'TCP';
    if (isMaster) bank.set(addressOf('deviceRole'), 2);
    await goOn('Fertig');
    await expect(page.getByRole('alert').filter({ hasText: 'nicht bestätigt: Betriebsart' })).toBeVisible();
    if (!isMaster) bank.accept(addressOf('workMode'));
    await goOn('Fertig');
    await expect(button(page, 'Schnelleinrichtung')).toBeVisible();
  });
}

test('the datalogger joins a network, whose password stays between the two; then the inverter falls silent', async ({
  page,
  simulator,
}) => {
  test.setTimeout(60_000);
  const { device } = simulator.devices.inverters[0];
  const network = 'Caf\xc3\xa9, oben';
  device.routers = `WiFi:1,Home,80,WiFi:1,${network},35`;
  const log: string[] = [];
  page.on('console', (message) => log.push(message.text()));

  await connect(page, 'TCP');
  await button(page, 'WLAN einrichten').click();
  await page.getByRole('button', { name: /^WiFi/ }).click();
  await page.getByRole('radio', { name: 'Café, oben' }).click();
  await page.getByRole('button', { name: 'WiFi : Café, oben' }).click();
  await expect(page.getByRole('radio', { name: 'Café, oben' })).toBeChecked();
  await button(page, 'Zurück').last().click();
  await page.getByRole('textbox', { name: 'Passwort' }).fill('geheim §7');
  const state = await page.evaluate('JSON.stringify(client.navigationRef.getRootState())');
  await button(page, 'Bestätigen').click();
  await expect(page.getByText(/Erfolg\w* 2$/)).toBeVisible({ timeout: 15_000 });
  const { bank } = device;
  expect(bank.text(addressOf('wifiName'))).toBe(network);
  expect(bank.text(addressOf('wifiPassword'))).toBe('geheim \xc2\xa77');
  await button(page, 'Bestätigen').last().click();
  await expect(page.getByText('Erfolgreich')).toBeVisible({ timeout: 15_000 });
  expect(`${state} ${log.join()}`).not.toMatch(/Caf|geheim/);

  await button(page, 'Zurück').last().click();
  await page.getByRole('tab', { name: 'Parameter' }).click();
  await expect(page.getByText('50,00 Hz')).toBeVisible();
  await page.getByRole('tab', { name: 'Einstellungen' }).click();
  device.faults = { drop: 1 };
  await page.getByRole('tab', { name: 'Parameter' }).click();
  await expect(page.getByRole('alert').filter({ visible: true })).toContainText('nicht geladen', { timeout: 15_000 });
  await expect(page.getByText('50,00 Hz')).toBeVisible();
});
