import { emails, expect, logInV1, test } from './fixtures';

test.describe('the homes of the legacy interface offer what the menu of the user lists', () => {
  for (const [account, home, tabs] of [
    [emails.owner, '/pages/tabbar-owner', ['Stations', 'Me']],
    [emails.installer, '/pages/tabbar', ['Overview', 'Stations', 'Alarms', 'Me']],
  ] as const) {
    test(account, async ({ page }) => {
      await page.goto('/');
      await page.waitForFunction('client.navigationRef.isReady()');
      await logInV1(page, account);
      await page.evaluate(`client.navigationRef.navigate('${home}', { screen: '/pages/userCenter' })`);
      const bar = page.getByRole('tablist').last();
      // Their icons are characters too.
      await expect(bar.getByRole('tab')).toHaveText(tabs.map((tab) => new RegExp(`${tab}$`)));
      await bar.getByRole('tab', { name: 'Stations' }).click();
      await expect(page.getByRole('tab', { name: 'Devices' })).toBeVisible();
    });
  }
});

test('a home without its first tab opens with the next one', async ({ page }) => {
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  await logInV1(page, emails.installer);
  await page.evaluate(`{
    const menuListOrg = client.store.getState().commonV1.menuListOrg.filter(({ name }) => name !== 'Overview');
    client.store.dispatch({ type: 'commonV1/updateState', payload: { menuListOrg } });
    client.navigationRef.navigate('/pages/tabbar');
  }`);
  const tabs = page.getByRole('tablist').last().getByRole('tab');
  await expect(tabs).toHaveText([/Stations$/, /Alarms$/, /Me$/]);
  await expect(tabs.first()).toHaveAttribute('aria-selected', 'true');
});
