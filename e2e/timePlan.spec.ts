/*
 * Edits a device's time plan in the page, sends it and compares the registers that the simulated
 * device then holds. Most tests put old slots straight into the device, open the page, change
 * slots and confirm; inForce turns the registers into short lines and inBoth builds the expected
 * ones, the same slots for plans 1 and 2. Registers hold hexadecimal text, while the page works
 * with clock times and kilowatts. Refusals and delays must be set with order before the step that
 * is to meet them.
 */
import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server';
import { registerAddressMap } from '../src/device/protocol/registerAddressMap';
import { emails, expect, logIn, order, test } from './fixtures';
import { serials } from './visits/serials';

const sn = serials.hybrid;
const seen = { visible: true };
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter(seen);
const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm', exact: true }).filter(seen);

const deviceOf = ({ plant }: Simulator) => plant.device(({ serial }) => serial === sn)!.device;

/** A feed-in slot as a device keeps it, from one full hour to another. */
const feedIn = (plan: number, group: number, from: string, to: string) => ({
  53071: `000${plan}`,
  53072: `000${group}`,
  53073: '0001',
  53074: `${from}00`,
  53075: `${to}00`,
  53076: '0405',
  53077: '00000BB8',
});

/** All that is in force on the device: "plan.group: start end mode power parameters". */
const inForce = (simulator: Simulator) =>
  (deviceOf(simulator).plan?.params ?? [])
    .filter((group) => group[53073] === '0001')
    .map((group) => {
      // This list sets the order of the expected text. A register that a slot lacks, such as 53079
      // in feedIn, becomes an empty string in the join, whereas one that is set shows as 0000.
      const registers = [53074, 53075, 53076, 53077, 53079, 53080, 53081].map((address) => group[address]);
      return `${Number(group[53071])}.${Number(group[53072])}: ${registers.join(' ')}`;
    });
/**
 * One slot gives two lines, starting with 1.0 and 2.0; a second slot would add 1.1 and 2.1, each
 * behind the first of its plan.
 */
const inBoth = (...slots: string[]) =>
  [1, 2].flatMap((plan) => slots.map((registers, group) => `${plan}.${group}: ${registers}`));

const openPlan = (page: Page) =>
  page.evaluate(
    `client.navigationRef.navigate('/screens/paramsController/toUManager', { sn: '${sn}', ratedPower: 10 })`,
  );

async function send(page: Page, outcome: RegExp) {
  const sheet = page.getByRole('heading', { name: 'Progress' });
  // A second press within a second does not count.
  await expect(async () => {
    // Pressed only while the sheet is closed. Once it is open, its own Confirm stands beside the
    // page's, and a click on a locator with two matches would fail; that is why the closing press
    // below takes the last one.
    if (!(await sheet.isVisible())) await confirm(page).click({ timeout: 1000 });
    await expect(sheet).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(page.getByText(outcome)).toBeVisible();
  await confirm(page).last().click();
  await expect(sheet).toBeHidden();
}

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).filter(seen).click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter(seen);

test('the device holds the plan that the page shows, and nothing of the one before', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  await order(simulator, { pendingPolls: 0 });
  // Hours are hexadecimal: 08 to 0A and 0A to 0C are 08:00-10:00 and 10:00-12:00. Two slots in two
  // plans make four groups.
  const old = [1, 2].flatMap((plan) => [feedIn(plan, 0, '08', '0A'), feedIn(plan, 1, '0A', '0C')]);
  deviceOf(simulator).plan = { params: old, interval: 30, since: 0 };
  await logIn(page, emails.installer);
  await openPlan(page);
  await expect(button(page, /10:00-12:00/)).toBeVisible();
  await expect(confirm(page)).toBeDisabled();

  // A slot at night, at times that are still free.
  await button(page, 'Add period').click();
  await button(page, /^Time period/).click();
  await tick(page, '07:30-08:00');
  // Two ticks are the ends of one period. 07:30 to 12:30 would run across the slots between 08:00
  // and 12:00, hence the message; 22:00-22:30 with 23:30-23:59 later gives 22:00-23:59.
  await tick(page, '12:00-12:30');
  await expect(page.getByText('This selection overlaps another period.')).toBeVisible();
  await tick(page, '07:30-08:00');
  await tick(page, '22:00-22:30');
  await tick(page, '23:30-23:59');
  await confirm(page).click();
  await button(page, /^Work mode/).click();
  const mode = page.getByRole('radio', { name: 'Charge battery', exact: true });
  await mode.click();
  // While the sheet closes, it still keeps the focus.
  await expect(mode).toBeHidden();
  await expect(confirm(page)).toBeDisabled();
  await field(page, 'Export power').fill('-0,5');
  await field(page, 'Charging power limit').fill('20');
  await field(page, 'Charge up to').fill('101');
  await expect(confirm(page)).toBeDisabled();
  await field(page, 'Charge up to').fill('90');
  await confirm(page).click();
  await expect(button(page, /22:00-23:59/)).toBeVisible();

  // Two of the three go again.
  await button(page, 'Manage').click();
  await tick(page, '08:00-10:00');
  await tick(page, '10:00-12:00');
  await button(page, 'Delete').click();
  await expect(button(page, /10:00-12:00/)).toBeHidden();
  // Follows from the input: 16 is hour 22 and 173B is 23:59; -0,5 kW is -500 W, as a signed 32-bit
  // number FFFFFE0C; 20 kW is 200 tenths, 00C8; 90 is 900 tenths, 0384. 0402 is the mode that
  // Charge battery writes.
  const night = '1600 173B 0402 FFFFFE0C 00C8 0384 0000';

  // Refused by the device, the plan stays to be sent.
  await order(simulator, { refusesPlans: true });
  await send(page, /Fail\w* 1$/);
  expect(inForce(simulator)).toHaveLength(4);
  await order(simulator, { refusesPlans: false });

  // Somebody else has put a third slot into the device meanwhile.
  deviceOf(simulator).plan!.params.push(feedIn(1, 2, '0E', '0F'), feedIn(2, 2, '0E', '0F'));
  await send(page, /Succe\w+ 1$/);
  // The slot from 14:00 to 15:00 was put into the device without the page knowing of it, so
  // sending has to replace the whole plan and not just the slots that were loaded.
  expect(inForce(simulator)).toEqual(inBoth(night));
  await expect(confirm(page)).toBeDisabled();
});

