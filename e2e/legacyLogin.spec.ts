import type { Page } from '@playwright/test';
import { clearPassword, emails, expect, order, routeNext, submitLogin, test } from './fixtures';

/** No page leads into the legacy interface. `isFull` is a setting of the build. */
async function enterLegacy(page: Page, isFull = true): Promise<void> {
  await page.waitForFunction('client.navigationRef.isReady()');
  await page.evaluate(`client.store.dispatch({ type: 'app/updateState', payload: { resetToV1: ${isFull} } })`);
  await page.evaluate("client.navigationRef.navigate('/pages/loading/index')");
}

async function submitLegacyLogin(page: Page, account: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Email' }).fill(account);
  await page.getByRole('textbox', { name: 'Password' }).fill(clearPassword);
  await page.getByRole('button', { name: 'Log in' }).click();
}

const tab = (page: Page, name: string) => page.getByRole('tablist').last().getByRole('tab', { name });
const legacyLogin = (page: Page) => page.getByRole('heading', { name: 'Log in' });

test('the start tells of maintenance, and else of a forced update', async ({ page, simulator }) => {
  await page.goto('/');
  await order(simulator, { fail: [{ path: '/heartBeat', status: 210, description: 'Back at 18:00' }] });
  await enterLegacy(page);
  await expect(page.getByText('Back at 18:00')).toBeVisible();

  const newer = { ipaVersion: '2.0.0', isForceUpadate: true, appStoreUrl: '' };
  await order(simulator, { fail: [{ path: 'getAppVersionDetail', body: newer }] });
  await enterLegacy(page);
  const dialog = page.getByRole('dialog', { name: 'New version' });
  await expect(dialog.getByText('v2.0.0')).toBeVisible();
  await expect(dialog.getByRole('button')).toHaveText(['Update']);
});

test('who has not accepted the privacy policy does so once; his session outlives the next start', async ({ page }) => {
  await page.goto('/');
  await enterLegacy(page, false);
  await submitLegacyLogin(page, emails.undecided);
  const policy = page.getByRole('alertdialog', { name: 'Privacy policy' });
  await expect(policy.getByRole('button', { name: 'OK' })).toBeDisabled();
  await policy.getByRole('button', { name: 'Cancel' }).click();
  await expect(policy).toBeHidden();

  await page.getByRole('button', { name: 'Log in' }).click();
  await policy.getByRole('checkbox').click();
  await routeNext(page, '**/api/sys/login/updatePolicy*', (route) => route.abort());
  await policy.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(/^No network connection/)).toBeVisible();
  await expect(policy.getByRole('checkbox')).toBeChecked();
  await policy.getByRole('button', { name: 'OK' }).click();
  await expect(tab(page, 'Stations')).toBeVisible();
  await enterLegacy(page, false);
  await expect(tab(page, 'Stations')).toBeVisible();
});

test('a new account is led to the new version, and one without a menu stays where it is', async ({ page }) => {
  await page.goto('/');
  await enterLegacy(page, false);
  await submitLegacyLogin(page, emails.menuless);
  await expect(page.getByText('no menu yet')).toBeVisible();
  await submitLegacyLogin(page, emails.newcomer);
  const dialog = page.getByRole('alertdialog', { name: 'Account moved' });
  await expect(dialog).toBeVisible();
  await page.mouse.click(5, 5);
  await dialog.getByRole('button').click();
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
});

test('of two ways in one is taken, and none by whoever has gone to another page', async ({ page, simulator }) => {
  await page.goto('/');
  await enterLegacy(page);
  await expect(legacyLogin(page)).toBeVisible();
  await order(simulator, { delay: 1500 });
  const logins: string[] = [];
  page.on('request', (request) => request.url().endsWith('anager') && logins.push(request.url()));
  const answered = page.waitForResponse('**/api/sys/login/manager');
  await submitLegacyLogin(page, emails.owner);
  await page.getByRole('link', { name: 'Demo account' }).click();
  await page.getByRole('link', { name: 'Register' }).click();
  await answered;
  await order(simulator, { delay: 0 });
  await page.getByRole('button', { name: /^Owner/ }).click();
  await expect(page.getByRole('textbox', { name: 'First name' })).toBeVisible();
  expect([logins.length, await page.evaluate('client.store.getState().commonV1.token')]).toEqual([1, '']);
});

test('the language is that of both interfaces', async ({ page }) => {
  await page.goto('/');
  await enterLegacy(page, false);
  await page.getByRole('button', { name: 'English' }).click();
  await routeNext(page, /\/de-\w+\.js/, (route) => route.abort());
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await expect(page.getByText(/^No network connection/)).toBeVisible();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await expect(page.getByRole('heading', { name: 'Anmelden' })).toBeVisible();
  await page.getByRole('button', { name: 'Zur neuen Version' }).click();
  await expect(page.getByRole('button', { name: /Deutsch/ })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: /Deutsch/ })).toBeVisible();
});

test('a legacy login that expires late leaves a session of the current interface alone', async ({
  page,
  simulator,
}) => {
  await page.goto('/');
  await enterLegacy(page, false);
  await submitLegacyLogin(page, emails.owner);
  // This build only shows data, which its home tells.
  await page.getByRole('alertdialog', { name: 'Announcement' }).getByRole('button').click();

  // A legacy request is on its way while its user goes to the current interface and logs in there.
  const late = page.waitForResponse('**/api/sys/afterSale/**');
  await order(simulator, { expire: true, delay: 6000 });
  const asked = page.waitForRequest('**/api/sys/afterSale/**');
  await page.evaluate("client.navigationRef.navigate('/pages/afterSale')");
  await asked;
  await order(simulator, { delay: 0 });
  await page.evaluate("client.navigationRef.navigate('/pages/login')");
  await page.getByRole('button', { name: 'Go to new version' }).click();
  await submitLogin(page, emails.owner);
  const home = page.getByRole('heading', { name: 'Sign In' });
  await expect(home).toBeHidden();

  expect((await (await late).json()).code).toBe('3010022');
  // The client ends an expired session after 1.5 s: a timer that begins later and runs longer ends later.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 1600)));
  await expect(legacyLogin(page)).toBeHidden();
  await page.reload();
  await expect(page.getByRole('tablist').last()).toBeVisible();
  await expect(home).toBeHidden();
});
