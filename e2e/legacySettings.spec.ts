import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server';
import { clearPassword, emails, expect, logInV1, loseAnswer, order, routeNext, test } from './fixtures';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const option = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const routeOf = (page: Page) => page.evaluate('client.navigationRef.getCurrentRoute().name');
const isAt = (page: Page, route: string) => expect.poll(() => routeOf(page)).toBe(route);
const accountOf = ({ plant }: Simulator, email: string) => plant.accountOf(email)!;

async function open(page: Page, route: string, params: object = {}, account?: string) {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  if (account) await logInV1(page, account);
  await page.evaluate(`client.navigationRef.navigate('${route}', ${JSON.stringify(params)})`);
}

async function logInAs(page: Page, account: string) {
  await field(page, 'Email').fill(account);
  await field(page, 'Password').fill(clearPassword);
  await button(page, 'Log in').click();
}

/** The next save finds no network; the one after it is refused. */
async function loseThenRefuse(page: Page, simulator: Simulator) {
  await routeNext(page, '**/api/sys/sysOrg/updateSysConfig', (route) => route.abort());
  await order(simulator, { fail: [{ path: 'updateSysConfig', times: 1, description: 'Settings are locked' }] });
}
const isLost = (page: Page) => expect(page.getByText(/^No network connection/)).toBeVisible();
const isRefused = (page: Page) => expect(page.getByText('Settings are locked')).toBeVisible();

async function turnDateFormat(page: Page, key: 'ArrowUp' | 'ArrowDown') {
  await button(page, /^Date format/).click();
  await page.getByRole('slider').focus();
  await page.keyboard.press(key);
  await button(page, 'OK').click();
}

test('a setting shows what the server holds, also when its change was lost or refused', async ({ page, simulator }) => {
  const account = accountOf(simulator, emails.owner);
  await open(page, '/pages/settings', { menuId: '308' }, emails.owner);

  await loseThenRefuse(page, simulator);
  await button(page, /^Revenue per kWh/).click();
  for (const wrong of ['1234567', '2,204']) {
    await field(page, 'Revenue per kWh').fill(wrong);
    await expect(button(page, 'Done')).toBeDisabled();
  }
  await field(page, 'Revenue per kWh').fill('00,30');
  await button(page, 'Done').click();
  await isLost(page);
  await button(page, 'Done').click();
  await isRefused(page);
  expect(account.revenue.income).toBe('0.25');
  await button(page, 'Done').click();
  await expect(button(page, /^Revenue per kWh 0.3\sEUR\/kWh/)).toBeVisible();
  expect(account.revenue.income).toBe('0.3');

  await loseThenRefuse(page, simulator);
  await button(page, /^Time zone/).click();
  await expect(option(page, 'UTC+01:00')).toBeChecked();
  await page.getByRole('searchbox').fill('+02');
  await option(page, 'UTC+02:00').click();
  await isLost(page);
  await option(page, 'UTC+02:00').click();
  await isRefused(page);
  await option(page, 'UTC+02:00').click();
  await expect(button(page, /^Time zone UTC\+02:00/)).toBeVisible();
  expect(account.settings.timeZone).toBe('config.station.timezone.3');

  await loseThenRefuse(page, simulator);
  await turnDateFormat(page, 'ArrowUp');
  await isLost(page);
  await turnDateFormat(page, 'ArrowUp');
  await isRefused(page);
  await expect(button(page, /^Date format DD\.MM\.YYYY/)).toBeVisible();
  await turnDateFormat(page, 'ArrowUp');
  await expect(button(page, /^Date format MM\.DD\.YYYY/)).toBeVisible();
  expect(account.settings.dateFormat).toBe('user.dateFormat.MM.DD.YYYY.2');
});