test('a confirmed plan is sent though its page is left, and told of when it is there', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  const old = [1, 2].map((plan) => feedIn(plan, 0, '08', '0A'));
  deviceOf(simulator).plan = { params: old, interval: 30, since: 0 };
  await logIn(page, emails.installer);
  for (const [power, outcome, isRefused] of [
    ['7', 'Period Settings: Done', false],
    ['6', 'Period Settings: Sending to the device failed.', true],
  ] as const) {
    await order(simulator, { pendingPolls: 0, refusesPlans: isRefused });
    await openPlan(page);
    await button(page, /08:00-10:00/).click();
    await field(page, 'Export power').fill(power);
    await confirm(page).click();
    await expect(page.getByText(`${power}.000 kW`)).toBeVisible();
    // Set after the editing, so that only the sending is slow and its answer is still outstanding
    // when goBack leaves the page. The helper send would not do here, because it waits for the
    // outcome before it closes the sheet.
    await order(simulator, { delay: 1500 });
    const sheet = page.getByRole('heading', { name: 'Progress' });
    await expect(async () => {
      if (!(await sheet.isVisible())) await confirm(page).click({ timeout: 1000 });
      await expect(sheet).toBeVisible({ timeout: 1000 });
    }).toPass();
    await confirm(page).last().click();
    await expect(sheet).toBeHidden();
    await page.evaluate('client.navigationRef.goBack()');
    await expect(page.getByText(outcome)).toBeVisible({ timeout: 15_000 });
    await order(simulator, { delay: 0 });
  }
  // 7 kW is 7000 W, 1B58 in hexadecimal. The refused 6 kW of the second round must leave no trace.
  expect(inForce(simulator)).toEqual(inBoth('0800 0A00 0405 00001B58 0000 0000 0000'));
});

test('what a device has not told is asked for; all of its slots can go', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  const night = { 53074: '1600', 53075: '0600', 53076: '0402', 53080: '0384' };
  // night is spread last and so overrides the times and the mode of feedIn. 53079, the charging
  // limit, stays missing: that is the value the page has to ask for.
  const old = [1, 2].map((plan) => ({ ...feedIn(plan, 0, '00', '00'), ...night }));
  await order(simulator, { pendingPolls: 0 });
  const { station, device } = simulator.plant.device(({ serial }) => serial === sn)!;
  device.plan = { params: old, interval: 30, since: 0 };
  simulator.plant.registers.of(station, device).write(Number(registerAddressMap.workMode), [1024]);
  await logIn(page, emails.installer);
  await page.evaluate(
    `client.navigationRef.navigate('/screens/paramsController/paramsCategories', {
      sn: '${sn}', status: 'ONLINE', ratedPower: 8, categoryKey: 'toUWorkModeControll', routeName: 'inverter.workMode',
    })`,
  );
  await button(page, /Period Settings$/).click();
  await button(page, 'Add period').click();
  await button(page, /^Work mode/).click();
  await page.getByRole('radio', { name: 'Charge from PV', exact: true }).click();
  await expect(field(page, 'Export power')).toHaveAttribute('placeholder', '[-0.800, 40.000]');
  await page.evaluate('client.navigationRef.goBack()');

  // Past midnight it has no run of its own on the grid.
  await button(page, /22:00-06:00.*Enter a number/).click();
  await expect(confirm(page)).toBeDisabled();
  await button(page, /^Time period/).click();
  // A period across midnight also covers the last half hour of the day, and confirming it
  // unchanged must give 22:00-06:00 back.
  await expect(page.getByRole('checkbox', { name: '23:30-23:59' }).filter(seen)).toBeChecked();
  await confirm(page).click();
  await expect(button(page, 'Time period: 22:00-06:00')).toBeVisible();
  await field(page, 'Charging power limit').fill('20');
  await confirm(page).click();
  await expect(button(page, /22:00-06:00.*20.0 kW/)).toBeVisible();
  await send(page, /Succe\w+ 1$/);
  expect(inForce(simulator)).toEqual(inBoth('1600 0600 0402 00000BB8 00C8 0384 0000'));

  await button(page, /22:00-06:00/).click();
  await button(page, 'Delete').click();
  await send(page, /Succe\w+ 1$/);
  // inForce lists only groups marked 0001, so this holds whether the slots were removed or
  // switched off.
  expect(inForce(simulator)).toEqual([]);
});

test('a plan that could not be read is not taken for an empty one', async ({ page, simulator }) => {
  await order(simulator, { fail: [{ path: '/tou/cmd', code: 'error.1', description: 'Out of order' }] });
  await logIn(page, emails.installer);
  await openPlan(page);
  // Has to come first: toBeHidden also passes for elements that do not exist yet, so without this
  // wait the two checks below could pass before the page had loaded.
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(button(page, 'Add period')).toBeHidden();
  await expect(confirm(page)).toBeHidden();
  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();
  await expect(button(page, 'Add period')).toBeVisible();
});
