import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server';
import {
  clearPassword,
  emails,
  expect,
  expectNoNotice,
  logIn,
  loseAnswer,
  order,
  routeNext,
  submitLogin,
  test,
} from './fixtures';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).click();
/** The client ignores a second press within a second. */
async function pressAgain(page: Page, name: string) {
  await page.waitForTimeout(1000);
  await press(page, name);
}
const loginTitle = (page: Page) => page.getByRole('heading', { name: 'Sign In' });
const codeFor = ({ cloud }: Simulator, email: string) => cloud.session.codeOf(email) ?? '';

async function openSettings(page: Page, account: string = emails.owner) {
  await logIn(page, account);
  await page.getByRole('tab', { name: 'Settings' }).click();
}

async function openAccount(page: Page, account?: string) {
  await openSettings(page, account);
  await press(page, 'Account');
}

test('a new name shows on every page', async ({ page }) => {
  await openAccount(page);
  await press(page, /^User name/);
  await field(page, 'User name').fill('');
  await expect(page.getByRole('alert')).toHaveText('Enter a user name');
  await expect(page.getByRole('button', { name: 'Done' })).toBeDisabled();
  await field(page, 'User name').fill('Olga Owner');
  await press(page, 'Done');
  await expect(page.getByRole('button', { name: 'User name Olga Owner' })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('Olga Owner')).toBeVisible();
});

test('a chosen picture becomes the profile picture', async ({ page, simulator }) => {
  const picture = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAEElEQVR4nGP4z8AARAwQCgAf7gP9i18U1AAAAABJRU5ErkJggg==',
    'base64',
  );
  await openAccount(page);
  await press(page, 'Profile picture');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: picture });
  await expect(page.getByText('Picture changed')).toBeVisible();

  const { image } = simulator.plant.accountOf(emails.owner)!;
  const stored = Buffer.from(await (await fetch(image)).arrayBuffer());
  expect(stored.subarray(0, 3).toString('hex')).toBe('ffd8ff');
  await expect(page.locator(`img[src="${image}"]`).first()).toBeAttached();
});

test('a changed password is the one to log in with', async ({ page }) => {
  await openAccount(page);
  await press(page, 'Account and security');
  await press(page, 'Change password');
  await field(page, 'Current password').fill('Wrong-day1');
  await field(page, 'New password').fill('Cloudy-day2');
  await field(page, 'Repeat password').fill('Cloudy-day2');
  await field(page, 'New password').fill('Cloudy-day3');
  await expect(page.getByText('The passwords do not match')).toBeVisible();
  await field(page, 'Repeat password').fill('Cloudy-day3');
  await press(page, 'OK');
  await expect(page.getByText('Password incorrect')).toBeVisible();

  await expect(field(page, 'New password')).toHaveValue('Cloudy-day3');
  await field(page, 'Current password').fill(clearPassword);
  await pressAgain(page, 'OK');
  await expect(loginTitle(page)).toBeVisible();
  await submitLogin(page, emails.owner, 'Cloudy-day3');
  await expect(loginTitle(page)).toBeHidden();
});

test('a password counts as changed though the answer was lost', async ({ page }) => {
  await openAccount(page);
  await press(page, 'Account and security');
  await press(page, 'Change password');
  await field(page, 'Current password').fill(clearPassword);
  await field(page, 'New password').fill('Cloudy-day3');
  await field(page, 'Repeat password').fill('Cloudy-day3');
  await loseAnswer(page, '**/app/user/modify/pwd*');
  await press(page, 'OK');
  await expect(loginTitle(page)).toBeVisible();
  await expect(field(page, 'Password')).toHaveValue('Cloudy-day3');
});

test('a new e-mail address is proved and remembered', async ({ page, simulator }) => {
  await openAccount(page);
  await press(page, 'Account and security');
  await press(page, 'Change email');
  await press(page, 'Next');
  await expect(page.getByRole('alert').filter({ hasText: /./ })).toBeVisible();
  await press(page, 'Send code');
  await expect(page.getByRole('button', { name: /^Send again (60|59)S/ })).toBeVisible();
  await field(page, 'Verification code').fill('000000');
  await pressAgain(page, 'Next');
  await expect(page.getByText('Verification code incorrect')).toBeVisible();
  await field(page, 'Verification code').fill(codeFor(simulator, emails.owner));
  await pressAgain(page, 'Next');

  await field(page, 'New email').fill('olivia@example.com');
  await field(page, 'Repeat new email').fill('Olivia@example.com');
  await pressAgain(page, 'Done');
  await expect(page.getByText('The two emails do not match')).toBeVisible();
  await field(page, 'Repeat new email').fill('olivia@example.com');
  await pressAgain(page, 'Done');

  await expect(loginTitle(page)).toBeVisible();
  await expect(field(page, 'Account')).toHaveValue('olivia@example.com');
  await submitLogin(page, 'olivia@example.com');
  await expect(loginTitle(page)).toBeHidden();
});

