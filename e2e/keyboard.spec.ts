import { emails, expect, logIn, test } from './fixtures';

test('the keyboard goes along into a page, and back to what has opened it', async ({ page }) => {
  await logIn(page, emails.installer);
  const station = page.getByRole('button', { name: /^Lake Cottage/ });
  const heading = page.getByRole('heading', { name: 'Lake Cottage' });
  const back = page.getByRole('button', { name: 'Back' });
  await station.press('Enter');
  await expect(heading).toBeFocused();
  await expect(page).toHaveTitle(/^Lake Cottage – /);

  // The button that is pressed goes with its tab.
  await page.getByRole('tab', { name: 'Devices' }).press('Enter');
  await back.press('Enter');
  await expect(heading).toBeFocused();

  // The client ignores a second press within a second.
  await page.waitForTimeout(1000);
  await back.press('Enter');
  await expect(station).toBeFocused();
  await expect(page).toHaveTitle(/^Stations – /);
});
