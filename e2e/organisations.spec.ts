import type { Page, Route } from '@playwright/test';
import { emails, expect, logIn, loseAnswer, order, routeNext, test } from './fixtures';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const mark = (page: Page, role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name, exact: true });

async function openOrganisations(page: Page, account: string) {
  await logIn(page, account);
  await page.waitForFunction(`client.navigationRef.getCurrentRoute().name.startsWith('distributor')`);
  await page.evaluate(`client.navigationRef.navigate('org/management')`);
}

test('a director adds, changes, moves and deletes an organisation', async ({ page, simulator }) => {
  test.slow();
  const named = (name: string) => simulator.plant.organisations.find((each) => each.name === name);
  await openOrganisations(page, emails.director);
  await button(page, 'Open my organisation').click();

  await test.step('adds one below their own, once, though an answer is lost; a refused one keeps what was typed', async () => {
    await button(page, 'New organisation').click();
    await field(page, 'Organisation name').fill('West');
    await field(page, 'Contact name').fill('Wanda West');
    await field(page, 'Email').fill('west@example.com');
    await field(page, 'Street and number').fill('Westweg 1');
    await button(page, 'Country or region').click();
    await page.getByRole('searchbox').filter({ visible: true }).fill('Germany');
    await page.getByRole('radio', { name: /Germany/ }).click();
    await order(simulator, { fail: [{ path: '/organization/add', description: 'The name is taken' }] });
    await button(page, 'Done').click();
    await expect(page.getByText('The name is taken')).toBeVisible();
    await order(simulator, { fail: [] });
    await expect(field(page, 'Organisation name')).toHaveValue('West');
    const loseBoth = async (route: Route) => {
      await route.fetch();
      // Whether it was made can't be asked either: the next press finds it.
      await routeNext(page, '**/organization/org/tree/*', (next) => next.abort());
      await route.abort();
    };
    await routeNext(page, '**/organization/add?*', loseBoth);
    // A second press within a second is not taken.
    await expect(async () => {
      await button(page, 'Done')
        .click({ timeout: 500 })
        .catch(() => {});
      await expect(button(page, /^West/)).toBeVisible({ timeout: 1000 });
    }).toPass();
    expect(simulator.plant.organisations.filter(({ name }) => name === 'West')).toHaveLength(1);
    expect(named('West')).toMatchObject({ parentId: 'org-1', code: 'EX05', countryId: 'config.station.country.49' });
  });

  await test.step('renames it and puts it below another', async () => {
    await button(page, /^West/).click();
    await button(page, 'Edit organisation').click();
    await field(page, 'Organisation name').fill('Far West');
    await button(page, 'Parent organisation: Example Installers').click();
    await expect(mark(page, 'radio', 'Example Installers')).toBeChecked();
    await mark(page, 'radio', 'Example Installers South').click();
    await button(page, 'Confirm').click();
    await expect(field(page, 'Organisation name')).toHaveValue('Far West');
    await button(page, 'Done').click();
    await expect(page.getByRole('heading', { name: 'Organisation information' })).toBeVisible();
    await expect(page.getByText('Example Installers South').filter({ visible: true })).toBeVisible();
    expect(named('Far West')).toMatchObject({ parentId: 'org-3', contact: 'Wanda West', code: 'EX05' });
  });

  await test.step('deletes the one above with all that belongs to it', async () => {
    await button(page, 'Organisations').click();
    await page.getByRole('searchbox').filter({ visible: true }).fill('ex03');
    await button(page, /South/).click();
    await button(page, 'Edit organisation').click();
    await button(page, 'Delete organisation').click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await expect(button(page, 'Open my organisation')).toBeVisible();
    expect(simulator.plant.organisations.map(({ id }) => id)).toEqual(['org-1', 'org-2', 'org-4']);
    expect(simulator.plant.stations.some(({ facts }) => facts.organisationId === 'org-3')).toBe(false);
  });
});

test('who may do less is offered less, also while the own organisation is unknown', async ({ page, simulator }) => {
  await openOrganisations(page, emails.installer);
  await button(page, 'Open my organisation').click();
  await expect(button(page, 'Delete: Petra Plant')).toBeVisible();
  await expect(button(page, 'Delete: Dora Director')).toBeHidden();
  await expect(button(page, 'Edit organisation')).toBeHidden();
  // An arrow tells that there are more below.
  const arrow = (name: RegExp) => button(page, name).locator('[aria-hidden=true]');
  await expect(arrow(/^Example Installers North/)).toHaveCount(1);
  await expect(arrow(/^Example Installers South/)).toHaveCount(0);

  await order(simulator, { fail: [{ path: 'my_org/single', code: 'error.1' }] });
  await button(page, /^Example Installers North/).click();
  await expect(page.getByText('Nora North').filter({ visible: true }).first()).toBeVisible();
  await expect(button(page, 'Edit organisation')).toBeHidden();
  await expect(button(page, 'Reset password: Nora North')).toBeHidden();
});

test('a new account sees the stations that it was given', async ({ page, simulator }) => {
  await openOrganisations(page, emails.installer);
  await button(page, 'Open my organisation').click();
  await button(page, 'New account').click();
  await field(page, 'Account name').fill('Gina Guest');
  await field(page, 'Email').fill('gina@example.com');
  await button(page, 'Role').click();
  await page.getByText('Visitor', { exact: true }).last().click();
  await button(page, 'Done').click();
  await expect(page.getByText('Choose what this account can access')).toBeVisible();

  await button(page, 'Access').click();
  await mark(page, 'checkbox', 'Example Installers South').click();
  await button(page, /^Access by/).click();
  await page.getByText('Stations', { exact: true }).last().click();
  await button(page, 'Example Installers South').click();
  await mark(page, 'checkbox', 'Example Installers South').click();
  await mark(page, 'checkbox', 'Lake Cottage').click();
  await expect(mark(page, 'checkbox', 'Example Installers South')).toHaveAttribute('aria-checked', 'mixed');
  await button(page, 'OK').click();
  await loseAnswer(page, '**/organization/account/add?*');
  await button(page, 'Done').click();
  await expect(page.getByText('gina@example.com').filter({ visible: true })).toBeVisible();

  const guest = simulator.plant.accountOf('gina@example.com')!;
  const names = simulator.plant.stationsOf(guest).map(({ facts }) => facts.form.name);
  expect(names).not.toContain('Lake Cottage');
  expect(names.length).toBeGreaterThan(0);

  // What the page can't show is counted, and stays.
  const shown = guest.stationIds!;
  guest.stationIds = [...shown, 'elsewhere'];
  await page.reload();
  await page.waitForFunction('client.navigationRef.isReady()');
  await page.evaluate(`client.navigationRef.navigate('org/detail', { orgId: 'org-1' })`);
  await button(page, 'Edit: Gina Guest').click();
  await button(page, 'Access').click();
  await expect(page.getByText(`Total ${shown.length + 1} `)).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Done').click();
  await expect(page.getByText('gina@example.com').filter({ visible: true })).toBeVisible();
  expect([...guest.stationIds].sort()).toEqual([...shown, 'elsewhere'].sort());

  await button(page, 'Delete: Gina Guest').click();
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('gina@example.com');
  await loseAnswer(page, '**/organization/*/account/*/delete*');
  await question.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Deleted')).toBeVisible();
  // The question, which names her too, fades.
  await expect(page.getByText('gina@example.com')).toHaveCount(0);
  expect(simulator.plant.accountOf('gina@example.com')).toBeUndefined();
});
