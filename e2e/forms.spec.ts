import { expect, type Page, test } from './galleryFixtures';

const open = (page: Page, language: string) => page.goto(`/?section=forms&language=${language}`);

const record = async (page: Page) => JSON.parse((await page.getByTestId('record').textContent()) || '{}');

/** Goes on from control to control until this one has the focus. */
async function tabTo(page: Page, name: string) {
  // A page that slides in takes a moment to be there.
  await expect(page.getByText(name).or(page.getByLabel(name)).last()).toBeVisible();
  for (let presses = 0; presses < 60; presses++) {
    await page.keyboard.press('Tab');
    const focused = await page.evaluate(() => {
      const element = document.activeElement;
      return element?.getAttribute('aria-label') ?? element?.textContent ?? '';
    });
    if (focused.startsWith(name)) return;
  }
  throw new Error(`${name} cannot be reached by keyboard`);
}

test('a form is filled, corrected and confirmed by keyboard alone, in German', async ({ page }) => {
  await open(page, 'de');
  const write = async (name: string, text: string) => {
    await tabTo(page, name);
    await page.keyboard.press('ControlOrMeta+a');
    await page.keyboard.type(text);
  };
  const press = async (name: string) => {
    await tabTo(page, name);
    await page.keyboard.press('Enter');
  };

  await write('PV-Nennleistung', '12x');
  await press('Fertig');
  await expect(page.getByRole('alert')).toHaveText([
    'Anlagenname erforderlich',
    'Kosten je kWh erforderlich',
    'Bitte eine Zahl eingeben',
    'Betriebsart erforderlich',
    'Land oder Region erforderlich',
  ]);
  await expect(page.getByTestId('record')).toBeEmpty();

  await write('Anlagenname', 'Sonnenhof');
  await write('Kosten je kWh', '0,2875');
  await write('PV-Nennleistung', '12,5');
  await press('Betriebsart');
  await press('Allgemeiner Modus');
  await press('Land oder Region');
  await press('Germany');
  await expect(page.getByRole('alert')).toHaveCount(0);
  // The button takes one press a second.
  await page.waitForTimeout(1000);
  await press('Fertig');

  expect(await record(page)).toEqual({
    name: 'Sonnenhof',
    price: '0.2875',
    capacity: '12.5',
    limited: false,
    mode: 0,
    region: { text: 'Germany', value: 'de' },
  });
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('the text typed last is in the record, and what was chosen is seen', async ({ page }) => {
    await open(page, 'en');
    await page.getByText('edit', { exact: true }).tap();
    await page.getByRole('button', { name: 'Work mode' }).tap();
    await page.getByRole('radio', { name: 'Economic mode' }).tap();
    await expect(page.getByRole('button', { name: 'Work mode' })).toContainText('Economic mode');
    await page.getByRole('switch', { name: 'Import limit' }).tap();
    await page.getByRole('textbox', { name: 'Cost per kWh' }).fill('0.3');
    await page.getByRole('button', { name: 'Done' }).tap();

    expect(await record(page)).toMatchObject({ name: 'Sonnenhof', price: '0.3', limited: false, mode: 1 });
  });
});

test('the cross empties the search box of a filter', async ({ page }) => {
  await page.goto('/?section=filters');
  const box = page.getByRole('searchbox').first();
  await box.fill('A1');
  await page.getByRole('button', { name: 'Clear' }).click();
  await page.keyboard.type('B2');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('status').first()).toHaveText('{"search":"B2"}');
  await expect(box).toHaveValue('B2');
});

test('a refused form shows its first error', async ({ page }) => {
  await open(page, 'en');
  const name = page.getByRole('textbox', { name: 'Station name' });
  await page.getByRole('button', { name: 'Done' }).scrollIntoViewIfNeeded();
  await expect(name).not.toBeInViewport();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(name).toBeInViewport();
});