test('country, time zone and date format are the user’s own', async ({ page, simulator }) => {
  await openAccount(page);
  await order(simulator, { fail: [{ path: '/common/dateFormat', times: 1 }] });
  await press(page, 'General');
  await press(page, 'Try again');
  await press(page, /^Time zone/);
  await page.getByRole('radio', { name: 'UTC+03:00' }).click();
  await expect(page.getByRole('button', { name: 'Time zone: UTC+03:00' })).toBeVisible();
  await press(page, /^Country or region/);
  await page.getByRole('searchbox').fill('japan');
  await page.getByRole('radio', { name: /Japan/ }).click();
  await expect(page.getByRole('button', { name: 'Time zone: UTC+09:00' })).toBeVisible();
  await press(page, /^Date format/);
  await page.getByText('YYYY.MM.DD').click();

  await order(simulator, { fail: [{ path: '/app/user/custom/setting', times: 1 }] });
  await press(page, 'Done');
  await expect(page.getByText('The service is disturbed')).toBeVisible();
  await pressAgain(page, 'Done');
  await expect(page.getByText('Saved')).toBeVisible();
  const { timeZone, dateFormat } = simulator.plant.accountOf(emails.owner)!.settings;
  expect([timeZone, dateFormat]).toEqual([expect.any(String), 'user.dateFormat.YYYY.MM.DD.1']);
  // The next start reads it there.
  expect(await page.evaluate(() => JSON.parse(localStorage.userDetail).dateType)).toBe(dateFormat);
});

test('who logs out is forgotten, and the account is offered again', async ({ page }) => {
  await openAccount(page);
  await press(page, 'Log out');
  await expect(field(page, 'Account')).toHaveValue(emails.owner);
  await page.reload();
  await expect(loginTitle(page)).toBeVisible();
  const kept = await page.evaluate(() => Object.keys(localStorage));
  expect(kept.filter((key) => ['token', 'userDetail'].includes(key))).toEqual([]);
});

test('an account is deleted by its password and a code', async ({ page, simulator }) => {
  await openAccount(page);
  await press(page, 'Delete account');
  await press(page, 'Delete');
  await field(page, 'Password').fill('Wrong-day1');
  await press(page, 'Next');
  await expect(page.getByText('Password incorrect')).toBeVisible();
  await field(page, 'Password').fill(clearPassword);
  await pressAgain(page, 'Next');
  await press(page, 'Send code');
  await expect(page.getByText('Code sent')).toBeVisible();
  await field(page, 'Verification code').fill(codeFor(simulator, emails.owner));
  const route = () => page.evaluate('client.navigationRef.getCurrentRoute().name');
  await routeNext(page, '**/app/user/delete*', async (request) => {
    // Elsewhere he would read that his login has expired.
    await press(page, 'Back');
    expect(await route()).toBe('/setting/mine/logoff');
    await request.continue();
  });
  await pressAgain(page, 'Done');

  await expect(loginTitle(page)).toBeVisible();
  expect(simulator.plant.accountOf(emails.owner)).toBeUndefined();
  await expect(field(page, 'Account')).toHaveValue('');
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(emails.owner);
});

test('an account with another address since the login is deleted and forgotten, though the answer was lost', async ({
  page,
  simulator,
}) => {
  await logIn(page);
  const address = 'olivia@example.com';
  simulator.plant.renameAccount(simulator.plant.accountOf(emails.owner)!, address);
  await page.getByRole('tab', { name: 'Settings' }).click();
  await expect(page.getByText(address)).toBeVisible();
  await press(page, 'Account');
  await press(page, 'Delete account');
  await press(page, 'Delete');
  await field(page, 'Password').fill(clearPassword);
  await press(page, 'Next');
  await press(page, 'Send code');
  await expect(page.getByText('Code sent')).toBeVisible();
  await field(page, 'Verification code').fill(codeFor(simulator, address));
  await loseAnswer(page, '**/app/user/delete*');
  await pressAgain(page, 'Done');

  await expect(loginTitle(page)).toBeVisible();
  await expect(field(page, 'Account')).toHaveValue('');
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/olivia@|owner@/);
});

test('an account is not called deleted because its session was over before', async ({ page, simulator }) => {
  await openAccount(page);
  await press(page, 'Delete account');
  await press(page, 'Delete');
  await field(page, 'Password').fill(clearPassword);
  await press(page, 'Next');
  await field(page, 'Verification code').fill('123456');
  await routeNext(page, '**/app/user/delete*', (route) => route.abort());
  simulator.cloud.session.expireAll();
  await pressAgain(page, 'Done');
  await expect(page.getByText(/^No network/)).toBeVisible();
  await pressAgain(page, 'Done');

  await expect(loginTitle(page)).toBeVisible();
  await expectNoNotice(page, 'Account deleted');
  await expect(field(page, 'Account')).toHaveValue(emails.owner);
});

