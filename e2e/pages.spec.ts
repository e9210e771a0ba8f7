import { readFileSync } from 'node:fs';
import type { Page, Request } from '@playwright/test';
import axe, { type AxeResults } from 'axe-core';
import { isLegacyRoute } from '../src/core/navigation/isLegacyRoute';
import { columns } from '../src/i18n/columns';
import { languageNames } from '../src/theme/languages';
import { emails, expect, logIn, logInV1, order, test } from './fixtures';
import { allVisits } from './visits/allVisits';
import { serials } from './visits/serials';

type Language = (typeof columns)[number];
type Texts = Record<string, string>;
type Visit = (typeof allVisits)[number];

const textsOf = (language: Language): Texts => JSON.parse(readFileSync(`src/generated/texts/${language}.json`, 'utf8'));
const english = textsOf('en');
const groups = new Set(
  Object.keys(english)
    .filter((key) => key.includes('.'))
    .map((key) => key.split('.')[0]),
);

/** So many browsers share the pages. */
const SHARES = 8;
const size = Math.ceil(allVisits.length / SHARES);
const others = columns.slice(1);

/** The session that the login at a device leaves. */
const atInverter = { sn: serials.hybrid, isTcp: true, httpLogin: false, armVer: 6.17, dspVer: 5.32 };

/** What was chosen in a list of devices. It also controls a generator. */
const selectedDevice = { sn: 'A110240000330045', name: 'Stable' };

