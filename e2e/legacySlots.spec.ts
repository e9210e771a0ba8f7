import type { Page } from '@playwright/test';
import { emails, expect, logIn, order, test } from './fixtures';
import { bankOf, button, cellar, enterAsInstaller, finish, navigate, seen } from './legacySettings';

const road = { deviceInfo: cellar, isOnline: true };
const chargePage = '/pages/configuration/timeGroup';

const card = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).filter(seen);
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter(seen);

/** Moves a time of the open period. */
async function move(page: Page, name: string, hours: number) {
  await button(page, new RegExp(`^${name}: `)).click();
  await page.getByRole('slider', { name: 'Hour', exact: true }).focus();
  for (let i = 0; i < Math.abs(hours); i++) await page.keyboard.press(hours > 0 ? 'ArrowDown' : 'ArrowUp');
  await button(page, 'OK').click();
}

/** A new period of charging from 07:00 to 09:01, not yet saved. */
async function addCharging(page: Page) {
  await button(page, 'Add').click();
  await move(page, 'End time', 9);
  await move(page, 'Start time', 7);
  await button(page, /^Charge or discharge/).click();
  await button(page, 'OK').click();
  await field(page, 'Power limit').fill('60');
}

async function save(page: Page, outcome: RegExp) {
  await button(page, 'Save').click();
  await finish(page, outcome);
}

async function remove(page: Page, name: string, question: string) {
  await button(page, name).click();
  await button(page, `Delete: ${name}`).click();
  await expect(page.getByText(question)).toBeVisible();
  await button(page, 'OK').click();
}

test('a charging period is added, changed and deleted; the others stay as they are', async ({ page, simulator }) => {
  await enterAsInstaller(page, simulator);
  const bank = bankOf(simulator, cellar);
  const others = () => [bank.read(53007, 7), bank.read(53021, 28)];
  const before = others();
  await navigate(page, chargePage, road);
  await addCharging(page);
  const [saving, adding] = await Promise.all(['Save', 'Add'].map((name) => button(page, name).boundingBox()));
  expect(saving!.x + saving!.width).toBeLessThanOrEqual(adding!.x);
  await save(page, /^Total 6, Succe\w+ 6$/);
  await expect(card(page, '07:00 - 09:01 Charge')).toBeVisible();
  expect(bank.read(53006, 1)).toEqual([0b100011]);
  expect(bank.read(53014, 7)).toEqual([1, 1, 0xffff, 600, 0xffff, 0x0700, 0x0901]);

  await button(page, '07:00 - 09:01 Charge').click();
  await move(page, 'Start time', 11);
  await expect(page.getByText('The start time must be earlier than the end time.')).toHaveCount(2);
  await move(page, 'Start time', -10);
  await field(page, 'Power limit').fill('45,5');
  await save(page, /^Total 6, Succe\w+ 6$/);
  expect([bank.value(53017), bank.value(53019)]).toEqual([455, 0x0800]);

  await remove(page, '00:00 - 06:00 Charge', 'Delete the time group 00:00-06:00?');
  await finish(page, /^Total 1, Succe\w+ 1$/);
  await expect(card(page, '00:00 - 06:00 Charge')).toBeHidden();
  expect(bank.read(53006, 1)).toEqual([0b100010]);
  expect(others()).toEqual(before);

  await logIn(page, emails.installer);
  await navigate(page, '/screens/paramsController/chargeManager/list', { sn: cellar.deviceSn });
  await expect(page.getByText(/Power limit 45.5%/)).toBeVisible();
});

