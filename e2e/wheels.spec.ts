/*
 * Drives the gallery's pickers and lists in a browser as a user would, by keys, mouse wheel and
 * dragging. The first test follows one date through three ways of turning the wheels; the other
 * two check how a list loads its pages and keeps its scroll position.
 */
import { expect, type Page, test } from './galleryFixtures';

const wheel = (page: Page, name: string) => page.getByRole('slider', { name, exact: true });

/**
 * Takes the texts in the order year, month, day, and matches them to the wheels by position.
 */
async function expectDate(page: Page, ...texts: string[]): Promise<void> {
  for (const [i, name] of ['Year', 'Month', 'Day'].entries()) {
    await expect(wheel(page, name)).toHaveAttribute('aria-valuetext', texts[i]);
  }
}

test('wheels turn by arrow keys, mouse wheel and mouse, and rest on a row', async ({ page }) => {
  await page.goto('/?section=pickers');
  await page.getByRole('button', { name: 'DateTimePicker, YYYY-MM-DD with limits' }).click();
  await expectDate(page, '2026', '03', '31');

  await wheel(page, 'Month').focus();
  await page.keyboard.press('ArrowUp');
  // February 2026 has 28 days, so the day falls back from 31 to 28.
  await expectDate(page, '2026', '02', '28');

  await wheel(page, 'Year').hover();
  await page.mouse.wheel(0, -100);
  // One notch upwards is one row back, from 2026 to 2025.
  await expectDate(page, '2025', '02', '28');

  const { x, y } = (await wheel(page, 'Day').boundingBox())!;
  // The drag starts 20 px inside the wheel and runs 120 px down. Pulling down brings earlier rows,
  // so 28 becomes 26, and the part of a third row does not count.
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  // Two rows and a little of the third.
  await page.mouse.move(x + 20, y + 140, { steps: 5 });
  await page.mouse.up();
  await expectDate(page, '2025', '02', '26');

  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByText('{"value":["2025","02","26"]}')).toBeVisible();
});

test('a list asks for one further page each time it is moved to its end', async ({ page }) => {
  await page.goto('/?section=lists');
  // Without exact, 'Station 1' would also match 'Station 10' and the others that begin with it.
  const station = (number: number) => page.getByText(`Station ${number}`, { exact: true });
  await station(1).locator('xpath=ancestor::*[@role="button"]').focus();

  // Each press must show the last row loaded so far and bring in the next page: after the first,
  // row 10 is in view and row 11 exists.
  for (const rows of [10, 20, 30]) {
    await page.keyboard.press('End');
    await expect(station(rows)).toBeInViewport();
    await expect(station(rows + 1)).toBeAttached();
    // Were a second page asked for, the next press would lead beyond the next one.
    await page.waitForTimeout(700);
  }
  await page.keyboard.press('End');
  await expect(page.getByText('End of the list')).toBeInViewport();
});

test('a list of rows of any height keeps its place while another page covers it', async ({ page }) => {
  await page.goto('/?section=lists');
  await page.getByText('Station 1', { exact: true }).hover();
  // The list grows while it is scrolled, so one turn of the wheel may stop short. The block turns
  // it again until Station 40 shows, giving each try 700 ms.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('Station 40')).toBeInViewport({ timeout: 700 });
  }).toPass();
  await page.mouse.wheel(0, -500);
  const row = page.getByText('Station 31');
  await expect(row).toBeInViewport();
  const before = await row.boundingBox();

  // Hides or shows the whole app, as a covering page would. The value is handed over as an
  // argument because the inner function runs in the browser, where display is out of reach.
  const cover = (display: string) =>
    page.evaluate((value) => {
      document.getElementById('root')!.style.display = value;
      // The list learns of its size with the next frames.
      return new Promise<void>((resolve) => setTimeout(resolve, 200));
    }, display);
  await cover('none');
  await cover('flex');
  // Compares position and size, so a list that went back to its top while hidden would fail.
  expect(await row.boundingBox()).toEqual(before);
});