/** Opens pages one by one, each alone, waits until it has got what it asked for, and tells how often that was the cloud. */
function makeVisitor(page: Page) {
  let running = 0;
  let asked = 0;
  let lastChange = 0;
  const change = (by: number) => (request: Request) => {
    running += by;
    lastChange = Date.now();
    // What a web page within the page asks for is its own affair.
    if (by > 0 && /\/(gen2)?api\//.test(request.url()) && request.frame() === page.mainFrame()) asked++;
  };
  page.on('request', change(1));
  page.on('requestfinished', change(-1));
  page.on('requestfailed', change(-1));

  return async ({ route, device = selectedDevice }: Pick<Visit, 'route'> & Partial<Pick<Visit, 'device'>>) => {
    await page.evaluate(`Object.assign(client.selectedDevice, ${JSON.stringify(device)})`);
    asked = 0;
    lastChange = Date.now();
    await page.evaluate(
      `client.navigationRef.dispatch({
        type: 'RESET',
        target: client.navigationRef.getRootState().key,
        payload: { index: 0, routes: [${JSON.stringify(route)}] },
      })`,
    );
    const latest = Date.now() + 5000;
    const isBusy = () => page.locator('[aria-busy=true]').filter({ visible: true }).count();
    while ((running > 0 || Date.now() - lastChange < 100 || (await isBusy())) && Date.now() < latest) {
      await page.waitForTimeout(20);
    }
    return asked;
  };
}

/** The texts that are seen or read out, and those that cross the edge of the window. */
const readPage = (page: Page) =>
  page.evaluate(() => {
    const texts: string[] = [];
    const wide: string[] = [];
    const scrollsAside = (element: Element | null): boolean =>
      !!element && (/auto|scroll/.test(getComputedStyle(element).overflowX) || scrollsAside(element.parentElement));
    for (const element of document.querySelectorAll('#root *, body > div *')) {
      const own = [...element.childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE);
      const text = own.map(({ textContent }) => textContent).join('');
      const label = element.getAttribute('aria-label') ?? element.getAttribute('placeholder') ?? '';
      if ((!text && !label) || !element.checkVisibility({ visibilityProperty: true })) continue;
      texts.push(text, label);
      const { left, right, width } = element.getBoundingClientRect();
      const isInView = width > 0 && right > 0 && left < innerWidth;
      if (isInView && (left < -1 || right > innerWidth + 1) && !scrollsAside(element.parentElement)) {
        wide.push(text || label);
      }
    }
    return { texts: texts.filter(Boolean), wide };
  });

/** A key without a text, or one that nobody has put into words. */
const isBareKey = (text: string, texts: Texts) =>
  text in english ? text !== texts[text] : /^\w+(\.[\w-]+)+$/.test(text) && groups.has(text.split('.')[0]);

/** What must not be on any page, whatever it tells. */
async function faultsOf(page: Page, texts: Texts): Promise<string[]> {
  const seen = await readPage(page);
  return [
    ...seen.texts.filter((text) => isBareKey(text, texts)).map((key) => `bare key ${key}`),
    ...seen.texts.filter((text) => text === texts['base.pageFailed']).map(() => 'the page failed'),
    ...seen.wide.map((text) => `wider than the window: ${text}`),
  ];
}

/** A failing cloud is told of, and is no empty list. */
async function silenceOf(page: Page, texts: Texts, description: string): Promise<string[]> {
  const seen = (await readPage(page)).texts;
  const isTold = seen.some((text) => [texts['base.loadFailed'], description].includes(text));
  const nothing = [texts.noData, texts['base.toBottom']].filter((text) => seen.includes(text));
  return [...(isTold ? [] : ['silent']), ...nothing.map((text) => `says "${text}"`)];
}

const rules = {
  // The colours are given.
  'color-contrast': { enabled: false },
  // A control's name puts the texts that it shows into words, such as "PV power: 1.6 kW".
  'label-content-name-mismatch': { enabled: false },
};

/** What keeps people from using the page who can't see it or use no pointer. */
async function barriersOf(page: Page): Promise<string[]> {
  const { violations } = await page.evaluate<Pick<AxeResults, 'violations'>>(
    // What scrolls in a wheel gets its keys from the wheel.
    `axe.run(
      { exclude: [['[role=slider] *']] },
      { resultTypes: ['violations'], iframes: false, rules: ${JSON.stringify(rules)} },
    )`,
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `${id}: ${nodes[0].html.slice(0, 300)}`);
}

async function switchLanguage(page: Page, open: ReturnType<typeof makeVisitor>, language: Language): Promise<void> {
  await open({ route: { name: 'login/language' } });
  const choice = page.getByRole('radio', { name: languageNames[language], exact: true });
  await choice.click();
  await expect(choice).toBeChecked();
}

const shares = [...new Set(allVisits.map(({ as }) => as))].flatMap((as) => {
  const visits = allVisits.filter((visit) => visit.as === as);
  return Array.from({ length: Math.ceil(visits.length / size) }, (_, share) => ({
    as,
    visits: visits.slice(share * size, (share + 1) * size),
  }));
});

test.use({ contextOptions: { reducedMotion: 'reduce' } });

for (const [place, { as, visits }] of shares.entries()) {
  test(`pages hold in two languages and without a cloud (${as}: ${visits[0].name} to ${visits.at(-1)?.name})`, async ({
    page,
    simulator,
  }) => {
    test.setTimeout(240_000);
    const faults: Record<string, string[]> = {};
    const note = (name: string, found: string[]) => {
      if (found.length) faults[name] = [...new Set(found)];
    };
    let now = '';
    page.on('pageerror', ({ message }) => note(`${now}, exception`, [message]));
    const open = makeVisitor(page);
    await page.addInitScript(axe.source);
    if (as in emails) await logIn(page, emails[as as keyof typeof emails]);
    else await page.goto('/');
    await page.waitForFunction('client.navigationRef.isReady()');
    if (as in emails && visits.some(({ name }) => isLegacyRoute(name))) {
      await logInV1(page, emails[as as keyof typeof emails]);
    }
    if (as === 'atInverter') {
      await page.evaluate(`Object.assign(client.directConnect, ${JSON.stringify(atInverter)})`);
    }

    for (const visit of visits) {
      now = visit.name;
      await open(visit);
      note(`${now} in English`, await faultsOf(page, english));
      note(`${now}, access`, await barriersOf(page));
    }

    for (const [shift, language] of others.entries()) {
      const mine = visits.filter((_, index) => (index + place) % others.length === shift);
      if (!mine.length) continue;
      const texts = textsOf(language);
      await switchLanguage(page, open, language);
      for (const visit of mine) {
        now = `${visit.name} in ${language}`;
        await open(visit);
        note(now, await faultsOf(page, texts));
        const description = `Disturbance of ${now}`;
        await order(simulator, { fail: [{ path: '', code: 'error.1', description }] });
        const asked = await open(visit);
        note(`${now} without a cloud`, [
          ...(await faultsOf(page, texts)),
          ...(asked ? await silenceOf(page, texts, description) : []),
        ]);
        if (asked) {
          await order(simulator, { fail: [{ path: '', body: {} }] });
          await open(visit);
          note(`${now} with empty replies`, await faultsOf(page, texts));
        }
        await order(simulator, { fail: [] });
      }
    }
    expect(faults).toEqual({});
  });
}
