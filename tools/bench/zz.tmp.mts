import { benchChart } from '/work/main/tools/bench/chart.ts';
import { openBrowser, openPhone } from '/work/main/tools/bench/browser.ts';
const b = await openBrowser();
for (let i=0;i<2;i++) console.log(await benchChart(await openPhone(b), 'http://localhost:8391/'));
await b.close();
