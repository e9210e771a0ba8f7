import type { Page } from '@playwright/test';
import { emails, expect, logIn, order, test } from './fixtures';

const homes = {
  owner: ['Home', 'Devices', 'Settings'],
  installer: ['Overview', 'Stations', 'Alarms', 'Settings'],
  plant: ['Overview', 'Stations', 'Alarms', 'Settings'],
};

async function expectTabs(page: Page, names: string[]) {
  for (const name of names) await expect(page.getByRole('tab', { name, exact: true })).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(names.length);
}

for (const [account, tabs] of Object.entries(homes)) {
  test(`the ${account}'s home opens after the login and after a restart`, async ({ page }) => {
    await logIn(page, emails[account as keyof typeof homes]);
    await expectTabs(page, tabs);
    await page.reload();
    await expectTabs(page, tabs);
  });
}

test('an expired session ends at the login page with one notice', async ({ page, simulator }) => {
  await logIn(page);
  await expect(page.getByRole('tab')).toHaveCount(3);
  await order(simulator, { expire: true });
  await page.reload();
  await expect(page.getByText(/expired/i)).toHaveCount(1);
  await expect(page.getByRole('textbox', { name: 'Account' })).toBeVisible();
});

test('without its cloud the client says so and stays usable', async ({ page }) => {
  await page.route('**/gen2api/**', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByText(/network/i).first()).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Account' })).toBeEditable();
});

test('a stored session opens its home without the cloud', async ({ page }) => {
  await logIn(page);
  await expect(page.getByRole('tab')).toHaveCount(3);
  await page.route('**/gen2api/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('tab')).toHaveCount(3);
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
