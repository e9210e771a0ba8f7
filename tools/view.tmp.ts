import { startSimulator } from '../simulator/server';
import { openBrowser } from './bench/browser';
void (async () => {
  const [lang, ...routes] = process.argv.slice(2);
  const sim = await startSimulator({ port: 0, devicePort: 0, quiet: true, webRoot: '/tmp/team/lead', time: Date.parse('2027-01-01T12:40:00Z') });
  const browser = await openBrowser();
  const size = process.env.SMALL ? { width: 360, height: 640 } : { width: 390, height: 844 };
  const context = await browser.newContext({ viewport: size });
  const page = await context.newPage();
  page.on('pageerror', (e) => console.log('pageerror', e.message));
  const names: Record<string, string> = { en: 'English', de: 'Deutsch', zh: '中文简体' };
  await page.addInitScript((l) => localStorage.setItem('language', JSON.stringify(l)), { name: names[lang], value: lang });
  const who = process.env.WHO ?? 'owner';
  await page.goto(sim.url);
  await page.getByRole('textbox').first().waitFor();
  await page.waitForTimeout(500);
  await page.screenshot({ path: `/tmp/team/v-login-${lang}.png` });
  await page.getByRole('textbox').first().fill(`${who}@example.com`);
  await page.getByRole('textbox').nth(1).fill('Sunny-day1');
  await page.getByRole('checkbox').last().click();
  await page.getByRole('textbox').nth(1).press('Enter');
  await page.waitForTimeout(4000);
  await page.screenshot({ path: `/tmp/team/v-home-${who}-${lang}.png` });
  for (const [i, r] of routes.entries()) {
    await page.evaluate((x) => { const [n, p] = x.split('|'); (globalThis as any).client.navigationRef.navigate(n, p ? JSON.parse(p) : undefined); }, r);
    await page.waitForTimeout(2500);
    await page.screenshot({ path: `/tmp/team/v-${i}-${who}-${lang}.png` });
  }
  await browser.close();
  process.exit(0);
})();
