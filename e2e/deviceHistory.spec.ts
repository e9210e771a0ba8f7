import type { Locator, Page, Route } from '@playwright/test';
import { expect, logIn, order, test } from './fixtures';

// On a busy machine.
test.setTimeout(60_000);

const noon = Date.UTC(2027, 5, 10, 10);

test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

async function openHistory(page: Page, device: string) {
  await page.evaluate("client.navigationRef.navigate('owner/device')");
  await page.getByText(device, { exact: true }).click();
  await page.getByRole('tab', { name: 'History' }).click();
}

const asksFor = (page: Page, part: string) => page.waitForRequest((request) => request.url().includes(part));

/** How strongly a part of the page is drawn, together with all that it lies in. */
const strengthOf = (part: Locator) =>
  part.evaluate((element) => {
    let strength = 1;
    for (let each: Element | null = element; each; each = each.parentElement) {
      strength *= Number(getComputedStyle(each).opacity);
    }
    return strength;
  });

test('the history of an inverter, from its chart to a file', async ({ page, simulator }) => {
  await logIn(page);
  // The temperature stands in two groups.
  await page.route(/histFields\/A/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.body.professShowFields.push({ ...json.body.professShowFields.at(-1), fieldName: 'Service' });
    await route.fulfill({ response, json });
  });
  await openHistory(page, 'Hybrid inverter');
  const problem = page.getByRole('alert').filter({ hasText: 'could not be loaded' });

  await test.step('a day that fails is told of and can be had again', async () => {
    await expect(page.getByText('3 selected')).toBeVisible();
    await order(simulator, { fail: [{ path: 'power_generate', code: 'error.1', description: 'Disturbed' }] });
    await page.getByRole('button', { name: 'Earlier' }).click();
    await expect(problem).toBeVisible();
    await expect(page.getByText('09.06.2027')).toBeVisible();
    await expect(page.getByText('3 selected')).toBeVisible();
    await order(simulator, { fail: [] });
    await problem.getByRole('button').click();
    await expect(problem).toBeHidden();
    await expect(page.getByText('3 selected')).toBeVisible();
  });

  await test.step('values of the user, in their order and of two units at most', async () => {
    await page.getByRole('button', { name: 'Parameters 2 selected' }).click();
    await page.getByRole('checkbox', { name: 'SOC' }).click();
    await expect(page.getByText('too many different units')).toBeVisible();
    await page.getByRole('checkbox', { name: 'PV power' }).click();
    await page.getByRole('checkbox', { name: 'SOC' }).click();
    const asked = asksFor(page, 'typeIds=InverterTemp&typeIds=SOC');
    await page.getByRole('button', { name: 'OK' }).click();
    await asked;
  });

  await test.step('the chart in full size keeps its day and leads to the export', async () => {
    await page.getByRole('button', { name: 'Full screen' }).last().click();
    const full = page.getByRole('dialog');
    const asked = asksFor(page, 'date=2027-06-09&typeIds=InverterTemp&typeIds=SOC');
    const strength = () => strengthOf(full.locator('canvas').first());
    await order(simulator, { delay: 1500 });
    await full.getByRole('button', { name: 'Earlier' }).click();
    await asked;
    await expect.poll(strength).toBeCloseTo(0.4);
    await order(simulator, { delay: 0 });
    await expect.poll(strength).toBe(1);
    await full.getByRole('button', { name: 'Export data' }).click();
    await expect(page.getByRole('checkbox', { name: 'SOC(%)' })).toBeChecked();
    await expect(page.getByRole('checkbox', { name: 'Battery', exact: true })).toHaveAttribute('aria-checked', 'mixed');
  });

  await test.step('a refused order is none; a taken one is among the exports, once, though its reply is lost', async () => {
    const send = page.getByRole('button', { name: 'Export data' });
    const taken = page.getByText('The export has started');
    await order(simulator, { fail: [{ path: 'history/export', code: 'error.1', description: 'No room' }] });
    await send.click();
    await expect(page.getByText('No room')).toBeVisible();
    await expect(taken).toBeHidden();
    await order(simulator, { fail: [] });
    const sent = asksFor(page, 'history/export');
    const loseReply = async (route: Route) => {
      await route.fetch();
      await route.abort();
    };
    await page.route(/history\/export$/, loseReply, { times: 1 });
    await expect(async () => {
      await send.click({ timeout: 1000 }).catch(() => {});
      await expect(taken).toBeVisible({ timeout: 2000 });
    }).toPass();
    const day = '2027-06-10';
    const wish = { typeIds: ['SOC', 'InverterTemp'], beginDate: day, endTDate: day };
    expect((await sent).postDataJSON()).toMatchObject(wish);
    await page.getByRole('button', { name: 'View Now' }).click();
    await expect(page.getByText('Hybrid inverter 2027-')).toBeVisible();
    await expect(page.getByText('In progress')).toBeVisible();
  });
});

test('a device that is silent today keeps its earlier days', async ({ page }) => {
  await logIn(page);
  await page.route(/power_generate.*date=2027-06-10/, async (route) => {
    const response = await route.fetch();
    const body = { legend: [], legendDesc: [], unit: [], data: [], xaxis: [], xaxisDesc: [] };
    await route.fulfill({ response, json: { ...(await response.json()), body } });
  });
  await openHistory(page, 'Hybrid inverter');
  await expect(page.getByText('No data')).toBeVisible();
  await page.getByRole('button', { name: 'Earlier' }).click();
  await expect(page.getByText('3 selected')).toBeVisible();
});
