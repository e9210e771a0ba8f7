import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server';
import { emails, expect, logIn, logInV1, order, test } from './fixtures';
import { bankOf, button, cellar, enterAsInstaller, finish, navigate, seen } from './legacySettings';
import { serials } from './visits/serials';

const press = { id: 'press', deviceSn: serials.ownBattery, deviceName: 'Press house', deviceType: 2 };

const limit = (page: Page) => page.getByRole('textbox', { name: 'On-grid End SOC' }).filter(seen);

/** The installer at the battery's settings of a device. */
async function openBattery(page: Page, simulator: Simulator) {
  await enterAsInstaller(page, simulator);
  await openCategory(page, cellar);
  await expect(limit(page)).toHaveValue('20.0');
}

async function openCategory(page: Page, deviceInfo: typeof cellar) {
  await navigate(page, '/pages/controller/index', { deviceInfo });
  await button(page, 'Battery parameters').click();
}

async function send(page: Page, outcome: RegExp) {
  await button(page, 'Confirm').click();
  await finish(page, outcome);
}

test('settings of each kind reach the device, and the current interface has them too', async ({ page, simulator }) => {
  await openBattery(page, simulator);
  const bank = bankOf(simulator, cellar);
  await limit(page).fill('95');
  await expect(page.getByText('Value range: [10.0, 90.0]')).toBeVisible();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await limit(page).fill('25,5');
  await page.getByRole('switch', { name: 'Import limit' }).click();
  await page.getByRole('textbox', { name: 'Max. import power' }).fill('12');
  await button(page, /^Battery model/).click();
  await page
    .getByRole('dialog', { name: /^Battery model/ })
    .getByRole('slider')
    .press('ArrowDown');
  await button(page, 'OK').click();
  await send(page, /^Total 4, Succe\w+ 4$/);
  await expect(limit(page)).toHaveValue('25.5');
  expect([52503, 50007, 50009].map((address) => bank.value(address))).toEqual([255, 1, 120]);
  expect(bank.value(52500)).not.toBe(65538);

  await button(page, /^Work mode/).click();
  await button(page, 'Set: Economic mode').click();
  await finish(page, /^Total 1, Succe\w+ 1$/);
  await expect(button(page, /^Work mode: Economic mode/)).toBeVisible();

  await logIn(page, emails.installer);
  const params = { sn: cellar.deviceSn, categoryKey: 'basicControll', ratedPower: 10 };
  await navigate(page, '/screens/paramsController/paramsCategories', params);
  await expect(limit(page)).toHaveValue('25.5');
  await expect(button(page, /^Work mode: Economic mode/)).toBeVisible();
});

test('each setting is told what became of it; what is not known can be written again', async ({ page, simulator }) => {
  await openBattery(page, simulator);
  const bank = bankOf(simulator, cellar);
  bank.lock(52503);
  await limit(page).fill('30');
  await page.getByRole('switch', { name: 'Off-grid SOC protection' }).click();
  await send(page, /^Total 2, Succe\w+ 1, Fail\w* 1$/);
  await expect(limit(page)).toHaveValue('20.0');
  await expect(page.getByRole('switch', { name: 'Off-grid SOC protection' })).not.toBeChecked();
  bank.accept(52503);

  // The device takes it, but no answer comes through any more.
  const silent = ['checkControlResult', 'getDeviceData'].map((path) => ({ path, status: 502 }));
  await limit(page).fill('35');
  await order(simulator, { fail: silent });
  await send(page, /^Total 1, Succe\w+ 0$/);
  await expect(limit(page)).toHaveValue('');
  expect(bank.value(52503)).toBe(350);
  await order(simulator, { fail: [] });
  await limit(page).fill('20');
  await send(page, /^Total 1, Succe\w+ 1$/);
  expect(bank.value(52503)).toBe(200);
});

