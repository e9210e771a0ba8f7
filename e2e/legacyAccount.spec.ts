import type { Page } from '@playwright/test';
import { passwordFormat } from '@/core/session/passwordCodec';
import type { Simulator } from '../simulator/server';
import { clearPassword, emails, expect, logInV1, order, routeNext, test } from './fixtures';

const picture = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAEElEQVR4nGP4z8AARAwQCgAf7gP9i18U1AAAAABJRU5ErkJggg==',
  'base64',
);
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const codeFor = ({ cloud }: Simulator, email: string) => cloud.session.codeOf(email) ?? '';
const routeOf = (page: Page) => page.evaluate('client.navigationRef.getCurrentRoute().name');
const isAtLogin = (page: Page) => expect.poll(() => routeOf(page)).toBe('/pages/login');

async function open(page: Page, route: string, account?: string) {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  if (account) await logInV1(page, account);
  await page.evaluate(`client.navigationRef.navigate('${route}')`);
}

/** The next request to a path finds no network. */
const loseNext = (page: Page, path: string) => routeNext(page, `**/api${path}*`, (route) => route.abort());

/** Counts what reaches the network, and the requests that are lost there. */
function countRequests(page: Page, path: string) {
  const requests: string[] = [];
  page.on('request', (request) => new URL(request.url()).pathname === `/api${path}` && requests.push(request.url()));
  return () => requests.length;
}

async function mailCode(page: Page) {
  await button(page, 'Send code').click();
  await expect(page.getByRole('button', { name: /^\d+s$/ })).toBeVisible();
}

test('an owner registers and is logged in', async ({ page, simulator }) => {
  const email = 'rita@example.com';
  await open(page, '/pages/register/registerSelect');
  await page.getByRole('button', { name: /^Owner/ }).click();
  for (const [name, text] of [
    ['User name', 'Rita'],
    ['First name', 'Rita'],
    ['Email', email],
    ['Password', 'Sunny7'],
    ['Repeat password', 'Sunny7'],
    ['Verification code', '000000'],
  ]) {
    await field(page, name).fill(text);
  }
  await field(page, 'First name').focus();
  await page.keyboard.press('Tab');
  await expect(field(page, 'Last name')).toBeFocused();
  await mailCode(page);
  await button(page, 'Register').click();
  const consent = page.getByRole('alertdialog', { name: 'Privacy policy' });
  await consent.getByRole('button', { name: 'Cancel' }).click();
  await expect(consent).toBeHidden();
  await button(page, 'Register').click();
  await consent.getByRole('checkbox').click();
  await consent.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Verification code incorrect')).toBeVisible();

  await field(page, 'Verification code').fill(codeFor(simulator, email));
  await loseNext(page, '/sys/tourist/register');
  await button(page, 'Register').click();
  await expect(page.getByText(/^No network connection/)).toBeVisible();
  expect(simulator.plant.accountOf(email)).toBeUndefined();
  const registrations = countRequests(page, '/sys/tourist/register');
  await button(page, 'Register').dblclick();
  await expect.poll(() => routeOf(page)).toBe('/pages/settings/systemSetting');
  expect(registrations()).toBe(1);
  expect(simulator.plant.accountOf(email)).toMatchObject({ name: 'Rita', lastName: '', userType: 'OWNER' });
});

test('names save themselves, together, and also when the page is left', async ({ page, simulator }) => {
  const { plant } = simulator;
  const account = plant.accountOf(emails.owner)!;
  await open(page, '/pages/userCenter/accountInfoChange', emails.owner);
  const saves = countRequests(page, '/sys/sysUser/update');
  await loseNext(page, '/sys/sysUser/update');
  await field(page, 'User name').fill('Olga');
  await field(page, 'Last name').fill('Oak');
  await expect(page.getByRole('alert').filter({ hasText: /./ })).toHaveCount(2);
  await expect(page.getByText('Saved', { exact: true })).toBeHidden();
  expect([saves(), account.name]).toEqual([1, 'Olivia Owner']);

  await field(page, 'Last name').fill('Olm');
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
  expect([saves(), account.name, account.firstName, account.lastName]).toEqual([2, 'Olga', 'Olivia', 'Olm']);

  await field(page, 'First name').fill('Olga');
  await button(page, 'Back').click();
  await expect.poll(() => account.firstName).toBe('Olga');
});

test('a chosen picture is kept with the account', async ({ page, simulator }) => {
  const account = simulator.plant.accountOf(emails.owner)!;
  await open(page, '/pages/userCenter/accountInfoChange', emails.owner);
  const choose = async () => {
    await button(page, 'Upload picture').click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByText('Photos').click();
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: picture });
  };
  await loseNext(page, '/sys/sysUser/updateAvatarPath');
  await choose();
  await expect(page.getByText(/^No network connection/)).toBeVisible();
  expect(account.image).toBe('');
  await choose();
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
  expect((await fetch(account.image)).ok).toBe(true);

  const before = account.image;
  const stored = page.waitForRequest('**/api/img/oss/_upload');
  await order(simulator, { delay: 1000 });
  await choose();
  await stored;
  await button(page, 'Back').click();
  await expect.poll(() => account.image).not.toBe(before);
});

