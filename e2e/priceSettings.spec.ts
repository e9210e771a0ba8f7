import type { Locator, Page } from '@playwright/test';
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import type { Simulator } from '../simulator/server';
import { emails, expect, logIn, order, test } from './fixtures';
import { serials } from './visits/serials';

const sn = serials.hybrid;
const seen = { visible: true };
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter(seen);
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter(seen);
const save = (page: Page) => page.getByRole('button', { name: 'Save', exact: true }).filter(seen);

const hybridOf = ({ plant }: Simulator) => plant.device(({ serial }) => serial === sn)!;

function bankOf(simulator: Simulator) {
  const { station, device } = hybridOf(simulator);
  return simulator.plant.registers.of(station, device);
}
const addressOf = (name: keyof typeof registerAddressMap) => Number(registerAddressMap[name]);

const norway = { source: 'ENTSOE', countryId: 'config.station.country.127', biddingZone: 'NO1' };

const open = (page: Page, name: string, params = {}) =>
  page.evaluate(
    `client.navigationRef.navigate('/screens/paramsController/IntelligentMode/${name}', ${JSON.stringify({ sn, ...params })})`,
  );

/** Presses "Save" until that shows: a second press within a second does not count. */
const pressSave = (page: Page, outcome: Locator) =>
  expect(async () => {
    if (!(await outcome.isVisible())) await save(page).click({ timeout: 1000 });
    await expect(outcome).toBeVisible({ timeout: 2000 });
  }).toPass();

test('limits in kW reach the inverter before the cloud is told of them', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  await order(simulator, { pendingPolls: 0 });
  const bank = bankOf(simulator);
  const held = () =>
    (['upPowerPct', 'compensate', 'powerFromGrid'] as const).map((name) => bank.value(addressOf(name)));
  await logIn(page, emails.installer);

  // The server knows better than the serial number, which names 10 kW.
  await page.evaluate(
    `client.navigationRef.navigate('/screens/paramsController/dynamicTime', { sn: '${sn}', ratedPower: 12 })`,
  );
  await button(page, 'More').click();
  await order(simulator, { fail: [{ path: '/pc/remote/query/params', code: 'error.1' }] });
  await page.getByRole('menuitem', { name: 'Basic settings' }).click();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(save(page)).toBeDisabled();
  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();
  await button(page, /^Country/).click();
  await page.getByRole('radio', { name: /Germany/ }).click();
  await expect(button(page, 'Bidding zone: DE-LU')).toBeVisible();
  await field(page, 'Handling fee').fill('0,015');
  await field(page, 'Export power').fill('3');
  await page.getByRole('switch', { name: 'Import limit' }).click();
  await field(page, 'Max. import power').fill('13,8');

  bank.lock(addressOf('powerFromGrid'));
  await pressSave(page, page.getByText(/Not confirmed.*Max. import power/));
  expect(hybridOf(simulator).device.priceMode?.basic).toBeUndefined();
  bank.accept(addressOf('powerFromGrid'));
  await expect(field(page, 'Max. import power')).toHaveValue(/^13.8/);

  await pressSave(page, page.getByRole('heading', { name: 'Intelligent mode' }));
  expect(held()).toEqual([250, 1, 138]);
  expect(hybridOf(simulator).device.priceMode?.basic).toMatchObject({
    source: 'ENTSOE',
    biddingZone: 'DE-LU',
    handlingFee: '0.015',
    exportLimit: true,
    importLimit: true,
    powerToGrid: 3,
    powerFromGrid: 13.8,
  });
});

