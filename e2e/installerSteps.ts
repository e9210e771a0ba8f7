import type { Locator, Page } from '@playwright/test';
import { emails, expect, logIn } from './fixtures';

export const seen = { visible: true };
/** A page that was left stays for a moment. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter(seen).last();
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter(seen);
export const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).filter(seen).last();

/** Buttons take one press a second. */
export const press = (control: Locator, result: Locator, { visible } = seen) =>
  expect(async () => {
    // The page may have gone on since.
    await control.click({ timeout: 1000 }).catch(() => {});
    await expect(result).toBeVisible({ visible, timeout: 5000 });
  }).toPass();

/** What a station's form needs besides its names. */
export async function fillInStation(page: Page, place: string) {
  await button(page, 'Station address').click();
  await page.getByRole('searchbox').filter(seen).fill(place);
  await button(page, new RegExp(`^${place}`)).click();
  await button(page, 'Confirm').click();
  await expect(button(page, new RegExp(`^Station address: ${place}`))).toBeVisible();
  await button(page, 'Station type').click();
  await page.getByText('Residential', { exact: true }).last().click();
  await button(page, 'Currency').click();
  await page.getByRole('searchbox').filter(seen).fill('eur');
  await page.getByRole('radio', { name: /^EUR/ }).click();
  const figures = { 'PV capacity': '9.8', 'Battery capacity': '10', 'Revenue per kWh': '0.08', 'Cost per kWh': '0.32' };
  for (const [name, figure] of Object.entries(figures)) await field(page, name).fill(figure);
}

/** In a session by Bluetooth, the choice of the Wi-Fi network for the inverter's datalogger. */
export async function openWifiNetworks(page: Page, serial: string) {
  await page.goto('/');
  await page.getByRole('link', { name: 'Direct connection' }).click();
  await button(page, 'Bluetooth connection').click();
  await page.getByRole('button', { name: serial }).click();
  await button(page, 'Sign In').click();
  await page.getByRole('tab', { name: 'Settings' }).click();
  await button(page, 'Network setup').click();
  await button(page, 'WIFI').click();
  await page.getByRole('button', { name: /^Wi-Fi/ }).click();
}

export async function logInAsInstaller(page: Page) {
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
}

/** The installer has a device's settings before him once he has agreed to what is said about them. */
export async function openParameters(page: Page, category: string) {
  await button(page, /^Parameters/).click();
  await page.getByRole('checkbox', { name: 'I have read and agree to the above.' }).click();
  await button(page, 'Confirm').click();
  await button(page, category).click();
}
