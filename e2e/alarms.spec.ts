import type { Page } from '@playwright/test';
import { emails, expect, logIn, lookAway, order, test } from './fixtures';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).filter({ visible: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).filter({ visible: true });
/** Of a station that the neighbour shares with the owner. */
const sharedSn = 'A100240000312045';
const open = (page: Page, route: string) => page.evaluate(`client.navigationRef.navigate('${route}')`);

test('an installer looks through alarms and clears an arc fault', async ({ page, simulator }) => {
  await order(simulator, { pendingPolls: 0 });
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await tab(page, 'Alarms').click();
  await expect(tab(page, /Active$/)).toHaveText('5Active');

  await test.step('the fault ends when the device has been told so', async () => {
    await button(page, /^Clear: A/).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await expect(page.getByRole('status').filter({ hasText: 'Total 1' })).toContainText(/succe/i);
    await button(page, 'Confirm').click();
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

test('whoever comes back to the app finds what has happened, and clears it in the alarm itself', async ({
  page,
  simulator,
}) => {
  await order(simulator, { pendingPolls: 0 });
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await tab(page, 'Alarms').click();
  await expect(tab(page, /Active$/)).toHaveText('5Active');
  const { device } = simulator.plant.device(({ serial }) => serial === sharedSn)!;
  const from = simulator.plant.clock.now();
  device.incidents.push({ id: 'arc', kind: 'fault', code: 'E30', from, to: null });
  await lookAway(page);
  await expect(tab(page, /Active$/)).toHaveText('6Active');
  await button(page, /^Arc fault/)
    .first()
    .click();
  await order(simulator, { pendingPolls: 1 });
  await button(page, 'Clear').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  // The device answers after the sheet has been closed.
  await expect(button(page, 'Confirm')).toBeVisible();
  await expect(async () => {
    if (await button(page, 'Confirm').isVisible()) await button(page, 'Confirm').click({ timeout: 500 });
    await expect(page.getByText('Total 1')).toBeHidden({ timeout: 500 });
  }).toPass();
  await expect(page.getByText('Repaired automatically').filter({ visible: true })).toBeVisible({ timeout: 10_000 });
  await expect(button(page, 'Clear')).toBeHidden();
});

test('a guest looks at a shared device and leaves it as it is', async ({ page }) => {
  await logIn(page);
  await button(page, 'Close').click();
  await open(page, 'message/center');
  await button(page, /^Alarm messages/).click();
  await button(page, new RegExp(`^Arc fault.*${sharedSn}`)).click();
  await button(page, 'Clear').click();
  await expect(page.getByText('You do not have permission for this.')).toBeVisible();
  await button(page, 'Device details').click();
  await expect(page.getByText(/^Last updated/i).filter({ visible: true })).toBeVisible();
  await expect(button(page, 'Parameters')).toBeHidden();
  await tab(page, 'Alarms').click();
  await expect(button(page, 'Hide alarms')).toBeHidden();

  await test.step('an own device may be changed', async () => {
    await open(page, 'owner');
    await tab(page, 'Devices').click();
    await page.getByText('Hybrid inverter', { exact: true }).click();
    await expect(button(page, 'Parameters')).toBeVisible();
    await tab(page, 'Alarms').click();
    await expect(button(page, 'Hide alarms')).toBeVisible();
  });
});

test('a demo account is not told at each message what it may not do, and can hide no alarms', async ({ page }) => {
  await logIn(page, emails.demoInstaller);
  await open(page, 'message/list');
  const marking = page.waitForRequest(/message\/reads/);
  await button(page, /^Grid lost/).click();
  expect((await marking).url()).toContain('notShowError=true');
  await expect(page.getByText('What to do')).toBeVisible();
  await button(page, 'Device details').click();
  await tab(page, 'Alarms').click();
  await expect(tab(page, /Active$/)).toHaveText(/^\dActive$/);
  await expect(button(page, 'Hide alarms')).toBeHidden();
});

test('an owner reads and deletes messages', async ({ page, simulator }) => {
  await logIn(page);
  await button(page, 'Close').click();
  await open(page, 'message/center');
  await button(page, /^Alarm messages/).click();

  await test.step('what was opened is read', async () => {
    const unread = button(page, /^Grid lost/).getByRole('img', { name: 'Unread' });
    await expect(unread).toBeVisible();
    await button(page, /^Grid lost/).click();
    await expect(page.getByText('What to do')).toBeVisible();
    await page.evaluate('client.navigationRef.goBack()');
    await expect(button(page, /^Grid lost/)).toBeVisible();
    await expect(unread).toBeHidden();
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
      await button(page, 'Delete')
        .click({ timeout: 500 })
        .catch(() => {});
      await expect(message).toBeHidden({ timeout: 1000 });
    }).toPass();
    await button(page, 'Cancel').click();
  });

  await test.step('a press that leaves the search box is not lost', async () => {
    await page.getByRole('searchbox').fill('Arc');
    await button(page, 'Edit').click();
    await expect(page.getByRole('checkbox', { name: /^Arc fault/ })).toBeVisible();
    await expect(page.getByRole('checkbox')).toHaveCount(2);
  });

  await test.step('without messages there is nothing to edit', async () => {
    await page.getByRole('checkbox', { name: 'Select all' }).click();
    await button(page, 'Delete').click();
    await expect(page.getByRole('searchbox')).toBeVisible();
    await expect(page.getByRole('checkbox')).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'Alarm messages' }).filter({ visible: true })).toBeVisible();
  });

  await test.step('a long list goes on to the oldest message', async () => {
    const { clock, messages } = simulator.plant;
    const titles = [...Array.from({ length: 19 }, () => 'Old news'), 'The very first'];
    titles.forEach((title, i) => {
      messages.push({ id: `old-${i}`, title, content: '', time: clock.now() - (20 + i) * 24 * 3_600_000 });
    });
    await page.evaluate('client.navigationRef.goBack()');
    await button(page, /^System messages/).click();
    await expect(page.getByText('Planned maintenance').filter({ visible: true })).toBeVisible();
    await page.mouse.move(195, 500);
    await expect(async () => {
      await page.mouse.wheel(0, 3000);
      await expect(page.getByText('The very first')).toBeVisible({ timeout: 300 });
    }).toPass();
  });
});

test('ticks stay when a message that was opened before turns out to be read', async ({ page, simulator }) => {
  await logIn(page);
  await button(page, 'Close').click();
  await open(page, 'message/center');
  await button(page, /^System messages/).click();
  const unread = page.getByRole('img', { name: 'Unread' }).filter({ visible: true });
  await order(simulator, { delay: 3000 });
  await page.getByRole('button').filter({ has: unread }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // A list draws more rows than are seen until it knows their height.
  const count = await unread.count();
  await button(page, 'Edit').click();
  const message = page.getByRole('checkbox').first();
  await message.click();
  await expect(unread).toHaveCount(count - 1);
  await expect(message).toBeChecked();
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
    // The page may have closed since.
    await button(page, 'Done')
      .click({ timeout: 500 })
      .catch(() => {});
    await expect(button(page, 'Done')).toBeHidden({ timeout: 1000 });
  }).toPass();
  const { pushing } = simulator.plant.accountOf(emails.installer)!;
  expect(pushing).toMatchObject({ id: 'push-2', warnLevel: '2,3', warnLanguage: 'de', emailPushType: 'ALL_PLANTS' });
});
