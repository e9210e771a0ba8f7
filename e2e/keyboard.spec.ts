import { expect, logIn, test } from './fixtures';

test('the keyboard goes along into a page, and back to what has opened it', async ({ page }) => {
  await logIn(page);
  await page.getByRole('tab', { name: 'Settings' }).press('Enter');
  const opener = page.getByRole('button', { name: 'Account' });
  await opener.press('Enter');
  await expect(page.getByRole('heading', { name: 'Account' })).toBeFocused();
  await expect(page).toHaveTitle(/^Account – /);

  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(opener).toBeFocused();
  await expect(page).toHaveTitle(/^Settings – /);
});
