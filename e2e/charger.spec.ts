import type { Page } from '@playwright/test';
import { emails, expect, logIn, order, test } from './fixtures';

const noon = Date.UTC(2027, 5, 10, 10);
const seen = { visible: true };
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter(seen);
const state = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const schedule = (page: Page) => page.getByRole('switch', { name: 'Schedule' });

test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

async function openCharger(page: Page, name: string) {
  await page.evaluate("client.navigationRef.navigate('owner/device')");
  await page.getByText(name, { exact: true }).click();
  await expect(state(page, 'Ready')).toBeVisible();
}

/** Sends what was changed, waits for the words under the list and closes it. */
async function send(page: Page, outcome: RegExp) {
  // A second press within a second does not count.
  await page.waitForTimeout(1000);
  await button(page, 'Confirm').click();
  await expect(page.getByText(outcome)).toBeVisible({ timeout: 15_000 });
  await button(page, 'Confirm').last().click();
  await expect(page.getByText(outcome)).toBeHidden();
}

/** How often each order was sent. */
function countOrders(page: Page): Record<string, number> {
  const counts: Record<string, number> = {};
  page.on('request', (request) => {
    const [, name] = /charge\/(start|stop|reservation)\/charging/.exec(request.url()) ?? [];
    if (name && request.method() !== 'OPTIONS') counts[name] = (counts[name] ?? 0) + 1;
  });
  return counts;
}

test('a car charges now and by the schedule; the page tells what the charger says', async ({ page, simulator }) => {
  test.setTimeout(120_000);
  const orders = countOrders(page);
  await logIn(page);
  await openCharger(page, 'Car port');

  await test.step('charging has started when the charger tells so', async () => {
    await order(simulator, { pendingPolls: 2 });
    await page.getByRole('radio', { name: 'Green' }).click();
    const isTaken = page.waitForResponse(/start\/charging/);
    await button(page, 'Start charging').click();
    await isTaken;
    await page.waitForResponse(/basic_info/);
    await expect(state(page, 'Ready')).toBeVisible();
    await expect(state(page, 'Charging')).toBeVisible({ timeout: 25_000 });
    await expect(page.getByRole('radio', { name: 'Green' })).toBeChecked();
  });

  await test.step('a refused stop leaves it charging, is told and is not sent again', async () => {
    const fault = page.getByText('The server has a fault.');
    await order(simulator, { fail: ['alarmNums', 'stop/charging'].map((path) => ({ path, status: 500 })) });
    // Of the same fault just before, the user knows already.
    await expect(fault).toBeVisible({ timeout: 15_000 });
    await expect(fault).toBeHidden();
    await button(page, 'Stop charging').click();
    await expect(fault).toBeVisible();
    await order(simulator, { fail: [], pendingPolls: 0 });
    await expect(button(page, 'Stop charging')).toBeEnabled({ timeout: 15_000 });
    await expect(state(page, 'Charging')).toBeVisible();
    expect(orders).toEqual({ start: 1, stop: 1 });
    await button(page, 'Stop charging').click();
    await expect(state(page, 'Ready')).toBeVisible();
  });

  await test.step('a new time is written whole, and one that the inverter refuses stays as it was', async () => {
    const { station, device } = simulator.plant.device(({ serial }) => serial === 'A110240001740056')!;
    const bank = simulator.plant.registers.of(station, device);
    await expect(button(page, 'Start charging')).toBeEnabled({ timeout: 15_000 });
    await schedule(page).click();
    await button(page, /08:00/).click();
    const first = page.getByRole('switch', { name: /08:00/ });
    await first.click();
    await expect(first).not.toBeChecked();
    await button(page, /22:00/).click();
    await page.getByRole('radio', { name: 'Fast/Eco' }).click();
    bank.lock(63255, 63257);
    await send(page, /Fail\w* 3$/);
    bank.accept(63255, 63257);
    await send(page, /Succe\w+ 3$/);
    expect(bank.read(63250, 8)).toEqual([3, 0x0800, 0x0a00, 2, 0, 0x1600, 0x0600, 2]);
    await button(page, 'Back').last().click();
    await expect(page.getByRole('switch', { name: /22:00/ })).toHaveAttribute('aria-checked', 'true');
    // Still to be confirmed.
    await expect(first).not.toBeChecked();
    await expect(button(page, 'Confirm')).toBeEnabled();
    await page.evaluate('client.navigationRef.goBack()');
  });

  await test.step('the schedule runs until it is cancelled, also when its times cannot be loaded', async () => {
    await button(page, 'Start schedule').click();
    await expect(state(page, 'Scheduled')).toBeVisible();
    await expect(button(page, 'Cancel schedule')).toBeEnabled({ timeout: 15_000 });
    await order(simulator, { fail: [{ path: 'timeArray', status: 500 }] });
    await schedule(page).click();
    await schedule(page).click();
    await expect(button(page, 'Try again')).toBeVisible();
    await button(page, 'Cancel schedule').click();
    await expect(state(page, 'Ready')).toBeVisible();
    expect(orders).toEqual({ start: 1, stop: 3, reservation: 1 });
  });

  await test.step('a mode that is not known has no description', async () => {
    await page.evaluate("client.navigationRef.navigate('/charging/modedes', { mode: 'Other' })");
    await expect(page.getByRole('heading', { name: 'Charging modes' })).toBeVisible();
    await expect(page.getByText('Something went wrong on this page.')).toBeHidden();
  });
});

test('a demo account changes nothing on a charger', async ({ page }) => {
  await logIn(page, emails.demoOwner);
  await openCharger(page, 'Garage');
  await expect(button(page, 'Start charging')).toBeDisabled();
  const charger = { sn: 'A1A0240000410036', status: 'READY_TO_CHARGE', dataLoggerFlag: 'A110240000731055' };
  await page.evaluate(`client.navigationRef.navigate('/charging/advanceSetting', ${JSON.stringify(charger)})`);
  await expect(page.getByRole('textbox', { name: 'Maximum charging power' })).not.toBeEditable();
  await expect(button(page, 'Confirm')).toBeHidden();
});