test('reports are found, ordered again and deleted', async ({ page, simulator }) => {
  await openSettings(page, emails.installer);
  await press(page, 'Exports');
  await expect(page.getByText('Month 24', { exact: true })).toBeVisible();

  await page.getByRole('searchbox').fill('month 23');
  await page.getByRole('searchbox').press('Enter');
  await page.getByRole('searchbox').blur();
  await expect(page.getByText('Month 24', { exact: true })).toBeHidden();
  await press(page, 'Try again: Month 23');
  await expect(page.getByText('In progress')).toBeVisible();

  await page.getByRole('searchbox').fill('month 24');
  await page.getByRole('searchbox').blur();
  await expect(page.getByText('Ready', { exact: true })).toBeVisible();
  const report = page.context().waitForEvent('request', (request) => request.url().includes('/reports/report-3.csv'));
  await press(page, 'Download: Month 24');
  await report;
  await press(page, 'Delete: Month 24');
  await expect(page.getByRole('alertdialog')).toContainText('Month 24');
  await loseAnswer(page, '**/app/report/download/report-3*');
  await press(page, 'OK');
  await expect(page.getByText('Deleted')).toBeVisible();
  await expect(page.getByText('No more data')).toBeVisible();
  expect(simulator.plant.reports.some(({ name }) => name === 'Month 24')).toBe(false);

  await order(simulator, { fail: [{ path: '/report/download/list', times: 1 }] });
  await page.getByRole('searchbox').fill('month 2');
  await page.getByRole('searchbox').blur();
  await press(page, 'Try again');
  await expect(page.getByText('Month 2', { exact: true })).toBeVisible();
});

test('a demo user can change nothing', async ({ page }) => {
  await openSettings(page, emails.demoOwner);
  await expect(page.getByRole('button', { name: 'More' })).toBeHidden();
  await press(page, 'Account');
  await expect(page.getByText('User name')).toBeVisible();
  for (const name of [/^Profile picture/, /^User name/, /^General/, /^Account and security/, /^Delete account/]) {
    await expect(page.getByRole('button', { name })).toHaveCount(0);
  }
  await expect(page.getByRole('button', { name: /^Language/ })).toBeVisible();
  await press(page, 'Log out');
  await expect(loginTitle(page)).toBeVisible();
});

test('feedback reaches the operator with its pictures', async ({ page, simulator }) => {
  const printed: string[] = [];
  simulator.cloud.print = (text) => printed.push(text);
  await openSettings(page);
  await press(page, 'More');
  await press(page, 'Feedback');
  const problem = field(page, 'What is the problem?');
  await problem.fill('Too short');
  await expect(page.getByRole('alert')).toHaveText(/at least 10 characters/);
  await expect(page.getByRole('button', { name: 'Send' })).toBeDisabled();
  await problem.fill('The battery shows no charge since noon.');
  await press(page, 'Upload picture');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose photo');
  await (await chooser).setFiles({ name: 'battery.png', mimeType: 'image/png', buffer: Buffer.from('a picture') });
  await expect(page.getByRole('button', { name: 'Delete 1' })).toBeVisible();

  await press(page, 'Send');
  await expect(page.getByText('Thank you, your feedback was sent')).toBeVisible();
  await expect(page.getByText('Share app')).toBeVisible();
  expect(printed.join()).toMatch(/Feedback from owner@example.com about .*V1.*-web, 1 picture: The battery .* noon/);
});

test('a newer version is offered, and the offer can be put off', async ({ page }) => {
  await page.route('**/appVersion/getAppVersionsById*', (route) =>
    route.fulfill({ json: { successful: true, body: { ipaVersion: '99.0.0', isForceUpadate: false } } }),
  );
  await page.goto('/');
  const dialog = page.getByRole('dialog', { name: 'New version available' });
  await dialog.getByRole('checkbox').click();
  await dialog.getByRole('button', { name: 'Later' }).click();
  await submitLogin(page, emails.owner);
  await expect(loginTitle(page)).toBeHidden();
  await page.reload();
  await page.getByRole('tab', { name: 'Settings' }).click();
  await press(page, 'More');
  await press(page, /^Check for updates/);
  await dialog.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('not in the App Store yet')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
});

test('the terms lead back to the question for consent', async ({ page }) => {
  await page.goto('/');
  await field(page, 'Account').fill(emails.owner);
  await field(page, 'Password').fill(clearPassword);
  await press(page, 'Sign In');
  const question = page.getByRole('alertdialog');
  await question.getByRole('link').first().click();
  await expect(page.frameLocator('iframe').getByText('portal')).toBeVisible();
  await expect(question).toBeHidden();
  await press(page, 'Back');
  await expect(question).toBeVisible();
});
