import { columns } from '../src/i18n/columns';
import account from '../src/i18n/texts/account';
import base from '../src/i18n/texts/base';
import owner from '../src/i18n/texts/owner';
import setting from '../src/i18n/texts/setting';
import { languageNames } from '../src/theme/languages';
import { expect, logIn, test } from './fixtures';

const shown = { ...account, ...base, ...owner, ...setting };

test('each language redraws the open pages, those beneath included', async ({ page }) => {
  await logIn(page);
  let now = 0;
  const text = (key: keyof typeof shown) => shown[key][now];
  await page.getByRole('tab', { name: text('owner.navSettings') }).click();
  await page.getByText('owner@example.com').click();

  for (const [index, language] of [...columns.entries()].reverse()) {
    await page.getByText(text('base.language'), { exact: true }).click();
    await page.getByRole('radio', { name: languageNames[language], exact: true }).click();
    now = index;
    await expect(page.getByRole('heading', { name: text('setting.accountSetting') })).toBeVisible();
    await expect(page.getByText(text('setting.logout'), { exact: true })).toBeVisible();
    await expect(page.getByText(text('account.common'), { exact: true })).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('lang', language);
  }

  await page.getByRole('button', { name: text('base.back') }).click();
  for (const key of ['base.navHome', 'owner.navSettings'] as const) {
    await expect(page.getByRole('tab', { name: text(key) })).toBeVisible();
  }
});
