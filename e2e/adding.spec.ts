import type { Page } from '@playwright/test';
import { stationIds } from '../simulator/plant/seedStations';
import type { Simulator } from '../simulator/server';
import { emails, expect, logIn, loseAnswer, order, test } from './fixtures';
import { withCamera } from './withCamera';

// On a busy machine.
test.setTimeout(60_000);

const inverter = 'A110250000130048';
const charger = 'A1A0250000100052';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
/** Buttons take one press a second. */
async function pressAgain(page: Page, name: string) {
  await page.waitForTimeout(1000);
  await button(page, name).click();
}
const serialsIn = ({ plant }: Simulator, id: string) =>
  plant.stations.find((station) => station.id === id)!.devices.map(({ serial }) => serial);

/** The devices of a station, which are an inverter and its datalogger. */
async function openDevices(page: Page) {
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await button(page, /^Lake Cottage/).click();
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
    await field(page, 'Serial number').fill('A');
    await button(page, 'Scan code: Serial number').click();
    await expect(field(page, 'Serial number')).toHaveValue(inverter, { timeout: 15_000 });
    await expect(page.getByRole('alert')).toHaveCount(0);
    await button(page, 'Confirm').click();

    // A meter without a purpose is asked for it before anything is sent.
    await expect(page.getByRole('checkbox')).toHaveCount(2);
    await button(page, 'Done').click();
    await page.getByText('Meter use').click();
    await page.getByRole('radio', { name: 'Third-party PV meter' }).click();
    await button(page, 'Confirm').click();
    await expect(page.getByText('Third-party PV meter')).toBeVisible();
    expect(serialsIn(simulator, stationIds.cottage)).not.toContain(inverter);

    await pressAgain(page, 'Done');
    await expect(page.getByText('Garage roof')).toBeVisible();
    await expect(page.getByText('Cellar')).toBeVisible();
    expect(serialsIn(simulator, stationIds.cottage).slice(-2)).toEqual([inverter, 'A1M0250000131142']);
  });
});

const open = (page: Page, name: string, params: object) =>
  page.evaluate(`client.navigationRef.navigate('${name}', ${JSON.stringify(params)})`);

test('a device is added once, or it is said why not', async ({ page, simulator }) => {
  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/device/add')) sent.push(request.postData() ?? '');
  });
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  // As after a station was made: its own pages have never been open.
  const station = { stationId: stationIds.plot, from: '/distributor/station/devices' };
  await open(page, '/station/device/add', { ...station, type: 'INVERTER' });

  await test.step('a wrong check code', async () => {
    await field(page, 'Serial number').fill(inverter);
    await field(page, 'Check Code').fill('111111');
    await field(page, 'Device name').fill('Roof of the shed');
    await button(page, 'Confirm').click();
    await expect(page.getByText('This device cannot be added.')).toBeVisible();
  });

  await test.step('a refusal, which keeps the list as it is', async () => {
    await field(page, 'Check Code').fill('480130');
    await pressAgain(page, 'Confirm');
    const meter = page.getByRole('checkbox', { name: '#2' });
    await meter.click();
    await button(page, 'Edit device: #2').click();
    await page.getByText('Meter use').click();
    await page.getByRole('radio', { name: 'Grid meter' }).click();
    await button(page, 'Confirm').click();
    await order(simulator, { fail: [{ path: '/device/add', code: 'error.1', description: 'Not now' }] });
    await button(page, 'Done').click();
    await expect(page.getByText('Not now')).toBeVisible();
    await expect(meter).not.toBeChecked();
    expect(sent).toHaveLength(1);
  });

  await test.step('a slow cloud and an impatient thumb', async () => {
    await order(simulator, { fail: [], delay: 2500 });
    await pressAgain(page, 'Done');
    await expect(button(page, 'Edit device: #2')).toHaveCount(0);
    await page.waitForTimeout(1200);
    await button(page, 'Done').click({ force: true });
    await button(page, 'Back').click();
    await expect(page.getByRole('checkbox', { name: '#2' })).toBeVisible();
    // What is added while another page lies over the list is not offered again after that.
    await open(page, '/setting/export-record', {});
    await expect.poll(() => serialsIn(simulator, stationIds.plot)).toEqual([inverter]);
    await order(simulator, { delay: 0 });
    await page.evaluate('client.navigationRef.goBack()');
    await expect(page.getByRole('tab', { name: 'Devices' })).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('Roof of the shed')).toBeVisible();
    expect(sent).toHaveLength(2);
    expect(serialsIn(simulator, stationIds.plot)).toEqual([inverter]);
    await pressAgain(page, 'Back');
    await expect(page.getByRole('heading', { name: 'New Plot' })).toBeVisible();
  });
});