test('what is refused or not answered is told, and the next try goes to the same place', async ({
  page,
  simulator,
}) => {
  await enterAsInstaller(page, simulator);
  const bank = bankOf(simulator, cellar);
  // The place holds the charging mode of an earlier period.
  bank.set(53015, 0);
  await navigate(page, chargePage, road);
  await addCharging(page);
  bank.lock(53015, 53017);
  await save(page, /^Total 6, Succe\w+ 4, Fail\w* 2$/);
  await expect(field(page, 'Power limit')).toHaveValue(/^60/);
  bank.accept(53015, 53017);
  await save(page, /^Total 6, Succe\w+ 6$/);
  expect([53006, 53015, 53017].map((address) => bank.value(address))).toEqual([0b100011, 1, 600]);

  await button(page, '07:00 - 09:01 Charge').click();
  await field(page, 'Power limit').fill('70');
  await order(simulator, { fail: [{ path: 'checkControlResult', status: 502 }] });
  await button(page, 'Save').click();
  await expect(page.getByText(/^Total/)).toBeVisible();
  await order(simulator, { fail: ['checkControlResult', 'getDeviceData'].map((path) => ({ path, status: 502 })) });
  await finish(page, /^Total 6, Succe\w+ 0$/);
  // Nobody knows what the device holds: there is nothing to change.
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(button(page, 'Add')).toBeHidden();
  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();
  await expect(field(page, 'Power limit')).toHaveValue(/^70/);
  expect(bank.value(53017)).toBe(700);

  bank.lock(53006);
  await button(page, 'Delete: 07:00 - 09:01 Charge').click();
  await button(page, 'OK').click();
  await finish(page, /^Total 1, Succe\w+ 0$/);
  await expect(card(page, '07:00 - 09:01 Charge')).toBeVisible();
});

test('a place that somebody else has taken is never written over', async ({ page, simulator }) => {
  await enterAsInstaller(page, simulator);
  const bank = bankOf(simulator, cellar);
  await order(simulator, { fail: [{ path: 'getDeviceData', status: 502 }] });
  await navigate(page, chargePage, road);
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(button(page, 'Add')).toBeHidden();
  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();

  await addCharging(page);
  bank.set(53006, 0b100011);
  const taken = bank.read(53014, 7);
  await button(page, 'Save').click();
  await expect(page.getByText('The device’s time groups have changed. Check them and try again.')).toBeVisible();
  await expect(card(page, '17:00 - 21:00 Discharging')).toBeVisible();
  await save(page, /^Total 6, Succe\w+ 6$/);
  expect(bank.read(53014, 7)).toEqual(taken);
  expect([bank.value(53006), bank.value(53024)]).toEqual([0b100111, 600]);
});

test('a period that was refused never takes the place of one that somebody else saves meanwhile', async ({
  page,
  simulator,
}) => {
  await enterAsInstaller(page, simulator);
  const bank = bankOf(simulator, cellar);
  await navigate(page, chargePage, road);
  const saveRefused = async (meanwhile: () => void) => {
    await order(simulator, { fail: [{ path: 'syncSendSetting', code: '500', description: 'The device is busy' }] });
    await button(page, 'Save').click();
    await expect(page.getByText(/^Total/)).toBeVisible();
    meanwhile();
    await finish(page, /^Total 6, Succe\w+ 0, Fail\w* 6$/);
    await order(simulator, { fail: [] });
    await expect(page.getByText('The device’s time groups have changed. Check them and try again.')).toBeVisible();
  };

  await addCharging(page);
  const taken = bank.read(53014, 7);
  await saveRefused(() => bank.set(53006, 0b100011));
  await save(page, /^Total 6, Succe\w+ 6$/);
  expect(bank.read(53014, 7)).toEqual(taken);
  expect([53006, 53022, 53024].map((address) => bank.value(address))).toEqual([0b100111, 1, 600]);

  await page.clock.runFor(5000);
  await button(page, '07:00 - 09:01 Charge').click();
  await field(page, 'Power limit').fill('70');
  await saveRefused(() => bank.set(53027, 0x0a00));
  await button(page, '07:00 - 10:00 Charge').click();
  await expect(field(page, 'Power limit')).toHaveValue(/^60/);
});

test('a save with an expired login says so', async ({ page, simulator }) => {
  await enterAsInstaller(page, simulator);
  await navigate(page, chargePage, road);
  await button(page, '00:00 - 06:00 Charge').click();
  await field(page, 'Power limit').fill('70');
  await order(simulator, { expire: true });
  const refused = page.waitForResponse(/getDeviceData/);
  await button(page, 'Save').click();
  await refused;
  await expect(button(page, 'Save')).toBeEnabled();
  await expect(page.getByText('Login has expired, please log in again')).toBeVisible();
});