test('step by step, nothing is sent before the last one, nor without a word when nothing could be sold', async ({
  page,
  simulator,
}) => {
  test.setTimeout(90_000);
  await order(simulator, { pendingPolls: 0 });
  const { device } = hybridOf(simulator);
  await logIn(page, emails.installer);
  await open(page, 'StepByStep', { showAllStep: false, ratedPower: null });
  const next = button(page, 'Next');
  await next.click();
  await expect(page.getByText('Country or region Required Fields')).toBeVisible();
  await button(page, /^Price source/).click();
  await page.getByText('Octopus', { exact: true }).click();
  await button(page, /^Bidding zone/).click();
  await page.getByRole('radio', { name: 'Midlands' }).click();
  const fee = field(page, 'Handling fee');
  await expect(async () => {
    if (!(await fee.isVisible())) await next.click({ timeout: 1000 });
    await expect(fee).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(field(page, 'Tax rate')).toHaveValue('5.000');
  await fee.fill('0.1234');
  await expect(page.getByText('Decimal places: at most 3')).toBeVisible();
  await expect(next).toBeDisabled();
  await fee.fill('0.12');

  const power = field(page, 'Export power');
  await expect(async () => {
    if (!(await power.isVisible())) await next.click({ timeout: 1000 });
    await expect(power).toBeVisible({ timeout: 2000 });
  }).toPass();
  await power.fill('0');
  await pressSave(page, page.getByText(/With an export power of 0 kW/));
  expect(device.priceMode).toBeUndefined();
  await button(page, 'Confirm').click();
  await expect(page.getByRole('heading', { name: 'Intelligent mode' })).toBeVisible();
  expect(bankOf(simulator).value(addressOf('upPowerPct'))).toBe(0);
  expect(device.priceMode).toMatchObject({ hasCfg: true, basic: { source: 'OCTOPUS', biddingZone: 'Midlands' } });
  // The steps are done: the way back does not lead through them.
  await button(page, 'Back').click();
  await expect(next).toBeHidden();
  await expect(save(page)).toBeHidden();
});

test('what an inverter does at low prices is saved with a new plan', async ({ page, simulator }) => {
  test.setTimeout(90_000);
  await order(simulator, { pendingPolls: 0 });
  const { device } = hybridOf(simulator);
  device.priceMode = { hasCfg: true, using: true };
  await logIn(page, emails.installer);
  await open(page, 'AdvancedSetting');
  await expect(save(page)).toBeDisabled();

  await button(page, /Trigger rule/).click();
  await page.getByRole('radio', { name: 'Percentage' }).click();
  await button(page, 'Confirm').click();
  await field(page, 'Above').fill('15');
  await expect(field(page, 'Below')).toHaveValue('14');
  for (const wrong of ['150', 'most']) {
    await field(page, 'Above').fill(wrong);
    await expect(page.getByText('Range: [1, 100]')).toBeVisible();
    await expect(field(page, 'Above')).toHaveValue(wrong);
    await expect(save(page)).toBeDisabled();
  }
  await field(page, 'Above').fill('70');
  await expect(field(page, 'Below')).toHaveValue('20');

  await button(page, /^Work mode: Charge battery/).click();
  const mode = page.getByRole('radio', { name: 'Discharge battery', exact: true });
  await mode.click();
  await expect(mode).toBeHidden();
  await expect(save(page)).toBeDisabled();
  await field(page, 'Export power').fill('3,5');
  await field(page, 'Output power').fill('20');
  await field(page, 'Discharge down to').fill('15');

  const progress = page.getByRole('heading', { name: 'Progress' });
  await order(simulator, { fail: [{ path: '/dynamic_elec_price/user_advanced_settings', code: 'error.1' }] });
  await pressSave(page, progress);
  await expect(page.getByText(/Fail\w* 1$/)).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(progress).toBeHidden();
  expect(device.priceMode.rule).toBeUndefined();
  await order(simulator, { fail: [] });

  // What somebody else has saved meanwhile is not mixed with what the page shows.
  device.priceMode.rule = { ctrlType: 'FIXED', autoExportLimit: true };
  await pressSave(page, progress);
  await expect(page.getByText(/Succe\w+ 1$/)).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(page.getByRole('heading', { name: 'Intelligent mode' })).toBeVisible();
  expect(device.priceMode?.rule).toMatchObject({
    ctrlType: 'PERCENTAGE',
    autoExportLimit: false,
    abovePercentage: 70,
    belowPercentage: 20,
    highPriceWorkModel: { 53076: '0406', 53077: '00000BB8' },
    normalPriceWorkModel: { 53076: '0401', 53077: '00000BB8' },
    lowPriceWorkModel: { 53076: '0406', 53077: '00000DAC', 53079: '00C8', 53080: '0096' },
  });
});

test('a page says that it waits for the inverter, which has to follow another market', async ({ page, simulator }) => {
  await order(simulator, { pendingPolls: 50 });
  hybridOf(simulator).device.priceMode = { hasCfg: true, using: true, basic: norway };
  await logIn(page, emails.installer);
  await open(page, 'BasicSetting');
  await button(page, /^Bidding zone/).click();
  await page.getByRole('radio', { name: 'NO3' }).click();
  await pressSave(page, page.getByText(/^Waiting until the inverter follows/));
});

test('one charge leaves the others as they are now, and is held back from another market', async ({
  page,
  simulator,
}) => {
  const { device } = hybridOf(simulator);
  const charges = { handlingFee: '0.01', distributionFee: '0.04', taxRate: '25.000' };
  device.priceMode = { hasCfg: true, using: false, basic: { ...norway, ...charges } };
  await logIn(page, emails.installer);
  await open(page, 'AdvancedExtraCharge');
  await field(page, 'Handling fee').fill('0,02');

  const british = { source: 'OCTOPUS', countryId: 'config.station.country.186', biddingZone: 'London' };
  device.priceMode.basic = { ...british, ...charges, taxRate: '5.000' };
  await button(page, 'OK').click();
  await expect(page.getByText(/^The currency of the prices may have changed/)).toBeVisible();
  expect(device.priceMode.basic).toMatchObject({ ...charges, taxRate: '5.000' });
  await expect(field(page, 'Tax rate')).toHaveValue('5.000');

  device.priceMode.basic.distributionFee = '0.05';
  await expect(async () => {
    await button(page, 'OK')
      .click({ timeout: 500 })
      .catch(() => {});
    expect(device.priceMode?.basic).toMatchObject({ ...british, handlingFee: '0.02', distributionFee: '0.05' });
  }).toPass();
});
