import type { Page } from '@playwright/test';
import { emails, expect, logIn, order, routeNext, test } from './fixtures';

const homes = {
  owner: ['Home', 'Devices', 'Settings'],
  installer: ['Overview', 'Stations', 'Alarms', 'Settings'],
  plant: ['Overview', 'Stations', 'Alarms', 'Settings'],
};

/** The tabs of the home stand last; the page in front may have some of its own. */
const tabs = (page: Page) => page.getByRole('tablist').last().getByRole('tab');

async function expectTabs(page: Page, names: string[]) {
  await expect(tabs(page)).toHaveCount(names.length);
  for (const name of names) await expect(tabs(page).and(page.getByRole('tab', { name, exact: true }))).toBeVisible();
}

for (const [account, names] of Object.entries(homes)) {
  test(`the ${account}'s home opens after the login and after a restart`, async ({ page }) => {
    await logIn(page, emails[account as keyof typeof homes]);
    await expectTabs(page, names);
    await page.reload();
    await expectTabs(page, names);
  });
}

test('an expired session ends at the login page with one notice', async ({ page, simulator }) => {
  await logIn(page);
  await expectTabs(page, homes.owner);
  await order(simulator, { expire: true });
  await page.reload();
  await expect(page.getByText(/expired/i)).toHaveCount(1);
  await expect(page.getByRole('textbox', { name: 'Account' })).toBeVisible();
});

test('texts that get lost on the way are fetched again', async ({ page }) => {
  await routeNext(page, '**/en-*.js', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
});

test('a slow cloud is not called a lost network', async ({ page, simulator }) => {
  await logIn(page);
  await order(simulator, { delay: 4000 });
  const told: string[] = [];
  await page.exposeFunction('tell', (text: string) => told.push(text));
  await page.addInitScript(() => {
    const tell = (globalThis as unknown as { tell: (text: string) => void }).tell;
    setInterval(() => tell(document.getElementById('root')?.textContent ?? ''), 100);
  });
  await page.reload();
  await expectTabs(page, homes.owner);
  await expect(page.getByText('Production today')).toBeVisible({ timeout: 15_000 });
  expect(told.filter((text) => /network/i.test(text))).toEqual([]);
});

test('without its cloud the client says so and stays usable', async ({ page }) => {
  await page.route('**/gen2api/**', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByText(/network/i).first()).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Account' })).toBeEditable();
});

test('a stored session opens its home without the cloud', async ({ page }) => {
  await logIn(page);
  await expectTabs(page, homes.owner);
  await page.route('**/gen2api/**', (route) => route.abort());
  await page.reload();
  await expectTabs(page, homes.owner);
});

test('unreadable stored records do not stop the start', async ({ page }) => {
  await page.addInitScript(() => {
    for (const key of ['defaultSite', 'language', 'userDetail', 'token', 'rememberAccount']) {
      localStorage.setItem(key, '{"broken');
    }
  });
  await page.goto('/');
  await expect(page.getByRole('textbox', { name: 'Account' })).toBeVisible();
});

test('a page whose code did not arrive can be tried again', async ({ page }) => {
  await page.route('**/afterStart-*.js', (route) => route.abort());
  await page.goto('/');
  await page.getByText('Forgot password').click();
  await expect(page.getByText('could not be loaded')).toBeVisible();
  await page.unroute('**/afterStart-*.js');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Send code', exact: true })).toBeVisible();
});
