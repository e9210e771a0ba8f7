import type { Page } from '@playwright/test';
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import type { Simulator } from '../simulator/server';
import { emails, expect, logIn, order, test } from './fixtures';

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

const hybridOf = ({ plant }: Simulator) => plant.device(({ serial }) => serial === sn)!;

function bankOf(simulator: Simulator) {
  const { station, device } = hybridOf(simulator);
  return simulator.plant.registers.of(station, device);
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
  // A second press within a second does not count.
  await page.waitForTimeout(1000);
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
  const bank = bankOf(simulator);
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

/** What goes to devices through the cloud from now on: "first-last: hex". */
function registersSent(page: Page) {
  const sent: string[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/iot/direct/sendCmd')) return;
    const { paramList } = request.postDataJSON() as { paramList: Record<string, string | number>[] };
    sent.push(...paramList.map((run) => `${run.registerStart}-${run.registerEnd}: ${run.value}`));
  });
  return () => sent.splice(0);
}

const remote = (page: Page, name: string, params: object, work: () => Promise<void>) =>
  visit(page, `/screens/paramsController/${name}`, { sn, ...params }, work);
const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter(seen);
const card = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).filter(seen);

/** Turns a wheel of a time by some rows. */
async function turn(page: Page, time: string, wheel: 'Hour' | 'Minute', rows: number) {
  await row(page, new RegExp(`^${time}: `)).click();
  await page.getByRole('slider', { name: wheel, exact: true }).focus();
  for (let i = 0; i < rows; i++) await page.keyboard.press('ArrowDown');
  await page.getByRole('button', { name: 'OK', exact: true }).filter(seen).click();
}

test('what goes along with a setting is written with it', async ({ page, simulator }) => {
  const bank = bankOf(simulator);
  // An older machine under the grid code of Brazil, with its load control and all switches off.
  const contents = { 10057: 0, 10058: 0, 21037: 0, 25000: 20, 25006: 0 };
  for (const [address, value] of Object.entries(contents)) bank.set(Number(address), value);
  await logIn(page, emails.installer);
  const sent = registersSent(page);

  await remote(page, 'paramsCategories', { categoryKey: ['gridControll', 'protectionParameter'] }, async () => {
    await field(page, 'Overvoltage time 1').fill('200');
    await send(page, /Total 1, Succe\w+ 1$/);
    expect(sent()).toEqual(['28007-28007: 000C', '28300-28300: 0001']);
  });
  await throughCloud(page, 'customSwitch', async () => {
    await page.getByRole('switch', { name: 'Residual current protection' }).click();
    await send(page, /Total 1, Succe\w+ 1$/);
    expect(sent()).toEqual(['25006-25007: 00200020']);
  });
  await throughCloud(page, 'loadManagement', async () => {
    await row(page, /^Load control/).click();
    await page.getByRole('radio', { name: 'Manual' }).click();
    await page.getByRole('button', { name: 'OK', exact: true }).filter(seen).click();
    await send(page, /Total 2, Succe\w+ 2$/);
    expect(sent()).toEqual(['21034-21034: 0002', '21037-21037: 0001', '50011-50011: 0000']);
  });
});

test('a load runs by the clock at times that do not meet', async ({ page, simulator }) => {
  bankOf(simulator).set(21071, 1);
  await logIn(page, emails.installer);
  const sent = registersSent(page);

  await remote(page, 'loadManageTimeControll', {}, async () => {
    await row(page, /10:00 - 12:00/).click();
    await expect(confirm(page)).toBeDisabled();
    // Touches the group that is on, from 8:00 to 10:00.
    await turn(page, 'End time', 'Minute', 1);
    await confirm(page).click();
    await expect(page.getByText('There is a time period overlap.')).toBeVisible();
    await turn(page, 'Start time', 'Minute', 1);
    await send(page, /Total 2, Succe\w+ 2$/);
    expect(sent()).toEqual(['21071-21071: 0003', '21076-21079: 0A010C010003007F']);
    await page.evaluate('client.navigationRef.goBack()');
    await expect(page.getByRole('switch', { name: '10:01 - 12:01' })).toBeChecked();

    await page.getByRole('switch', { name: '08:00 - 10:00' }).click();
    await send(page, /Total 1, Succe\w+ 1$/);
    expect(sent()).toEqual(['21071-21071: 0002']);
  });
});

test('a charge period is written as a whole, again after a refusal', async ({ page, simulator }) => {
  const bank = bankOf(simulator);
  const contents = { 53006: 1, 53022: 65535, 53024: 65535, 53026: 0x081e, 53027: 0x0900 };
  for (const [address, value] of Object.entries(contents)) bank.set(Number(address), value);
  await logIn(page, emails.installer);
  const sent = registersSent(page);

  await remote(page, 'chargeManager/edit', { timeGroupIndex: 2 }, async () => {
    await expect(confirm(page)).toBeDisabled();
    await field(page, 'Power limit').fill('50,5');
    await turn(page, 'End time', 'Hour', 1);
    await confirm(page).click();
    await expect(page.getByText('Choose a charging mode')).toBeVisible();
    await row(page, /^Charging mode/).click();
    await page.getByRole('radio', { name: 'PV charging priority' }).click();
    bank.lock(53024);
    await send(page, /Fail\w* 5$/);
    await expect(field(page, 'Power limit')).toHaveValue('50.5');

    bank.accept(53024);
    sent();
    await send(page, /Total 5, Succe\w+ 5$/);
    expect(sent()).toEqual(['53006-53006: 0005', '53021-53027: 00010000FFFF01F9FFFF081E0A00']);
  });
});

