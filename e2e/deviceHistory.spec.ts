import type { Page } from '@playwright/test';
import { expect, logIn, order, test } from './fixtures';

const noon = Date.UTC(2027, 5, 10, 10);

test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

async function openHistory(page: Page, device: string) {
  await page.evaluate("client.navigationRef.navigate('owner/device')");
  await page.getByText(device, { exact: true }).click();
  await page.getByRole('tab', { name: 'History' }).click();
}

const asksFor = (page: Page, part: string) => page.waitForRequest((request) => request.url().includes(part));

test('the history of an inverter, from its chart to a file', async ({ page, simulator }) => {
  await logIn(page);
  await openHistory(page, 'Hybrid inverter');
  const problem = page.getByRole('alert').filter({ hasText: 'could not be loaded' });

  await test.step('a day that fails is told of and can be had again', async () => {
    await expect(page.getByText('3 selected')).toBeVisible();
    await order(simulator, { fail: [{ path: 'power_generate', code: 'error.1', description: 'Disturbed' }] });
    await page.getByRole('button', { name: 'Earlier' }).click();
    await expect(problem).toBeVisible();
    await expect(page.getByText('09.06.2027')).toBeVisible();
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
    await full.getByRole('button', { name: 'Earlier' }).click();
    await asked;
    await full.getByRole('button', { name: 'Export data' }).click();
    await expect(page.getByRole('checkbox', { name: 'SOC(%)' })).toBeChecked();
    await expect(page.getByRole('checkbox', { name: 'Battery', exact: true })).toHaveAttribute('aria-checked', 'mixed');
  });

  await test.step('a refused order is none; a taken one is among the exports', async () => {
    const send = page.getByRole('button', { name: 'Export data' });
    const taken = page.getByText('The export has started');
    await order(simulator, { fail: [{ path: 'history/export', code: 'error.1', description: 'No room' }] });
    await send.click();
    await expect(page.getByText('No room')).toBeVisible();
    await expect(taken).toBeHidden();
    await order(simulator, { fail: [] });
    await expect(async () => {
      await send.click({ timeout: 1000 });
      await expect(taken).toBeVisible({ timeout: 2000 });
    }).toPass();
    await page.getByRole('button', { name: 'View Now' }).click();
    await expect(page.getByText('Hybrid inverter 2027-')).toBeVisible();
    await expect(page.getByText('In progress')).toBeVisible();
  });
});
