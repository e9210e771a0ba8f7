import type { Page } from '@playwright/test';
import { emails, expect, logIn, order, test } from './fixtures';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).filter({ visible: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).filter({ visible: true });
const open = (page: Page, route: string) => page.evaluate(`client.navigationRef.navigate('${route}')`);

test('an installer looks through alarms and clears an arc fault', async ({ page, simulator }) => {
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await tab(page, 'Alarms').click();
  await expect(tab(page, /Active$/)).toHaveText('5Active');

  await test.step('the fault ends when the device has been told so', async () => {
    await button(page, 'Clear').click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await expect(page.getByRole('status').filter({ hasText: 'Total 1' })).toContainText(/succe/i);
    await button(page, 'Confirm').click();
    await tab(page, /Active$/).click();
    await expect(tab(page, /Active$/)).toHaveText('4Active');
    await expect(button(page, /^Arc fault/)).toBeHidden();
  });

  await test.step('the list goes on to its end', async () => {
    await tab(page, /All$/).click();
    await expect(button(page, /E\d\d|I\d\d/).first()).toBeVisible();
    await page.mouse.move(195, 500);
    await expect(async () => {
      await page.mouse.wheel(0, 3000);
      await expect(page.getByText('End of the list').filter({ visible: true })).toBeVisible({ timeout: 300 });
    }).toPass();
  });

  await test.step('a disturbed cloud clears nobody', async () => {
    await order(simulator, { fail: [{ path: '/alarm/', code: 'error.1' }] });
    await tab(page, /Active$/).click();
    await expect(page.getByText('This could not be loaded.')).toBeVisible();
    await expect(tab(page, /Active$/)).toHaveText('4Active');
    await order(simulator, { fail: [] });
    await button(page, 'Try again').click();
  });

  await test.step('an alarm leads to its device, whose alarms are its own', async () => {
    await button(page, /^Grid lost/).click();
    await button(page, 'Device details').click();
    await tab(page, 'Alarms').click();
    await expect(tab(page, /Active$/)).toHaveText('1Active');
    await button(page, /^Grid lost/).click();
    await expect(page.getByText('What to do')).toBeVisible();
    await expect(button(page, 'Device details')).toBeHidden();
  });
});

test('an owner reads and deletes messages', async ({ page, simulator }) => {
  await logIn(page);
  await button(page, 'Close').click();
  await open(page, 'message/center');
  await button(page, /^Alarm messages/).click();
  const unread = page.getByRole('img', { name: 'Unread' }).filter({ visible: true });
  await expect(unread).not.toHaveCount(0);
  const count = await unread.count();

  await test.step('what was opened is read', async () => {
    await button(page, /^Grid lost/).click();
    await expect(page.getByText('What to do')).toBeVisible();
    await page.evaluate('client.navigationRef.goBack()');
    await expect(unread).toHaveCount(count - 1);
  });

  await test.step('a refused deletion keeps messages and ticks', async () => {
    await button(page, 'Edit').click();
    const message = page.getByRole('checkbox', { name: /^Grid lost/ });
    await message.click();
    await order(simulator, { fail: [{ path: '/message/delete', code: 'error.1' }] });
    await button(page, 'Delete').click();
    await expect(page.getByRole('progressbar')).toBeHidden();
    await expect(message).toBeChecked();
    await order(simulator, { fail: [] });
    await expect(async () => {
      await button(page, 'Delete').click({ timeout: 500 });
      await expect(message).toBeHidden({ timeout: 1000 });
    }).toPass();
  });
});

test('push settings are not overwritten by what could not be loaded, and not lost when saving fails', async ({
  page,
  simulator,
}) => {
  await logIn(page, emails.installer);
  await order(simulator, { fail: [{ path: '/warn/config', code: 'error.1' }] });
  await open(page, 'message/setting');
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(button(page, 'Done')).toBeHidden();
  await order(simulator, { fail: [] });
  await button(page, 'Try again').click();

  await button(page, /^Alarm levels/).click();
  await page.getByRole('checkbox', { name: 'Error' }).click();
  await page.getByRole('checkbox', { name: 'Information' }).click();
  await button(page, 'OK').click();
  await button(page, /^Notification language/).click();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  await expect(button(page, /^Notification language/)).toContainText('Deutsch');

  await order(simulator, { fail: [{ path: '/warn/config/_edit', code: 'error.1' }] });
  await button(page, 'Done').click();
  await expect(button(page, /^Alarm levels/)).toContainText('Warning, Information');
  await order(simulator, { fail: [] });
  await expect(async () => {
    await button(page, 'Done').click({ timeout: 500 });
    await expect(button(page, 'Done')).toBeHidden({ timeout: 1000 });
  }).toPass();
  const { pushing } = simulator.plant.accountOf(emails.installer)!;
  expect(pushing).toMatchObject({ id: 'push-2', warnLevel: '2,3', warnLanguage: 'de', emailPushType: 'ALL_PLANTS' });
});