test('a send ends with its page and with the login, and never reaches another device', async ({ page, simulator }) => {
  await openBattery(page, simulator);
  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/syncSendSetting')) sent.push(request.postDataJSON().deviceSn);
  });
  const other = bankOf(simulator, press);
  other.set(52503, 400);
  await order(simulator, { fail: [{ path: 'checkControlResult', body: {} }] });
  await limit(page).fill('30');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Total 1')).toBeVisible();
  await openCategory(page, press);
  await expect(limit(page)).toHaveValue('40.0');
  await expect(page.getByText('Total 1')).toBeHidden();
  await page.clock.runFor(40_000);
  expect(sent).toEqual([cellar.deviceSn]);

  // As the login leaves it.
  await page.evaluate(
    `localStorage.setItem('token', JSON.stringify({ rawData: client.store.getState().commonV1.token }))`,
  );
  await limit(page).fill('45');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Total 1')).toBeVisible();
  await order(simulator, { expire: true, fail: [] });
  await page.clock.runFor(15_000);
  await expect(page.getByText('Total 1')).toBeHidden();
  await expect.poll(() => page.evaluate('client.navigationRef.getCurrentRoute().name')).toBe('/pages/login');
});

test('the wizard writes each step once, and nothing that is no longer shown', async ({ page, simulator }) => {
  await enterAsInstaller(page, simulator);
  const bank = bankOf(simulator, cellar);
  await navigate(page, '/pages/controller/index', { deviceInfo: cellar });
  await button(page, 'Setup wizard').click();
  const step = (number: number) => page.getByRole('heading', { name: `Step ${number}` }).filter(seen);
  await expect(step(1)).toBeVisible();
  // Where the next step has this button too.
  await button(page, 'Next').dblclick({ position: { x: 300, y: 20 } });
  await expect(step(2)).toBeVisible();
  await button(page, 'Next').click();
  await expect(step(3)).toBeVisible();

  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/syncSendSetting')) {
      sent.push(...request.postDataJSON().sendSettingItemList.map((item: { settingCode: string }) => item.settingCode));
    }
  });
  await page.getByRole('switch', { name: 'Import limit' }).click();
  await page.getByRole('textbox', { name: 'Max. import power' }).fill('12');
  await button(page, /^Work mode/).click();
  await button(page, 'Set: Off-grid mode').click();
  await finish(page, /^Total 1, Succe\w+ 1$/);
  await expect(page.getByRole('textbox', { name: 'Max. import power' }).filter(seen)).toBeHidden();
  await button(page, 'Next').click();
  await finish(page, /^Total 1, Succe\w+ 1$/);
  await expect(step(4)).toBeVisible();
  expect(sent).toEqual(['hybirdworkmode', 'peakloadshiftswitch']);
  expect(bank.value(50009)).not.toBe(120);
});

for (const when of ['with', 'before', 'long before'] as const) {
  test(`a stop whose login expires ${when} its answer is told as unconfirmed, and of which device`, async ({
    page,
    simulator,
  }) => {
    await enterAsInstaller(page, simulator);
    const params = { deviceInfo: cellar, isOnline: true, selectorKey: 'onoffsettingList' };
    await navigate(page, '/pages/configuration/switchSetting', params);
    await button(page, 'Stop').click();
    const warning = page.getByRole('alertdialog', { name: 'Stop' });
    await page.route('**/syncSendSetting', async (route) => {
      if (when !== 'with') await expect(warning).toBeVisible();
      // The installer is back by then.
      if (when === 'long before') await logInV1(page, emails.installer);
      await route.fulfill({ json: { code: '3010022', msg: 'Expired' } });
    });
    await button(page, 'OK').click();
    if (when !== 'with') {
      await order(simulator, { expire: true });
      await navigate(page, '/pages/tabbar', { screen: '/pages/warn' });
    }
    await expect(page.getByRole('heading', { name: 'Log in' })).toBeVisible();
    await expect(warning).toContainText(new RegExp(`${cellar.deviceSn}.*has not confirmed`, 's'));
  });
}
