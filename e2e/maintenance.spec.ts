import type { Page } from '@playwright/test';
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import type { Simulator } from '../simulator/server';
import { emails, expect, expectNoNotice, logIn, order, routeNext, test } from './fixtures';
import { serials } from './visits/serials';

const seen = { visible: true };
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter(seen);
const open = (page: Page, name: string, params: object) =>
  page.evaluate(`client.navigationRef.navigate('/screens/paramsController/${name}', ${JSON.stringify(params)})`);

function bankOf({ plant }: Simulator, sn: string) {
  const { station, device } = plant.device(({ serial }) => serial === sn)!;
  return plant.registers.of(station, device);
}
const held = (simulator: Simulator, sn: string, name: keyof typeof registerAddressMap) =>
  bankOf(simulator, sn).value(Number(registerAddressMap[name]));

/** Closes the sheet that tells how sending went. */
async function closeSheet(page: Page, outcome: RegExp) {
  await expect(page.getByText(outcome)).toBeVisible({ timeout: 15_000 });
  await button(page, 'Confirm').last().click();
  await expect(page.getByText(outcome)).toBeHidden();
}

test('a device is stopped only when its state allows it, and a stop without an answer is told as that', async ({
  page,
  simulator,
}) => {
  test.setTimeout(90_000);
  const sn = serials.ownBattery;
  const orders: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/iot/direct/sendCmd')) orders.push(request.postData() ?? '');
  });
  await logIn(page, emails.installer);
  await open(page, 'deviceMaintain', { sn });

  await button(page, /^Start$/).click();
  await expect(page.getByRole('alertdialog')).toContainText('cannot be started');
  await button(page, 'Confirm').click();

  await order(simulator, { fail: [{ path: '/iot/direct/sendCmd', status: 504 }] });
  await button(page, 'Stop').click();
  await button(page, 'OK').click();
  await expect(page.getByRole('alertdialog')).toContainText(new RegExp(`${sn}.*has not confirmed`, 's'));
  await expectNoNotice(page, 'Command sent');
  await button(page, 'Confirm').click();
  expect(orders).toHaveLength(1);
  expect(held(simulator, sn, 'WorkStatus')).toBe(2);

  await order(simulator, { fail: [] });
  await button(page, 'Stop').click();
  await button(page, 'OK').click();
  await expect(page.getByText(`${sn} Command sent`)).toBeVisible();
  expect(orders).toHaveLength(2);
  expect(held(simulator, sn, 'WorkStatus')).toBe(0);
  await button(page, 'Stop').focus();
  // Held, the key opens the notice and does not close it.
  for (let i = 0; i < 2; i++) {
    await page.keyboard.down('Enter');
    await expect(page.getByRole('alertdialog')).toContainText('can only be stopped');
  }
  await page.keyboard.up('Enter');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await button(page, 'Confirm').click();

  const resume = page.getByRole('switch', { name: 'Resume interrupted uploads' });
  const before = held(simulator, sn, 'breakPoint');
  bankOf(simulator, sn).lock(Number(registerAddressMap.breakPoint));
  await resume.click();
  await button(page, 'OK').click();
  await closeSheet(page, /Fail\w* 1$/);
  await expect(resume).toBeChecked({ checked: before === 1 });
  bankOf(simulator, sn).accept(Number(registerAddressMap.breakPoint));

  // In the middle lies the help.
  await button(page, /^SOC calibration: Every 7 days/).click({ position: { x: 20, y: 20 } });
  await page.getByRole('radio', { name: 'Every 30 days' }).click();
  await button(page, 'Confirm').click();
  await closeSheet(page, /Succe\w+ 1$/);
  await button(page, 'Back').last().click();
  await expect(button(page, /^SOC calibration: Every 30 days/)).toBeVisible();
});

test('a restart spares an upgrade ordered meanwhile and goes on without its page; who logs out reads what became of a stop', async ({
  page,
  simulator,
}) => {
  const orders: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/iot/direct/sendCmd')) orders.push(request.url());
  });
  await logIn(page, emails.installer);
  await open(page, 'deviceMaintain', { sn: serials.ownBattery });
  await button(page, 'Restart').click();
  await expect(button(page, 'OK')).toBeVisible();
  await order(simulator, { fail: [{ path: '/data/inverter/status', body: { mantainStatus: true }, times: 1 }] });
  await button(page, 'OK').click();
  await expect(page.getByRole('alertdialog')).toContainText('being updated');
  // Nothing was sent, so there is nothing to confirm.
  await expect(page.getByRole('alertdialog')).not.toContainText('has not confirmed');
  await button(page, 'Confirm').click();
  expect(orders).toEqual([]);

  await button(page, 'Restart').click();
  await routeNext(page, '**/data/inverter/status*', async (route) => {
    await button(page, 'Back').last().click();
    await route.continue();
  });
  await button(page, 'OK').click();
  await expect(page.getByText('Command sent')).toBeVisible();
  expect(orders).toHaveLength(1);

  await open(page, 'deviceMaintain', { sn: serials.arcFault });
  await button(page, 'Stop').click();
  // Its answer may come after the next login: he reads it before that.
  await routeNext(page, '**/iot/direct/sendCmd', async (route) => {
    await page.evaluate("client.navigationRef.navigate('/setting/mine')");
    await button(page, 'Log out').click();
    const warning = new RegExp(`${serials.arcFault}.*has not confirmed`, 's');
    await expect(page.getByRole('alertdialog')).toContainText(warning);
    await route.abort();
  });
  await button(page, 'OK').click();
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
});

test('arc-fault detection is switched, and its self-test tells what the device found', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  const sn = serials.arcFault;
  await logIn(page, emails.installer);
  await open(page, 'AFCI', { sn });
  const detection = page.getByRole('switch', { name: 'Arc-fault detection' });
  await detection.click();
  await button(page, 'Cancel').click();
  await expect(detection).toBeChecked();
  expect(held(simulator, sn, 'AFCIFunc')).toBe(1);

  await button(page, 'Arc-fault self-test').click();
  await button(page, /^Start$/).click();
  await expect(button(page, 'Checking…')).toBeVisible();
  const result = page.getByText('Self-test passed');
  await expect(async () => {
    await page.clock.runFor(10_000);
    await expect(result).toBeVisible({ timeout: 500 });
  }).toPass();

  await order(simulator, { fail: [{ path: '/afci_check/get', body: 'Failed' }] });
  await button(page, 'Start again').click();
  await expect(page.getByText('Self-test not passed')).toBeVisible();
  await page.clock.resume();
  await button(page, 'Back').last().click();

  await detection.click();
  await button(page, 'OK').click();
  await closeSheet(page, /Succe\w+ 1$/);
  await expect(detection).not.toBeChecked();
  expect(held(simulator, sn, 'AFCIFunc')).toBe(0);
  await expect(button(page, 'Arc-fault self-test')).toBeHidden();
});
