import type { Page } from '@playwright/test';
import { stationIds } from '../simulator/plant/seedStations';
import { emails, expect, expectNoNotice, logIn, logInV1, order, test } from './fixtures';

// On a busy machine.
test.setTimeout(90_000);

const noon = Date.UTC(2027, 5, 10, 10);

test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

const seen = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).filter({ visible: true });

const open = (page: Page, route: string, params: object) =>
  page.evaluate(`client.navigationRef.navigate(${JSON.stringify(route)}, ${JSON.stringify(params)})`);

const inverter = {
  id: 'dev-1005',
  deviceId: 'dev-1005',
  deviceSn: 'A110240000330045',
  deviceType: 2,
  masterOrSlave: 2,
};
const datalogger = { id: 'dev-1016', deviceId: 'dev-1016', deviceSn: 'A1L0240000400006', deviceType: 5 };

/** The figure beside a name. */
async function figureOf(page: Page, name: string): Promise<string> {
  const row = seen(page, name).locator('xpath=../..');
  await expect(row).toContainText(/\d/);
  return (await row.innerText()).replace(name, '').trim();
}

test('a legacy device shows the figures that the current interface shows of it', async ({ page }) => {
  await page.clock.setFixedTime(noon);
  await logIn(page, emails.installer);
  await logInV1(page, emails.installer);

  await open(page, '/pages/station/deviceDetails', { deviceInfo: inverter });
  const power = await figureOf(page, 'PV power (kW)');
  const total = await figureOf(page, 'Total production (kWh)');
  expect(Number(power)).toBeGreaterThan(0);
  const answer = page.waitForResponse(/queryRealTimeData/);
  await tab(page, 'History').click();
  const course: { data: { PpvInput: string } }[] = (await (await answer).json()).data;
  expect(Number(course.at(-1)?.data.PpvInput)).toBeCloseTo(Number(power), 1);

  await open(page, 'device', { screen: '/device/real-time', params: { sn: inverter.deviceSn, name: 'Stable' } });
  await expect(seen(page, `${power} kW`).first()).toBeVisible();
  await expect(seen(page, `${total} kWh`).first()).toBeVisible();
});

test('no device shows what belongs to the one before', async ({ page, simulator }) => {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  await logInV1(page, emails.installer);
  await open(page, '/pages/station/smartDeviceDetails', { deviceInfo: datalogger });

  await test.step('a device that hangs on another one has pages of its own', async () => {
    await seen(page, 'Gym roof').click();
    await expect(page.getByRole('heading', { name: 'A100240000416035' })).toBeVisible();
    const total = await figureOf(page, 'Total production (kWh)');
    await button(page, 'Back').click();

    await order(simulator, { fail: [{ path: 'getDeviceDataV3', code: 'error.1', description: 'Disturbed' }] });
    await seen(page, 'Bicycle shed').click();
    await expect(seen(page, 'This could not be loaded.')).toBeVisible();
    await expect(seen(page, total)).toHaveCount(0);
    await order(simulator, { fail: [] });
    await button(page, 'Try again').click();
    await expect(seen(page, 'Offline')).toBeVisible();
    expect(await figureOf(page, 'Total production (kWh)')).not.toBe(total);
  });

  await test.step('points chosen for one are not those of the next', async () => {
    await tab(page, 'History').click();
    await seen(page, 'Selected: 2 / Total: 3').click();
    await page.getByRole('checkbox', { name: 'Grid power' }).click();
    const asked = page.waitForRequest(/queryRealTimeData/);
    await button(page, 'OK').click();
    expect((await asked).postDataJSON()).toMatchObject({
      deviceSn: 'A100240000402045',
      iecPath: ['Pac', 'Pac_1', 'PmeterTotal'],
    });
    await expect(seen(page, 'Selected: 3 / Total: 3')).toBeVisible();

    await button(page, 'Back').click();
    await seen(page, 'Gym roof').click();
    await tab(page, 'History').click();
    await expect(seen(page, 'Selected: 2 / Total: 3')).toBeVisible();
  });
});

test('a device is renamed and deleted only where the server has taken it', async ({ page, simulator }) => {
  await logIn(page);
  await logInV1(page);
  await page.evaluate("client.store.dispatch({ type: 'app/updateState', payload: { resetToV1: true } })");
  await open(page, '/pages/station/stationDetails', {
    screen: '/pages/station/stationDetails/deviceList',
    params: { stationInfo: { stationId: stationIds.farm, stationName: 'Hill Farm' } },
  });

  await test.step('a new name is seen in both interfaces', async () => {
    await button(page, /^Edit device/)
      .nth(1)
      .click();
    await expect(button(page, 'Save')).toBeDisabled();
    await page.getByRole('textbox', { name: 'Device name' }).fill('Hay barn');
    await order(simulator, { fail: [{ path: 'device/update', code: 'error.1', description: 'Disturbed' }] });
    await button(page, 'Save').click();
    await expect(page.getByText('Disturbed')).toBeVisible();
    await order(simulator, { fail: [] });
    await button(page, 'Save').click();
    await expect(seen(page, 'Hay barn')).toBeVisible();
  });

  await test.step('a master goes with its slave, or stays with it', async () => {
    const remove = async () => {
      await button(page, /^Delete device/)
        .first()
        .click();
      await expect(page.getByRole('dialog')).toContainText('Device name: Stable');
      await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
      await expect(page.getByRole('dialog')).toBeHidden();
    };
    await order(simulator, { fail: [{ path: 'device/delete', code: 'error.1', description: 'Refused' }] });
    await remove();
    await expect(page.getByText('Refused')).toBeVisible();
    await expectNoNotice(page, 'Deleted');
    await expect(seen(page, 'Stable')).toBeVisible();

    await order(simulator, { fail: [] });
    await remove();
    await expect(seen(page, 'Deleted')).toBeVisible();
    await expect(seen(page, 'Stable')).toHaveCount(0);
    await expect(seen(page, 'Hay barn')).toHaveCount(0);
    await expect(seen(page, 'Grid meter')).toBeVisible();
  });
});
