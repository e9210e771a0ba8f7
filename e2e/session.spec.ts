import type { Request, Route } from '@playwright/test';
import { emails, expect, logIn, order, submitLogin, test } from './fixtures';

test('who logs in after another sees nothing of what was still on its way', async ({ page }) => {
  await logIn(page, emails.installer);
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const late: Request[] = [];
  const hold = async (route: Route) => {
    late.push(route.request());
    await isAnswered;
    await route.continue();
  };
  await page.route(/userdetail|getPermission/, hold, { times: 2 });
  await page.reload();
  await expect.poll(() => late.length).toBe(2);

  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await submitLogin(page, emails.owner);
  await page.getByRole('tab', { name: 'Settings' }).click();
  await expect(page.getByText('Olivia Owner')).toBeVisible();

  answer();
  for (const request of late) expect(await (await request.response())?.text()).toContain('"successful":true');
  await page.getByRole('button', { name: 'Account' }).click();
  await expect(page.getByRole('button', { name: 'User name Olivia Owner' })).toBeVisible();
});

test('when the login expires, nothing stays open over the login page', async ({ page, simulator }) => {
  await logIn(page);
  await page.getByRole('button', { name: 'Full screen' }).click();
  await order(simulator, { expire: true });
  await page.getByRole('dialog').getByRole('tab', { name: 'Year' }).click();
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await submitLogin(page, emails.owner);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a history that was cut short is one card that could not be loaded', async ({ page }) => {
  await page.route('**/statistics/station/new*', async (route) => {
    const response = await route.fetch();
    const { body, ...envelope } = await response.json();
    await route.fulfill({ response, json: { ...envelope, body: { ...body, data: body.data.slice(1) } } });
  });
  await logIn(page);
  await expect(page.getByText('Production today')).toBeVisible();
  await expect(page.getByText('This could not be loaded.')).toHaveCount(1);
});
