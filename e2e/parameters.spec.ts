import type { Page } from '@playwright/test';
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import { emails, expect, logIn, test } from './fixtures';

const sn = 'A110240000130045';

const seen = { visible: true };
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter(seen);
const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm', exact: true }).filter(seen);

/** Opens a page, and closes it again after the work. */
async function visit(page: Page, route: string, params: object, work: () => Promise<void>) {
  await page.evaluate(`client.navigationRef.navigate('${route}', ${JSON.stringify(params)})`);
  await work();
  await page.evaluate('client.navigationRef.goBack()');
}

const throughCloud = (page: Page, categoryKey: string, work: () => Promise<void>) =>
  visit(page, '/screens/paramsController/paramsCategories', { sn, categoryKey, ratedPower: 10 }, work);

async function overTcp(page: Page, key: string, work: () => Promise<void>) {
  // As the login at the device leaves it.
  const session = { sn, isTcp: true, httpLogin: false, armVer: 6.17, dspVer: 5.32 };
  await page.evaluate(`Object.assign(client.directConnect, ${JSON.stringify(session)})`);
  await visit(page, 'directConnection/paramSetting/basicControll', { key }, work);
}

/** Sends what was changed, waits for the words under the list and closes it. */
async function send(page: Page, outcome: RegExp) {
  await confirm(page).click();
  await expect(page.getByText(outcome)).toBeVisible();
  await confirm(page).last().click();
  await expect(page.getByText(outcome)).toBeHidden();
}

test('a setting has one value, through the cloud and over TCP', async ({ page }) => {
  await logIn(page, emails.installer);
  const limit = field(page, 'On-grid End SOC');

  await throughCloud(page, 'basicControll', async () => {
    await expect(limit).toHaveValue('20.0');
    await expect(confirm(page)).toBeDisabled();
    await limit.fill('25');
    await send(page, /Succe\w+ 1$/);
    await expect(confirm(page)).toBeDisabled();
  });
  await overTcp(page, 'basicControll', async () => {
    await expect(limit).toHaveValue('25.0');
    await limit.fill('31,5');
    await send(page, /Succe\w+ 1$/);
    await expect(limit).toHaveValue('31.5');
  });
  await throughCloud(page, 'basicControll', () => expect(limit).toHaveValue('31.5'));
});

test('what a device refuses stays on the page to be sent again', async ({ page, simulator }) => {
  const { station, device } = simulator.plant.device(({ serial }) => serial === sn)!;
  const bank = simulator.plant.registers.of(station, device);
  const refused = Number(registerAddressMap.leaveStopSOC);
  bank.lock(refused);
  await logIn(page, emails.installer);

  await throughCloud(page, 'basicControll', async () => {
    await field(page, 'On-grid End SOC').fill('25');
    await field(page, 'Off-Grid End SOC').fill('18');
    await field(page, 'Charge up to').fill('95');
    await send(page, /Succe\w+ 2, Fail\w* 1$/);
    await expect(field(page, 'Charge up to')).toHaveValue('95.0');
    await expect(field(page, 'Off-Grid End SOC')).toHaveValue('18');

    bank.accept(refused);
    await send(page, /Total 1, Succe\w+ 1$/);
    await expect(confirm(page)).toBeDisabled();
  });
  expect(bank.value(refused)).toBe(180);
});
