import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server';
import { clearPassword, emails, expect, logIn, loseAnswer, order, submitLogin, test } from './fixtures';

const newPassword = 'Cloudy-day2';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const loginTitle = (page: Page) => page.getByRole('heading', { name: 'Sign In' });
const ownerHome = (page: Page) => page.getByRole('tab', { name: 'Home' });
const codeFor = ({ cloud }: Simulator, email: string) => cloud.session.codeOf(email) ?? '';

async function fillNewPassword(page: Page, first: string, second: string) {
  await field(page, first).fill(newPassword);
  await field(page, second).fill(`${newPassword}x`);
  await expect(page.getByText('The passwords do not match')).toBeVisible();
  await field(page, second).fill(newPassword);
}

test('the first login asks for consent and leaves no readable password behind', async ({ page }) => {
  const seen: string[] = [];
  page.on('console', (message) => seen.push(message.text()));
  page.on('request', (request) => seen.push(request.url(), request.postData() ?? ''));
  await page.goto('/');
  await field(page, 'Account').fill(emails.owner);
  await field(page, 'Password').fill(clearPassword);
  await press(page, 'Sign In');
  await press(page, 'Decline');
  // While it fades it keeps the focus.
  await expect(page.locator('[role=alertdialog]')).toHaveCount(0);
  await field(page, 'Password').press('Enter');
  await page.getByRole('alertdialog').getByRole('link', { name: 'Terms of Use' }).press('Enter');
  await press(page, 'Back');
  await press(page, 'Agree and login');
  await expect(ownerHome(page)).toBeVisible();

  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  expect(stored).toContain(emails.owner);
  expect(seen.join()).toContain('/app/user/login');
  for (const text of [stored, seen.join()]) {
    expect(text).not.toContain(clearPassword);
    expect(text).not.toContain(encodeURIComponent(clearPassword));
    expect(text).not.toContain(btoa(clearPassword));
  }
});

test('a wrong password is told once, and what was typed stays', async ({ page }) => {
  await page.goto('/');
  await submitLogin(page, emails.owner, 'Wrong-day1');
  await expect(page.getByText('Account or password incorrect')).toHaveCount(1);
  await expect(field(page, 'Account')).toHaveValue(emails.owner);
  await expect(field(page, 'Password')).toHaveValue('Wrong-day1');

  await field(page, 'Password').fill(clearPassword);
  await field(page, 'Password').press('Enter');
  await expect(ownerHome(page)).toBeVisible();
});

test('the wizard takes new users through both steps and back to the login', async ({ page }) => {
  await page.goto('/');
  await submitLogin(page, emails.newcomer);
  await page.getByRole('button', { name: 'Country or region' }).click();
  await page.getByRole('searchbox').fill('japan');
  await page.getByRole('radio', { name: /Japan/ }).click();
  await expect(page.getByRole('button', { name: 'Time zone: UTC+09:00' })).toBeVisible();
  await press(page, 'Next');
  await page.getByRole('link', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: /Japan/ })).toBeVisible();
  await press(page, 'Next');
  await fillNewPassword(page, 'New password', 'Repeat new password');
  await press(page, 'OK');

  await expect(field(page, 'Account')).toHaveValue(emails.newcomer);
  await expect(field(page, 'Password')).toHaveValue(newPassword);
  await page.getByRole('checkbox', { name: 'I agree' }).click();
  await press(page, 'Sign In');
  await expect(ownerHome(page)).toBeVisible();
});

test('the wizard asks only for what is missing', async ({ page, simulator }) => {
  const { stepsDone } = simulator.plant.accountOf(emails.owner)!;
  stepsDone.password = false;
  await page.goto('/');
  await submitLogin(page, emails.owner);
  await expect(field(page, 'New password')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Back' })).toBeHidden();
  await press(page, 'Back');

  Object.assign(stepsDone, { systemSettings: false, password: true });
  await submitLogin(page, emails.owner);
  await press(page, 'OK');
  await expect(ownerHome(page)).toBeVisible();
  expect(stepsDone.systemSettings).toBe(true);
});

test('an owner registers with a code from the mail, though the answer is lost', async ({ page, simulator }) => {
  const email = 'nina@example.com';
  await page.goto('/');
  await page.getByRole('link', { name: 'Register' }).click();
  await press(page, 'Owner');
  await press(page, 'Send code');
  const problem = page.getByRole('status').getByText('Required Fields');
  await expect(problem).toBeVisible();
  await field(page, 'Email').fill(email);
  await expect(problem).toBeHidden();
  await press(page, 'Send code');
  await expect(page.getByRole('button', { name: /Send again \d+S/ })).toBeVisible();
  await field(page, 'Verification code').fill(codeFor(simulator, email));
  await fillNewPassword(page, 'Password', 'Repeat password');
  const register = page.getByRole('button', { name: 'Register' });
  await expect(register).toBeDisabled();
  await page.getByRole('checkbox', { name: 'I agree' }).click();
  await loseAnswer(page, '**/register/by_email');
  await register.click();
  await expect(page.getByText('Account created')).toBeVisible();
  await expect(register).toBeHidden();

  await submitLogin(page, email, newPassword);
  await expect(page.getByRole('heading', { name: 'System settings' })).toBeVisible();
});

test('a forgotten password is replaced, though the answer is lost', async ({ page, simulator }) => {
  await page.goto('/');
  await field(page, 'Account').fill(emails.owner);
  await page.getByRole('link', { name: 'Forgot password' }).click();
  await press(page, 'Send code');
  await expect(page.getByText('Code sent')).toBeVisible();
  await field(page, 'Verification code').fill('000000');
  await fillNewPassword(page, 'New password', 'Repeat new password');
  await press(page, 'Done');
  const refusal = page.getByText('Verification code incorrect');
  await expect(refusal).toBeVisible();
  await expect(refusal).toBeHidden();
  await field(page, 'Verification code').fill(codeFor(simulator, emails.owner));
  await loseAnswer(page, '**/user/resetpwd');
  await press(page, 'Done');
  await expect(field(page, 'Verification code')).toBeHidden();

  await submitLogin(page, emails.owner, newPassword);
  await expect(ownerHome(page)).toBeVisible();
});

test('the demo station opens with one press and nothing of it is remembered', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Demo station' }).click();
  await expect(ownerHome(page)).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(Object.keys(localStorage)))).not.toContain('INTERNATIONAL_STATION');
});