test('settings follow what others change; what was saved without an answer can be set back', async ({
  page,
  simulator,
}) => {
  const account = accountOf(simulator, emails.owner);
  const { dateFormat } = account.settings;
  await open(page, '/pages/login', {}, emails.owner);
  account.revenue.income = '0.99';
  await page.evaluate(`client.navigationRef.navigate('/pages/settings', { menuId: '308' })`);
  await expect(button(page, /^Revenue per kWh 0.99\sEUR\/kWh/)).toBeVisible();

  // The server takes the change, but neither its answer nor the record arrives.
  await loseAnswer(page, '**/api/sys/sysOrg/updateSysConfig');
  await page.route('**/api/sys/sysOrg/get?*', (route) => route.abort(), { times: 2 });
  await turnDateFormat(page, 'ArrowUp');
  await isLost(page);
  expect(account.settings.dateFormat).not.toBe(dateFormat);
  await button(page, /^Date format/).click();
  await button(page, 'OK').click();
  await expect.poll(() => account.settings.dateFormat).toBe(dateFormat);

  await order(simulator, { delay: 500 });
  await button(page, /^Time zone/).click();
  await option(page, 'UTC+02:00').click();
  await expect(option(page, 'UTC+02:00').getByRole('progressbar')).toBeVisible();
  await expect(button(page, /^Time zone UTC\+02:00/)).toBeVisible();
});

test('a first login ends with its settings, or with the way out', async ({ page, simulator }) => {
  const account = accountOf(simulator, emails.newcomer);
  const first = '/pages/settings/systemSetting';
  await open(page, '/pages/login');
  await logInAs(page, emails.newcomer);
  await isAt(page, first);
  await page.keyboard.press('Escape');
  await expect(button(page, 'Back')).toBeHidden();
  await isAt(page, first);
  await button(page, 'Log out').click();
  await isAt(page, '/pages/login');

  await logInAs(page, emails.newcomer);
  await button(page, /^Revenue settings/).click();
  await field(page, 'Revenue per kWh').fill('0.2');
  await button(page, /^Currency/).click();
  await button(page, 'OK').click();
  await button(page, 'Done').click();
  await expect(button(page, 'Next')).toBeDisabled();
  await turnDateFormat(page, 'ArrowDown');
  await loseThenRefuse(page, simulator);
  await button(page, 'Next').click();
  await isLost(page);
  await button(page, 'Next').click();
  await isRefused(page);
  await isAt(page, first);
  expect(account.stepsDone.systemSettings).toBe(false);
  await order(simulator, { delay: 500 });
  await button(page, 'Next').click();
  for (const name of [/^Revenue settings/, /^Date format/]) await expect(button(page, name)).toBeDisabled();
  await isAt(page, '/pages/userCenter/passwordChange');
  expect([account.stepsDone.systemSettings, account.revenue]).toEqual([
    true,
    { income: '0.2', currencyId: 'config.station.currency.1' },
  ]);
});

test('an expired login leaves the first settings too', async ({ page, simulator }) => {
  await open(page, '/pages/login');
  await logInAs(page, emails.newcomer);
  await isAt(page, '/pages/settings/systemSetting');
  await order(simulator, { expire: true });
  await button(page, /^Date format/).click();
  await isAt(page, '/pages/login');
});

test('the user centre lists what the menu gives each role', async ({ page }) => {
  const always = ['Choose server', 'Download', 'Settings', 'Account and security', 'Alarm messages', 'About'];
  for (const [account, own, others] of [
    [emails.owner, ['Add station'], ['Company details', 'Firmware update']],
    [emails.installer, ['Add station', 'Company details', 'Firmware update'], []],
  ] as const) {
    await open(page, '/pages/login');
    await logInAs(page, account);
    await page.getByRole('tab', { name: /Me$/ }).click();
    for (const name of [...always, ...own]) await expect(button(page, name)).toBeVisible();
    for (const name of others) await expect(button(page, name)).toBeHidden();
  }

  // Whoever may only look at the legacy interface adds nothing and sees past updates.
  await page.evaluate(`client.store.dispatch({ type: 'app/updateState', payload: { resetToV1: false } })`);
  await expect(button(page, 'Add station')).toBeHidden();
  await expect(button(page, 'Edit')).toBeHidden();
  await button(page, 'Firmware update').click();
  await isAt(page, '/pages/firmware/historySingle');
});