test('a device that was added without a reply is found in its station', async ({ page, simulator }) => {
  await openDevices(page);
  await loseAnswer(page, /station\/device\/add$/);
  const device = { sn: 'A100250000312045', code: '450312', type: 'INVERTER' };
  const params = { stationId: stationIds.cottage, from: '/distributor/station/devices', ...device };
  const fillIn = async () => {
    await open(page, '/station/device/add', params);
    await field(page, 'Device name').fill('Carport');
    await pressAgain(page, 'Confirm');
  };
  await fillIn();
  await button(page, 'Done').click();
  await expect.poll(() => serialsIn(simulator, stationIds.cottage)).toContain(device.sn);
  await expect(page.getByText('Network')).toBeVisible();
  await button(page, 'Edit device: Carport').click();
  await field(page, 'Device name').fill('Carport, left');
  await pressAgain(page, 'Confirm');
  await pressAgain(page, 'Done');
  await expect(page.getByText('Cellar')).toBeVisible();
  await expect(page.getByText('Carport, left')).toBeVisible();

  await fillIn();
  await expect(page.getByText('This device is already in the list')).toBeVisible();
});

test('a new charger with old firmware is updated next', async ({ page }) => {
  await openDevices(page);
  const station = { stationId: stationIds.cottage, from: '/distributor/station/devices' };
  await open(page, '/station/device/add', { ...station, type: 'CHARGING_STATION' });
  await field(page, 'Serial number').fill(charger);
  await field(page, 'Device name').fill('Wallbox');
  await button(page, 'Confirm').click();
  await button(page, 'Done').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
  await expect
    .poll(() => page.evaluate('client.navigationRef.getCurrentRoute()'))
    .toMatchObject({ name: '/screens/paramsController/firmwareUpdate', params: { sn: charger } });
  await page.evaluate('client.navigationRef.goBack()');
  await expect(button(page, /^Wallbox/)).toBeVisible();
});

test('an installer replaces a silent inverter and renames the new one', async ({ page, simulator }) => {
  const old = 'A110240000641025';
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await button(page, /^Harbour Workshop/).click();
  await page.getByRole('tab', { name: 'Devices' }).click();
  await page.getByRole('button', { name: 'Replace device' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();

  const serials = field(page, 'Serial number');
  await serials.first().fill(inverter);
  await serials.last().fill('A100250000312045');
  await expect(page.getByText('This serial number belongs to another kind of device.')).toBeVisible();
  await serials.last().fill(old);
  await expect(page.getByText('This device is already in the list')).toBeVisible();
  await serials.last().fill(inverter);
  await field(page, 'Check Code').fill('111111');
  await field(page, 'Device name').fill('New hall');
  await button(page, 'Confirm').click();
  await expect(page.getByText('The old serial number does not match')).toBeVisible();
  await page.getByRole('alertdialog').getByRole('button').click();

  await serials.first().fill(old);
  await pressAgain(page, 'Confirm');
  await expect(page.getByText('The device was not replaced.')).toBeVisible();
  expect(serialsIn(simulator, stationIds.workshop)).toContain(old);

  // Nor does a second press count as a success where the station has had that device before.
  const station = simulator.plant.stations.find(({ id }) => id === stationIds.workshop)!;
  const neighbour = { ...station.devices[0], id: 'neighbour', serial: inverter };
  station.addDevice(neighbour);
  await expect(page.getByText('The device was not replaced.')).toBeHidden();
  await pressAgain(page, 'Confirm');
  await expect(page.getByText('The device was not replaced.')).toBeVisible();
  station.removeDevice(neighbour);

  await field(page, 'Check Code').fill('480130');
  await loseAnswer(page, /device\/replace$/);
  await pressAgain(page, 'Confirm');
  await expect.poll(() => serialsIn(simulator, stationIds.workshop)).not.toContain(old);
  await pressAgain(page, 'Confirm');
  await expect(page.getByText('New hall')).toBeVisible();

  await button(page, 'Edit device: New hall').click();
  await field(page, 'New device name').fill('Hall, north wall');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Hall, north wall')).toBeVisible();
});

test('an owner adds a diesel generator to an inverter', async ({ page, simulator }) => {
  await logIn(page, emails.owner);
  await page.getByRole('tab', { name: 'Devices' }).click();
  await button(page, 'Add device').click();
  await page.getByText('Third-party devices').click();
  await button(page, 'Diesel generator').click();
  await field(page, 'Device name').fill('Old engine');
  await page.getByText('Parent device').click();
  await page.getByRole('radio').first().click();

  // Somebody else was quicker, whose generator keeps its name.
  const station = simulator.plant.stations.find(({ id }) => id === stationIds.lane)!;
  const other = {
    ...station.devices[0],
    id: 'other',
    kind: 'DIESEL_GENERATOR' as const,
    name: 'New engine',
    serial: '',
  };
  station.addDevice(other);
  await order(simulator, { fail: [{ path: 'add/dg', description: 'It has one' }] });
  await button(page, 'Confirm').click();
  await expect(page.getByText('It has one')).toBeVisible();
  await expect(page.getByText('It has one')).toBeHidden();
  await pressAgain(page, 'Confirm');
  await expect(page.getByText('It has one')).toBeVisible();
  expect(other.name).toBe('New engine');
  station.removeDevice(other);
  await order(simulator, { fail: [] });

  await loseAnswer(page, /triple\/add\/dg$/);
  await pressAgain(page, 'Confirm');
  await expect(page.getByText('Network')).toBeVisible();
  await pressAgain(page, 'Confirm');
  await expect(page.getByText('Old engine')).toHaveCount(1);
});