test('another language redraws the page at once', async ({ page }) => {
  await page.goto('/');
  await field(page, 'Account').fill('nobody');
  await expect(page.getByText('Incorrect email format')).toBeVisible();
  await page.getByRole('button', { name: 'Language: English' }).click();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await expect(page.getByRole('heading', { name: 'Anmelden' })).toBeVisible();
  await expect(page.getByText('Die E-Mail-Adresse hat ein falsches Format')).toBeVisible();
  await expect(field(page, 'Konto')).toHaveValue('nobody');

  await page.reload();
  await expect(page.getByRole('heading', { name: 'Anmelden' })).toBeVisible();
});

for (const path of ['/app/user/login', '/app/user/check/steps', '/app/user/userdetail']) {
  test(`a disturbance of ${path} is told, and the login can be tried again`, async ({ page, simulator }) => {
    await order(simulator, { fail: [{ path, status: 502 }] });
    await page.goto('/');
    await submitLogin(page, emails.owner);
    await expect(page.getByText('No network connection. Please try again.')).toBeVisible({ timeout: 15_000 });
    await expect(field(page, 'Password')).toHaveValue(clearPassword);

    await order(simulator, { fail: [], delay: 700 });
    await press(page, 'Sign In');
    await expect(page.getByRole('button', { name: 'Sign In' })).toHaveAttribute('aria-busy', 'true');
    await expect(ownerHome(page)).toBeVisible();
  });
}

test('without a cloud the demo login says so', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Demo station' }).waitFor();
  await page.context().setOffline(true);
  await page.getByRole('link', { name: 'Demo station' }).click();
  await expect(page.getByText('No network connection. Please try again.')).toBeVisible({ timeout: 15_000 });
  await page.context().setOffline(false);
  await page.getByRole('link', { name: 'Demo station' }).click();
  await expect(ownerHome(page)).toBeVisible();
});

test('the earlier accounts of a site are offered again', async ({ page }) => {
  await logIn(page, emails.installer);
  await page.evaluate(() => localStorage.removeItem('token'));
  await page.reload();
  await expect(field(page, 'Account')).toHaveValue(emails.installer);
  await field(page, 'Account').fill('');
  await page.getByRole('menuitem', { name: emails.installer }).click();
  await expect(field(page, 'Account')).toHaveValue(emails.installer);
  await expect(page.getByRole('menuitem')).toHaveCount(0);
  await expect(loginTitle(page)).toBeVisible();
});

test('the login page is filled in by keyboard', async ({ page }) => {
  await logIn(page, emails.installer);
  await page.evaluate(() => localStorage.removeItem('token'));
  await page.reload();
  await expect(field(page, 'Account')).toHaveValue(emails.installer);
  await field(page, 'Account').focus();
  await page.keyboard.press('Tab');
  await expect(field(page, 'Password')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Delete');
  await expect(field(page, 'Account')).toHaveValue('');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(field(page, 'Account')).toHaveValue(emails.installer);
  await page.keyboard.type('typed');
  await expect(field(page, 'Password')).toHaveValue('typed');
});

test('whoever begins something else during a slow login stays there', async ({ page }) => {
  await page.goto('/');
  let answer = () => {};
  await page.route('**/userdetail*', async (route) => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    await route.continue();
  });
  const isAsked = page.waitForRequest('**/userdetail*');
  await submitLogin(page, emails.owner);
  await isAsked;
  await page.getByRole('link', { name: 'Forgot password' }).click();
  await expect(field(page, 'Verification code')).toBeVisible();
  answer();
  await page.waitForTimeout(1000);
  await expect(field(page, 'Verification code')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('token'))).toBeNull();
});
