import type { Page } from '@playwright/test';
import { stationIds } from '../simulator/plant/seedStations';
import type { Simulator } from '../simulator/server';
import { emails, expect, logIn, test } from './fixtures';
import { withCamera } from './withCamera';

const inverter = 'A110250000130048';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
const serialsIn = ({ plant }: Simulator, id: string) =>
  plant.stations.find((station) => station.id === id)!.devices.map(({ serial }) => serial);

/** The devices of a station, which are an inverter and its datalogger. */
async function openDevices(page: Page) {
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await button(page, 'Lake Cottage').click();
  await page.getByRole('tab', { name: 'Devices' }).click();
  await expect(page.getByText('Cellar')).toBeVisible();
}

test('a scanned inverter joins the station together with the meter found beside it', async ({
  baseURL,
  launchOptions,
  simulator,
}, testInfo) => {
  await withCamera(`${inverter}-480130`, { launchOptions, testInfo, baseURL }, async (page) => {
    await openDevices(page);
    await button(page, 'Add device').click();
    await page.getByText('Scan to add').click();

    await expect(field(page, 'Serial number')).toHaveValue(inverter, { timeout: 15_000 });
    await expect(field(page, 'Check Code')).toHaveValue('480130');
    await field(page, 'Device name').fill('Garage roof');
    await button(page, 'Confirm').click();

    // A meter without a purpose is asked for it before anything is sent.
    await expect(page.getByRole('checkbox')).toHaveCount(2);
    await button(page, 'Done').click();
    await page.getByText('Meter use').click();
    await page.getByRole('radio', { name: 'Third-party PV meter' }).click();
    await button(page, 'Confirm').click();
    await expect(page.getByText('Third-party PV meter')).toBeVisible();
    expect(serialsIn(simulator, stationIds.cottage)).not.toContain(inverter);

    await button(page, 'Done').click();
    await expect(page.getByText('Garage roof')).toBeVisible();
    await expect(page.getByText('Cellar')).toBeVisible();
    expect(serialsIn(simulator, stationIds.cottage).slice(-2)).toEqual([inverter, 'A1M0250000131142']);
  });
});