test('another address is proved by the password and a code', async ({ page, simulator }) => {
  const [before, after] = [emails.owner, 'olga@example.com'];
  await open(page, '/pages/userCenter/emailChange', before);
  await field(page, 'Password').fill('Wrong-day1');
  await button(page, 'Next').click();
  await page.getByRole('alertdialog', { name: 'Verification failed' }).getByRole('button').first().click();
  await field(page, 'Password').fill(clearPassword);
  await button(page, 'Next').click();

  await field(page, 'New email').fill(after);
  await mailCode(page);
  await field(page, 'Verification code').fill('000000');
  await button(page, 'OK').click();
  await expect(page.getByText('Verification code incorrect')).toBeVisible();
  await expect(field(page, 'Verification code')).toHaveValue('');

  await field(page, 'Verification code').fill(codeFor(simulator, after));
  await loseNext(page, '/sys/sysUser/updateEmail');
  await button(page, 'OK').click();
  const problem = page.getByRole('alertdialog', { name: 'Note' });
  await problem.getByRole('button').first().click();
  await expect(problem).toBeHidden();
  expect(simulator.plant.accountOf(before)).toBeDefined();

  const changes = countRequests(page, '/sys/sysUser/updateEmail');
  await button(page, 'OK').dblclick();
  await expect(page.getByText('Email changed')).toBeVisible();
  expect(changes()).toBe(1);
  expect([simulator.plant.accountOf(before), simulator.plant.accountOf(after)?.name]).toEqual([
    undefined,
    'Olivia Owner',
  ]);
  await button(page, 'Back').click();
  await isAtLogin(page);
});

test('a password is changed, and recovered by a code', async ({ page, simulator }) => {
  const account = simulator.plant.accountOf(emails.owner)!;
  await open(page, '/pages/userCenter/passwordChange', emails.owner);
  await field(page, 'Current password').fill('Wrong-day1');
  await field(page, 'New password').fill('Cloudy2');
  await field(page, 'Repeat password').fill('Cloudy2');
  await button(page, 'OK').click();
  await expect(page.getByText('Password incorrect')).toBeVisible();
  await field(page, 'Current password').fill(clearPassword);
  await loseNext(page, '/sys/sysUser/updatePassword');
  await button(page, 'OK').click();
  await expect(button(page, 'OK')).toBeEnabled();
  expect(account.password).toBe(passwordFormat(clearPassword));
  await button(page, 'OK').dblclick();
  await expect(page.getByText('Password changed')).toBeVisible();
  expect(account.password).toBe(passwordFormat('Cloudy2'));
  await button(page, 'Back to login').click();
  await isAtLogin(page);

  await field(page, 'Email').fill(emails.owner);
  await field(page, 'Password').fill('Cloudy2');
  await page.getByRole('link', { name: 'Forgot password' }).click();
  await mailCode(page);
  await field(page, 'New password').fill('Windy3');
  await field(page, 'Repeat password').fill('Windy3');
  await field(page, 'Verification code').fill('000000');
  await button(page, 'OK').click();
  await expect(page.getByRole('alert').getByText('Verification code incorrect')).toBeVisible();
  await field(page, 'Verification code').fill(codeFor(simulator, emails.owner));
  await loseNext(page, '/sys/tourist/forget');
  await button(page, 'OK').click();
  await expect(button(page, 'OK')).toBeEnabled();
  expect(account.password).toBe(passwordFormat('Cloudy2'));
  const recoveries = countRequests(page, '/sys/tourist/forget');
  await button(page, 'OK').dblclick();
  await isAtLogin(page);
  expect([recoveries(), account.password]).toEqual([1, passwordFormat('Windy3')]);
  // What stood there holds no longer.
  await expect(field(page, 'Email')).toHaveValue(emails.owner);
  await expect(field(page, 'Password')).toHaveValue('');
});

