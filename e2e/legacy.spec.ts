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