test('a work mode counts only when the inverter has taken it', async ({ page, simulator }) => {
  const bank = bankOf(simulator);
  await logIn(page, emails.installer);
  const sent = registersSent(page);

  await throughCloud(page, 'basicControll', async () => {
    await row(page, 'Work mode: General mode').click();
    await expect(confirm(page)).toBeDisabled();
    bank.lock(50000);
    await card(page, 'Economic mode').click();
    await send(page, /Fail\w* 1$/);
    expect(sent()).toEqual(['50000-50000: 0102']);
    await expect(card(page, 'General mode')).toBeChecked();

    // The user does not wait for the answer, but the page does.
    await order(simulator, { pendingPolls: 2 });
    await card(page, 'Economic mode').click();
    await send(page, /Total 1$/);
    await expect(card(page, 'General mode')).toBeChecked();

    await order(simulator, { pendingPolls: 1 });
    bank.accept(50000);
    await card(page, 'Economic mode').click();
    await send(page, /Succe\w+ 1$/);
    await expect(row(page, 'Work mode: Economic mode')).toBeVisible();
    await expect(row(page, /^Period Settings/)).toBeVisible();
    await expect(confirm(page)).toBeDisabled();
  });
});

test('another strategy ends the intelligent mode first', async ({ page, simulator }) => {
  const { device } = hybridOf(simulator);
  device.priceMode = { hasCfg: true, using: true };
  await logIn(page, emails.installer);
  const sent = registersSent(page);

  await remote(page, 'systemStrategy', {}, async () => {
    await expect(card(page, 'Intelligent mode')).toBeChecked();
    await card(page, 'Time-of-use mode').click();
    await confirm(page).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByText(/Succe\w+ 1$/)).toBeVisible();
    await confirm(page).last().click();
    expect([sent(), device.priceMode?.using]).toEqual([['50000-50000: 0400'], false]);
    await expect(card(page, 'Time-of-use mode')).toBeChecked();
    await expect(row(page, 'Period Settings')).toBeVisible();
  });
});

/** Opens the parameters of a device by way of its station. */
async function openDevice(page: Page, station: string, device: string) {
  await logIn(page, emails.installer);
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('button', { name: new RegExp(`^${station}`) }).click();
  await page.getByRole('tab', { name: 'Devices' }).click();
  await page.getByRole('button', { name: `Parameters: ${device}` }).click();
}

test('the wiring of a generator goes along with its settings', async ({ page }) => {
  await openDevice(page, 'Hill Farm', 'Diesel generator');
  const sent = registersSent(page);

  await row(page, /^Generator supplies/).click();
  await page.getByRole('radio', { name: 'Loads only' }).click();
  await send(page, /Total 1, Succe\w+ 1$/);
  expect(sent()).toEqual(['21203-21203: 0001', '21211-21211: 0000']);

  await row(page, /^Connection point/).click();
  await page.getByRole('button', { name: 'Close' }).filter(seen).click();
  await card(page, 'Grid port').click();
  await confirm(page).click();
  await expect(row(page, 'Connection point: Grid port')).toBeVisible();
  await expect(row(page, 'Generator control: Manual')).toBeVisible();
  await send(page, /Total 2, Succe\w+ 2$/);
  expect(sent()).toEqual(['21203-21203: 0003', '21206-21206: 0000']);
});

test('every category of a device opens from the list of devices', async ({ page }) => {
  await openDevice(page, 'Lake Cottage', 'Cellar');
  await page.getByRole('checkbox', { name: 'I have read and agree to the above.' }).click();
  await confirm(page).click();

  const openAll = async (names: string[]) => {
    for (const name of names) {
      await row(page, name).click();
      await expect(page.getByRole('heading', { name, exact: true }).filter(seen)).toBeVisible();
      if (name === 'Grid parameters') await openAll(['Protection', 'Grid connection', 'Low-voltage ride-through']);
      else await expect(confirm(page)).toBeVisible();
      await page.evaluate('client.navigationRef.goBack()');
    }
  };
  await openAll(['Basic parameters', 'Power control', 'Grid parameters', 'Feature parameters', 'Load management']);
});

test('who may only look cannot change a device', async ({ page, simulator }) => {
  const { plant } = simulator;
  const limit = field(page, 'On-grid End SOC');
  const isOnlyShown = async () => {
    await expect(limit).not.toBeEditable();
    await expect(confirm(page)).toBeHidden();
  };
  const demo = { sn: 'A110240000731055', categoryKey: 'basicControllOwnner' };
  await logIn(page, emails.demoOwner);
  await page.getByRole('button', { name: 'Share station' }).click();
  await expect(page.getByText('Demo user does not have this permission')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeHidden();
  await visit(page, '/screens/paramsController/paramsCategories', demo, isOnlyShown);

  plant.accounts.find(({ email }) => email === emails.owner)!.roleType = 'VISITOR';
  await page.reload();
  await page.evaluate('localStorage.clear()');
  await logIn(page);
  await throughCloud(page, 'basicControll', isOnlyShown);
});