test('an account is deleted after a code and a question', async ({ page, simulator }) => {
  await open(page, '/pages/userCenter/accountCancel', emails.owner);
  await page.evaluate(
    (addresses) => localStorage.setItem('userList', JSON.stringify({ rawData: addresses })),
    [btoa(emails.installer), btoa(emails.owner)],
  );
  await mailCode(page);
  await field(page, 'Verification code').fill('000000');
  await button(page, 'Next').click();
  await expect(page.getByRole('alert').getByText('Verification code incorrect')).toBeVisible();
  await field(page, 'Verification code').fill(codeFor(simulator, emails.owner));
  await button(page, 'Next').click();
  await expect(page.getByText('Your account and your personal details are deleted.')).toBeVisible();
  await button(page, 'Back').click();
  await expect(field(page, 'Verification code')).toHaveValue(codeFor(simulator, emails.owner));
  await button(page, 'Next').click();

  const question = page.getByRole('alertdialog', { name: 'Delete account' });
  await loseNext(page, '/sys/sysUser/deleteWithCode');
  await button(page, 'Delete account').click();
  await question.getByRole('button', { name: 'Yes' }).click();
  await expect(question).toBeHidden();
  expect(simulator.plant.accountOf(emails.owner)).toBeDefined();

  const deletions = countRequests(page, '/sys/sysUser/deleteWithCode');
  await button(page, 'Delete account').click();
  await question.getByRole('button', { name: 'Yes' }).dblclick();
  await expect(page.getByText('Account deleted')).toBeVisible();
  await isAtLogin(page);
  expect([deletions(), simulator.plant.accountOf(emails.owner)]).toEqual([1, undefined]);
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).toContain(btoa(emails.installer));
  expect(kept).not.toContain(btoa(emails.owner));
});

test('of an account that is gone nothing stays, even if the answer was lost', async ({ page, simulator }) => {
  await open(page, '/pages/login');
  await page.getByRole('checkbox').click();
  await field(page, 'Email').fill(emails.owner);
  await field(page, 'Password').fill(clearPassword);
  await button(page, 'Log in').click();
  await expect.poll(() => routeOf(page)).toBe('/pages/station/stationMonitor');
  // The current interface takes the login over.
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
  await page.evaluate("client.navigationRef.navigate('/pages/login')");
  await expect(field(page, 'Email')).toHaveValue(emails.owner);
  await field(page, 'Password').fill(clearPassword);
  await button(page, 'Log in').click();
  await expect.poll(() => routeOf(page)).toBe('/pages/station/stationMonitor');

  await page.evaluate("client.navigationRef.navigate('/pages/userCenter/accountCancel')");
  await mailCode(page);
  await field(page, 'Verification code').fill(codeFor(simulator, emails.owner));
  await button(page, 'Next').click();
  await page.route('**/api/sys/sysUser/deleteWithCode', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Delete account').click();
  await page.getByRole('alertdialog', { name: 'Delete account' }).getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Account deleted')).toBeVisible();
  await isAtLogin(page);
  const kept = () => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  await expect.poll(kept).not.toContain(btoa(emails.owner));
  expect(await kept()).not.toContain(emails.owner);
});

test('a login that expires while its account is to be deleted stays known', async ({ page, simulator }) => {
  await open(page, '/pages/userCenter/accountCancel', emails.owner);
  const known = JSON.stringify({ rawData: [btoa(emails.owner)] });
  await page.evaluate((list) => localStorage.setItem('userList', list), known);
  await mailCode(page);
  await field(page, 'Verification code').fill(codeFor(simulator, emails.owner));
  await button(page, 'Next').click();
  simulator.cloud.session.logOut(simulator.plant.accountOf(emails.owner)!.id);
  await button(page, 'Delete account').click();
  await page.getByRole('alertdialog', { name: 'Delete account' }).getByRole('button', { name: 'Yes' }).click();
  await isAtLogin(page);
  expect(await page.evaluate(() => localStorage.getItem('userList'))).toBe(known);
  expect(simulator.plant.accountOf(emails.owner)).toBeDefined();
});

test('the password gate holds what was saved', async ({ page, simulator }) => {
  const account = simulator.plant.accountOf(emails.owner)!;
  await open(page, '/pages/userCenter/accountSafe', emails.owner);
  const gate = page.getByRole('switch', { name: 'Ask for password' });
  await loseNext(page, '/sys/sysUser/update');
  await gate.click();
  await expect(page.getByText(/^No network connection/)).toBeVisible();
  await expect(gate).not.toBeChecked();
  await gate.click();
  await expect(gate).toBeChecked();
  expect(account.asksPassword).toBe(true);
});

test('an organisation’s record keeps what others have changed', async ({ page, simulator }) => {
  const organisation = simulator.plant.organisations.find(({ id }) => id === 'org-1')!;
  await open(page, '/pages/userCenter/corporateInfo', emails.installer);
  await field(page, 'Company name').fill('Sunny Roofs');
  organisation.address = 'New Street 5';
  await loseNext(page, '/sys/sysOrg/update');
  await button(page, 'Confirm').click();
  await expect(button(page, 'Confirm')).toBeEnabled();
  await expect(field(page, 'Company name')).toHaveValue('Sunny Roofs');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Saved')).toBeVisible();
  expect([organisation.name, organisation.address]).toEqual(['Sunny Roofs', 'New Street 5']);
});