test('a load is set by its triggers and by the clock', async ({ page, simulator }) => {
  await enterAsInstaller(page, simulator);
  const bank = bankOf(simulator, cellar);
  await navigate(page, '/pages/controller/loadManagement', { deviceInfo: cellar });
  await page.getByRole('switch', { name: 'Battery SOC' }).click();
  await expect(page.getByRole('switch', { name: 'Export power' })).not.toBeChecked();
  await field(page, 'Start SOC').fill('75,5');
  await field(page, 'Maximum run time per day').fill('30');
  await expect(page.getByText(/^The maximum run time per day must be longer/)).toHaveCount(2);
  await field(page, 'Maximum run time per day').fill('300');
  await button(page, 'Confirm').click();
  await finish(page, /^Total 4, Succe\w+ 4$/);
  expect([21045, 21050, 21044, 21042].map((address) => bank.value(address))).toEqual([2, 7550, 300, 30]);

  // Somebody else shortens the day meanwhile.
  await field(page, 'Minimum run time').fill('100');
  bank.set(21044, 60);
  await button(page, 'Confirm').click();
  await expect(page.getByText('Please check the marked fields')).toBeVisible();
  await expect(page.getByText(/^The maximum run time per day must be longer/)).toHaveCount(2);
  await expect(field(page, 'Minimum run time')).toHaveValue('100');
  expect(bank.value(21042)).toBe(30);
  // Or does what the user is about to do.
  await field(page, 'Minimum run time').fill('50');
  bank.set(21042, 50);
  await button(page, 'Confirm').click();
  await expect(page.getByText('No changes to save')).toBeVisible();

  await button(page, 'Timer control').click();
  await button(page, 'Add').click();
  await save(page, /^Total 3, Succe\w+ 3$/);
  await expect(card(page, '00:00 - 00:30')).toBeVisible();
  expect([bank.value(21071), ...bank.read(21076, 4)]).toEqual([0b111, 0, 30, 3, 127]);
  await button(page, 'Add').click();
  await expect(page.getByText('You can add at most 3 time groups')).toBeVisible();

  await button(page, '00:00 - 00:30').click();
  await move(page, 'End time', 8);
  await expect(page.getByText('This time group overlaps with another one.')).toHaveCount(2);
  await expect(button(page, 'Save')).toBeDisabled();
  await move(page, 'End time', -1);
  await save(page, /^Total 3, Succe\w+ 3$/);
  expect(bank.value(21077)).toBe(0x071e);
  await remove(page, '08:00 - 10:00', 'Delete the time group 08:00-10:00?');
  await finish(page, /^Total 1, Succe\w+ 1$/);
  expect(bank.value(21071)).toBe(0b110);

  await logIn(page, emails.installer);
  await navigate(page, '/screens/paramsController/loadManageTimeControll', { sn: cellar.deviceSn });
  await expect(page.getByRole('switch', { name: /00:00 - 07:30/ })).toBeChecked();
});

test('times of a load are shown as the device holds them, whatever was told', async ({ page, simulator }) => {
  await enterAsInstaller(page, simulator);
  const bank = bankOf(simulator, cellar);
  await navigate(page, '/pages/controller/timingControl', road);
  await button(page, 'Add').click();
  bank.lock(21071);
  await save(page, /^Total 3, Succe\w+ 2, Fail\w* 1$/);
  bank.accept(21071);

  // The device takes what follows, but nobody hears of it.
  await order(simulator, { fail: [{ path: 'checkControlResult', status: 502 }] });
  await save(page, /^Total 3, Succe\w+ 0$/);
  await expect(button(page, 'Save')).toBeDisabled();
  expect([bank.value(21071), ...bank.read(21076, 2)]).toEqual([0b111, 0, 30]);
  await button(page, 'Delete: 00:00 - 00:30').click();
  await button(page, 'OK').click();
  await finish(page, /^Total 1, Succe\w+ 0$/);
  await expect(card(page, '00:00 - 00:30')).toBeHidden();
  expect(bank.value(21071)).toBe(0b101);
});
