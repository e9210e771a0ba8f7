import { test as base, expect, type Page, type Route } from '@playwright/test';
import { passwordFormat } from '@/core/session/passwordCodec';
import { dealMenu, withChildren } from '@/v1/core/dealMenu';
import { emails } from '../simulator/plant/emails';
import { clearPassword } from '../simulator/plant/seedPeople';
import { type Simulator, startSimulator } from '../simulator/server';

export { clearPassword, emails, expect };

/** Switches of the simulator: failures, delays and the like. They hold until the test ends. */
export async function order({ url }: Simulator, orders: object): Promise<void> {
  const answer = await fetch(`${url}/simulator/orders`, { method: 'POST', body: JSON.stringify(orders) });
  if (!answer.ok) throw new Error(`The simulator refused ${JSON.stringify(orders)}`);
}

/**
 * Handles the next request to an address, and leaves later ones alone. A route with `times` ends at once instead, and the
 * browser may then never send what the page asks for next.
 */
export async function routeNext(page: Page, address: string | RegExp, handle: (route: Route) => unknown) {
  let isDone = false;
  await page.route(address, (route) => {
    if (isDone) return route.fallback();
    isDone = true;
    return handle(route);
  });
}

/** The cloud does what it is asked for next at an address, but its answer is lost. */
export const loseAnswer = (page: Page, address: string | RegExp) =>
  routeNext(page, address, async (route) => {
    // A connection that has long been idle may be closed meanwhile.
    await route.fetch({ maxRetries: 1 });
    await route.abort();
  });

/**
 * When each journey begins, at the plant and on the phone, whenever it is run. Most that set the plant's clock to a day
 * in summer leave the phone's: what belongs to the station's day can't be right by chance.
 */
const start = Date.UTC(2027, 0, 2, 12);

/** Each worker has a plant and a cloud of its own, which begin anew with every test. */
export const test = base.extend<{ newDay: undefined }, { simulator: Simulator }>({
  simulator: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads from the pattern which fixtures are wanted
    async ({}, use) => {
      const simulator = await startSimulator({ port: 0, devicePort: 0, quiet: true, webRoot: process.env.WEB_ROOT });
      await use(simulator);
      await simulator.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ simulator }, use) => use(simulator.url),
  page: async ({ page }, use, { errors }) => {
    await page.clock.install({ time: start });
    await use(page);
    // What a journey does while it holds up an answer belongs to it. One that has failed may never let the answer go.
    if (!errors.length) await page.unrouteAll({ behavior: 'wait' });
  },
  newDay: [
    async ({ simulator }, use) => {
      // First of all the time, which the new facts follow: the test before may have set another.
      await order(simulator, { clock: { time: start, speed: 1 } });
      await order(simulator, { reset: true });
      await use(undefined);
    },
    { auto: true },
  ],
});

/** A notice goes by itself: to wait until it is hidden would prove nothing, so this looks once. */
export const expectNoNotice = async (page: Page, text: string) => expect(await page.getByText(text).count()).toBe(0);

/** Another tab lies over the client for a moment. */
export async function lookAway(page: Page): Promise<void> {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((now) => {
      Object.defineProperty(document, 'visibilityState', { value: now, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

/** Fills in the login page and agrees to the terms. */
export async function submitLogin(page: Page, account: string, password = clearPassword): Promise<void> {
  await page.getByRole('textbox', { name: 'Account', exact: true }).fill(account);
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill(password);
  const agreement = page.getByRole('checkbox', { name: 'I agree' });
  if (!(await agreement.isChecked())) await agreement.click();
  await page.getByRole('button', { name: 'Sign In' }).click();
}

/** Puts a session of the legacy interface into the client that is open. */
export async function logInV1(page: Page, account: string = emails.owner): Promise<void> {
  const answer = await page.request.post('/api/sys/login/manager', {
    data: { email: account, password: passwordFormat(clearPassword) },
  });
  const { token, rights, sysUserVO: userInfo, orgVO: orgInfo, roleMenuList: menu } = (await answer.json()).data;
  const menus = { menuListOrg: withChildren(menu), menuList: dealMenu(menu) };
  const session = { token, rights, userInfo, orgInfo, ...menus };
  await page.evaluate(`client.store.dispatch({ type: 'commonV1/updateState', payload: ${JSON.stringify(session)} })`);
}

/** Opens the client and logs in; the home page of the account follows. */
export async function logIn(page: Page, account: string = emails.owner): Promise<void> {
  await page.goto('/');
  await submitLogin(page, account);
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeHidden();
  // Nothing leads on from a home page before its first tab is there.
  await page.waitForFunction("!['owner', 'distributor'].includes(client.navigationRef.getCurrentRoute().name)");
}
