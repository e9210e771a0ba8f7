import { startSimulator } from '../simulator/server';
import { median, openBrowser, openPhone } from './bench/browser';
void (async () => {
  const roots = process.argv.slice(2);
  const sims = await Promise.all(roots.map((webRoot) => startSimulator({ port: 0, devicePort: 0, quiet: true, webRoot })));
  const browser = await openBrowser();
  for (const rate of [1, 6]) {
    const times = roots.map(() => [] as number[]);
    const parts = roots.map(() => [] as string[]);
    for (let r = 0; r < 9; r++) for (const [i, s] of sims.entries()) {
      const page = await openPhone(browser, rate);
      await page.addInitScript(`new MutationObserver((_, o) => { const w = globalThis; if (!w.t1 && document.getElementById('root')?.firstChild) w.t1 = performance.now(); if (!document.querySelector('input')) return; o.disconnect(); requestAnimationFrame(() => performance.mark('usable')); }).observe(document, {childList: true, subtree: true})`);
      await page.goto(s.url, { waitUntil: 'commit' });
      await page.waitForFunction(() => performance.getEntriesByName('usable').length > 0);
      const [u, v, first, vs] = await page.evaluate(() => { const e = performance.getEntriesByType('resource').find(({ name }) => name.includes('/appVersion/')); return [performance.getEntriesByName('usable')[0].startTime, e?.duration, (globalThis as any).t1, e?.startTime]; });
      times[i].push(v === undefined ? u : u - v - 300);
      parts[i].push(`${Math.round(first)}/${Math.round((vs ?? 0) - first)}/${Math.round(u - (vs ?? 0) - (v ?? 0))}`);
      await page.context().close();
    }
    roots.forEach((root, i) => console.log(rate, root, median(times[i]).toFixed(0), 'min', Math.min(...times[i]).toFixed(0), parts[i].slice(0, 5).join(' ')));
  }
  process.exit(0);
})();