test('a demo user changes nothing; everybody can log out', async ({ page }) => {
  await open(page, '/pages/tabbar', { screen: '/pages/userCenter' }, emails.demoInstaller);
  for (const name of ['Edit', 'Add station']) {
    await button(page, name).click();
    const notice = page.getByRole('alertdialog', { name: 'Note' });
    await notice.getByRole('button').first().click();
    await expect(notice).toBeHidden();
  }
  await button(page, 'Log out').click();
  await isAt(page, '/pages/login');
  expect(await page.evaluate('client.store.getState().commonV1.token')).toBe('');
});

test('forms take what the pickers give', async ({ page, simulator }) => {
  await open(page, '/pages/siteWizard/addStation', {}, emails.owner);
  await button(page, /^Country or region/).click();
  await page.getByRole('searchbox').fill('austria');
  await option(page, 'Österreich (Austria)').click();
  await button(page, /^Time zone/).click();
  await option(page, 'UTC+02:00').click();
  await button(page, /^Revenue per kWh/).click();
  await field(page, 'Revenue per kWh').fill('1,250');
  await expect(page.getByText('Enter a number')).toBeVisible();
  await expect(button(page, 'Done')).toBeDisabled();
  await field(page, 'Revenue per kWh').fill('0.5');
  await button(page, 'Done').click();
  for (const name of [/Österreich/, /UTC\+02:00/, /0.5 EUR \/ kWh/]) await expect(button(page, name)).toBeVisible();

  await open(page, '/pages/userCenter/corporateInfo', {}, emails.installer);
  await button(page, /^Country or region/).click();
  await page.getByRole('searchbox').fill('austria');
  await option(page, 'Österreich (Austria)').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Saved')).toBeVisible();
  expect(accountOf(simulator, emails.installer).settings.region).toMatch(/^config\.station\.country\./);
  expect(simulator.plant.organisations.find(({ id }) => id === 'org-1')?.countryId).toBe(
    accountOf(simulator, emails.installer).settings.region,
  );
});

test('a place is confirmed once there is one', async ({ page }) => {
  await open(page, '/pages/settings/addressSelect', {}, emails.owner);
  await expect(button(page, 'Confirm')).toBeDisabled();
  await open(page, '/pages/settings/addressSelect', { longitude: 7.85, latitude: 47.99 }, emails.owner);
  await expect(button(page, 'Confirm')).toBeEnabled();
});

test('another region ends the session and empties the login page', async ({ page }) => {
  await open(page, '/pages/login');
  await field(page, 'Email').fill('somebody@example.com');
  const maintenance = { existMaintenaceNotice: true, maintenanceInfo: 'Tonight', hourGap: 24 };
  await routeNext(page, '**/sys/login/getMaintenanceInfo*', (route) =>
    route.fulfill({ json: { code: '200', data: maintenance } }),
  );
  await page.getByRole('link', { name: 'Choose server' }).click();
  await button(page, /^International/).dblclick();
  await isAt(page, '/pages/login');
  await expect(field(page, 'Email')).toHaveValue('');
  const session = () => page.evaluate<Record<string, unknown>>('client.store.getState().commonV1');
  await expect.poll(async () => (await session()).announcement).toEqual(maintenance);

  // What is remembered belongs to the region too.
  await page.getByRole('checkbox').click();
  await logInAs(page, emails.owner);
  await isAt(page, '/pages/station/stationMonitor');
  await page.evaluate(`client.navigationRef.navigate('/pages/settings/siteSelect')`);
  await button(page, /^Europe/).click();
  await isAt(page, '/pages/login');
  await expect(page.getByRole('checkbox')).not.toBeChecked();
  await expect(field(page, 'Email')).toHaveValue('');
  const { token, currentSite, announcement } = await session();
  expect([token, currentSite, announcement]).toEqual(['', 'EU', {}]);
});

test('the help for a datalogger’s Wi-Fi unfolds', async ({ page, context }) => {
  await open(page, '/pages/wifi');
  const opened = context.waitForEvent('page');
  await button(page, 'Configure').click();
  expect((await opened).url()).toMatch(/^http:|^about:blank|^chrome-error:/);
  await page.bringToFront();
  await button(page, 'Wi-Fi setup help').click();
  await button(page, /user name or password is rejected/).click();
  await expect(page.getByText(/both are “admin” by default/)).toBeVisible();
});
