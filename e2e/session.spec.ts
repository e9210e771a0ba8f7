import type { Locator, Request, Route } from '@playwright/test';
import { emails, expect, logIn, order, submitLogin, test } from './fixtures';

test('who logs in after another sees nothing of what was still on its way', async ({ page }) => {
  await logIn(page, emails.installer);
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const late: Request[] = [];
  const hold = async (route: Route) => {
    if (late.length === 2) return route.fallback();
    late.push(route.request());
    await isAnswered;
    await route.continue();
  };
  await page.route(/userdetail|getPermission/, hold);
  await page.reload();
  await expect.poll(() => late.length).toBe(2);

  await page.getByRole('tab', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await submitLogin(page, emails.owner);
  await page.getByRole('tab', { name: 'Settings' }).click();
  await expect(page.getByText('Olivia Owner')).toBeVisible();

  answer();
  for (const request of late) expect(await (await request.response())?.text()).toContain('"successful":true');
  await page.getByRole('button', { name: 'Account' }).click();
  await expect(page.getByRole('button', { name: 'User name Olivia Owner' })).toBeVisible();
});

test('when the login expires, nothing stays open over the login page', async ({ page, simulator }) => {
  await logIn(page);
  const year = page.getByRole('dialog').getByRole('tab', { name: 'Year' });
  // The page is drawn anew once it is known which station it shows.
  await expect(async () => {
    if (!(await year.isVisible())) await page.getByRole('button', { name: 'Full screen' }).click();
    await expect(year).toBeEnabled({ timeout: 2000 });
  }).toPass();
  await order(simulator, { expire: true });
  await year.click();
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await submitLogin(page, emails.owner);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('who logs in on a full phone gets in, and is answered in the language chosen there', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
  await page.evaluate(() => {
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        for (;;) localStorage.setItem(`filling ${localStorage.length}`, 'x'.repeat(size));
      } catch {}
    }
  });
  await page.getByRole('button', { name: 'Language: English' }).click();
  await page.getByRole('radio', { name: 'Deutsch' }).click();
  const asked = page.waitForRequest(/userdetail/);
  await page.getByRole('textbox').nth(0).fill(emails.owner);
  await page.getByRole('textbox').nth(1).fill('Sunny-day1');
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').getByRole('button').first().click();
  expect((await asked).headers().lang).toBe('de');
  await expect(page.getByRole('tab', { name: 'Einstellungen' })).toBeVisible();
});

test('who logs in in a browser that keeps nothing gets in, until the page is closed', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('The browser keeps no site data.', 'SecurityError');
      },
    });
  });
  await page.goto('/');
  await submitLogin(page, emails.owner);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a history that was cut short is one card that could not be loaded', async ({ page }) => {
  await page.route('**/statistics/station/new*', async (route) => {
    const response = await route.fetch();
    const { body, ...envelope } = await response.json();
    await route.fulfill({ response, json: { ...envelope, body: { ...body, data: body.data.slice(1) } } });
  });
  await logIn(page);
  await expect(page.getByText('Production today')).toBeVisible();
  await expect(page.getByText('This could not be loaded.')).toHaveCount(1);
});

test('whoever has gone to a device stays there when the cloud answers late, and finds its page on leaving', async ({
  page,
  simulator,
}) => {
  /** Holds these requests back; the result lets them go on and waits for the last answer. */
  const holdBack = async (path: RegExp, last = path) => {
    let goOn = () => {};
    const isFree = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    await page.route(path, async (route) => {
      await isFree;
      await route.continue();
    });
    return async () => {
      const answer = page.waitForResponse(last);
      goOn();
      await (await answer).finished();
      await page.unroute(path);
    };
  };
  const ways = page.getByRole('button', { name: 'Scan' });

  await page.goto('/');
  const answerLogin = await holdBack(/user\/login/, /userdetail/);
  await submitLogin(page, emails.owner);
  await page.getByRole('link', { name: 'Direct connection' }).click();
  await expect(ways).toBeVisible();
  await answerLogin();
  await page.waitForTimeout(500);
  await expect(ways).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await order(simulator, { expire: true });
  const answerDetail = await holdBack(/userdetail/);
  await page.reload();
  await page.waitForFunction('client.navigationRef.isReady()');
  await page.evaluate("client.navigationRef.navigate('directConnection/login')");
  await expect(ways).toBeVisible();
  await answerDetail();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('token'))).toBeNull();
  await page.waitForTimeout(500);
  await expect(ways).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
});

test('a new user who leaves the first steps hands nothing of them on to the next one', async ({ page, simulator }) => {
  simulator.plant.accountOf(emails.plant)!.stepsDone.password = false;
  simulator.plant.accountOf(emails.newcomer)!.stepsDone.systemSettings = true;
  await logIn(page, emails.newcomer);
  const password = page.getByRole('textbox', { name: 'New password', exact: true });
  // A stored session opens with the steps as well, the second time above the home page.
  for (const _ of ['its kind of home', 'the home']) {
    await page.reload();
    await expect(password).toBeVisible();
  }
  await password.fill('Secret-day1');
  await page.getByRole('button', { name: 'Back' }).click();
  await submitLogin(page, emails.plant);
  await expect(password).toHaveValue('');
});

test('a double tap acts once: its second half presses nothing on the page or window that has just opened', async ({
  page,
}) => {
  const browser = await page.context().newCDPSession(page);
  const doubleTap = async (target: Locator) => {
    const { x, y, width, height } = (await target.boundingBox())!;
    const at = { x: x + width / 2, y: y + height / 2, button: 'left', clickCount: 1 } as const;
    const tap = () =>
      (['mousePressed', 'mouseReleased'] as const).map((type) =>
        browser.send('Input.dispatchMouseEvent', { type, ...at }),
      );
    // A finger does not wait until the page has taken its first tap.
    const first = tap();
    await page.waitForTimeout(170);
    await Promise.all([...first, ...tap()]);
    await page.waitForTimeout(400);
  };
  await logIn(page);
  await page.getByRole('tab', { name: 'Settings' }).click();
  await doubleTap(page.getByRole('button', { name: 'Account' }));
  const logOut = page.getByRole('button', { name: 'Log out' });
  await expect(logOut).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await doubleTap(logOut);
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
  await doubleTap(page.getByRole('button', { name: 'Language: English' }));
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();
});
