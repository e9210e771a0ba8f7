/*
 * Drives the station form in a browser against a simulated plant and compares what the page shows
 * with what the simulator has stored. Helpers open the form, fill it in and pick an address; the
 * tests send it and read the result from simulator.plant. Failures and slow answers are switched
 * on with order and off again by a second call. The steps of the first test share one page and one
 * station, Hill 7, so they work only in the order given.
 */
import type { Page } from '@playwright/test';
import { stationIds } from '../simulator/plant/seedStations';
import { emails, expect, logIn, loseAnswer, order, routeNext, test } from './fixtures';

/**
 * The exact option counts for strings only; Playwright ignores it for a regular expression, so a
 * pattern needs its own anchors. Hidden matches are dropped, since a click fails when its locator
 * finds more than one element.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true });
const searchBox = (page: Page) => page.getByRole('searchbox').filter({ visible: true });

/** Buttons take one press a second. */
async function pressUntil(page: Page, name: string, outcome: () => Promise<void>) {
  // A press that misses is swallowed, as the button may be disabled, covered or already gone; only
  // the outcome decides. When the outcome fails the press is repeated, so the outcome has to be
  // something that stays true once reached.
  await expect(async () => {
    await button(page, name)
      .click({ timeout: 500 })
      .catch(() => {});
    await outcome();
  }).toPass();
}

async function openForm(page: Page, account: string) {
  await logIn(page, account);
  // As long as there is no current route, the pattern is tested against the text "undefined" and
  // does not match, so the wait goes on until the first page of an owner or an installer is there.
  await page.waitForFunction(`/^(owner|distributor)/.test(client.navigationRef.getCurrentRoute()?.name)`);
  await page.evaluate(`client.navigationRef.navigate('/station/create')`);
  // What is known of the user comes by itself.
  await expect(button(page, 'Country or region: Deutschland (Germany)')).toBeVisible();
}

async function fillIn(page: Page) {
  await field(page, 'Station name').fill('Hill 7');
  await button(page, 'Station type').click();
  await page.getByText('Residential', { exact: true }).last().click();
  await button(page, 'Currency').click();
  await searchBox(page).fill('eur');
  await page.getByRole('radio', { name: /^EUR/ }).click();
  // The comma is a decimal sign here: 6,6 is later expected as 6.6 in the field and as the number
  // 6.6 in the stored form.
  await field(page, 'PV capacity').fill('6,6');
  await field(page, 'Revenue per kWh').fill('0.08');
  await field(page, 'Cost per kWh').fill('0.32');
}

async function findAddress(page: Page, name: string) {
  await button(page, /^Station address/).click();
  await searchBox(page).fill(name);
  // The name goes into the pattern unescaped, so it must hold no special signs. Confirm is pressed
  // only when the full address shows, for Oslo a text with "Oslo, " in it.
  await button(page, new RegExp(`^${name}`)).click();
  await expect(page.getByText(`${name}, `)).toBeVisible();
  await button(page, 'Confirm').click();
}

test('an owner makes a station, which is the selected one until it is deleted', async ({ page, simulator }) => {
  test.setTimeout(120_000);
  const made = () => simulator.plant.stations.filter(({ facts }) => facts.form.name === 'Hill 7');
  const selected = () => page.evaluate('client.store.getState().user.ownerSelectStation.name');
  await openForm(page, emails.owner);

  await test.step('an unknown organisation keeps it from being made, and everything stays', async () => {
    await fillIn(page);
    await field(page, 'Organisation code').fill('EX99');
    await findAddress(page, 'Oslo');
    await pressUntil(page, 'Done', () => expect(page.getByText('This organisation code does not exist')).toBeVisible());
    await expect(field(page, 'PV capacity')).toHaveValue('6.6');
    expect(made()).toHaveLength(0);
  });

  await test.step('made while another page lay over the form, it is made once and in view', async () => {
    // Only the code is replaced; the other fields still hold what the step before typed, so this
    // send works only if the form outlived the refusal.
    await field(page, 'Organisation code').fill('EX02');
    await order(simulator, { delay: 1000 });
    // The locked field shows that the request is on its way. With answers a second late there is
    // time to lay the settings page over the form before the station is made.
    await pressUntil(page, 'Done', () => expect(field(page, 'Organisation code')).not.toBeEditable({ timeout: 1500 }));
    await page.evaluate(`client.navigationRef.navigate('/setting/mine')`);
    await expect(page.getByText('Created', { exact: true })).toBeVisible();
    await order(simulator, { delay: 0 });
    await page.evaluate('client.navigationRef.goBack()');
    await expect(page.getByText('Station created')).toBeVisible();
    expect(made()).toHaveLength(1);
    const { form, organisationId, ownerEmail } = made()[0].facts;
    expect({ organisationId, ownerEmail }).toEqual({ organisationId: 'org-2', ownerEmail: emails.owner });
    expect(form).toMatchObject({ address: 'Oslo, Norway', lat: 59.91, lon: 10.75, installedCapacity: 6.6 });
    await button(page, 'Skip').click();
    await expect(page.getByText('Hill 7').filter({ visible: true }).first()).toBeVisible();
    expect(await selected()).toBe('Hill 7');
  });

  await test.step('a wrong figure is not saved, and without its code it leaves the organisation', async () => {
    await page.evaluate(`client.navigationRef.navigate('owner/station/manage')`);
    await button(page, /Hill 7/).click();
    await field(page, 'Organisation code').fill('');
    await field(page, 'Battery capacity').fill('-5');
    await button(page, 'Done').click();
    await expect(page.getByRole('alert').filter({ visible: true })).toBeVisible();
    await field(page, 'Battery capacity').fill('5');
    // The 1500 ms outlast the second in which a button takes no further press, so the press of the
    // next round counts.
    await pressUntil(page, 'Done', () => expect(button(page, /Hill 7/)).toBeVisible({ timeout: 1500 }));
    expect(made()[0].facts).toMatchObject({ organisationId: '', form: { batteryCapacity: 5 } });
  });

  await test.step('deleted, it gives way to another one', async () => {
    await page.evaluate(`client.navigationRef.navigate('owner/station/manage')`);
    await button(page, /Hill 7/).click();
    await button(page, 'Delete station').focus();
    // Held, the key opens the question and does not answer it.
    for (let i = 0; i < 10; i++) await page.keyboard.down('Enter');
    // Repeated down calls without an up act as one held key with auto-repeat. The focus has to be
    // on Cancel by then, so that one more Enter would not delete.
    await page.keyboard.up('Enter');
    await expect(page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' })).toBeFocused();
    await order(simulator, { fail: [{ path: '/station/delete', description: 'Not now' }] });
    const confirm = page.getByRole('alertdialog').getByRole('button', { name: 'OK' });
    await confirm.click();
    await expect(page.getByText('Not now')).toBeVisible();
    await order(simulator, { fail: [] });
    // Its answer gets lost, and so does the question whether the station is still there.
    await loseAnswer(page, '**/station/delete/**');
    await routeNext(page, '**/station/myList*', (route) => route.abort());
    // Two rounds with different ends: this one looks into the simulator, where the station goes
    // although the page gets no answer; the next one presses on until the page shows the remaining
    // station. Failed clicks are ignored because the dialog may have closed by then.
    await expect(async () => {
      await confirm.click({ timeout: 500 }).catch(() => {});
      expect(made()).toHaveLength(0);
    }).toPass();
    await expect(async () => {
      await confirm.click({ timeout: 500 }).catch(() => {});
      await expect(button(page, /Sunny Lane 12/)).toBeVisible({ timeout: 500 });
    }).toPass();
    await expect.poll(selected).toBe('Sunny Lane 12');
  });
});

test('an installer makes a station for an owner, not for another installer', async ({ page, simulator }) => {
  test.setTimeout(120_000);
  await openForm(page, emails.installer);
  await fillIn(page);
  await findAddress(page, 'Berlin');
  await field(page, 'Owner’s email').fill('sam@example.com');
  await button(page, 'Organisation: Example Installers').click();
  await page.getByRole('radio', { name: 'Example Installers South', exact: true }).click();
  await button(page, 'Confirm').click();
  await pressUntil(page, 'Done', () =>
    expect(page.getByText('Please enter the email of an owner account')).toBeVisible(),
  );
  await field(page, 'Owner’s email').fill(emails.neighbour);
  // What is chosen on another page takes back nothing that was typed since.
  await button(page, /^Time zone/).click();
  // The chosen offset is stored as a key, config.station.timezone.3, which the end of the test
  // compares.
  await page.getByRole('radio', { name: 'UTC+02:00' }).click();
  await expect(field(page, 'Owner’s email')).toHaveValue(emails.neighbour);
  await pressUntil(page, 'Done', () => expect(page.getByText('Station created')).toBeVisible());
  await button(page, 'Skip').click();
  await expect(button(page, /^Hill 7/)).toBeVisible();

  const { facts } = simulator.plant.stations.at(-1)!;
  expect(facts).toMatchObject({ organisationId: 'org-3', ownerEmail: emails.neighbour });
  expect(facts.form).toMatchObject({ lat: 52.52, timeZoneId: 'config.station.timezone.3' });
});

test('a station is changed once it has been loaded', async ({ page, simulator }) => {
  const { facts } = simulator.plant.stations.find(({ id }) => id === stationIds.cottage)!;
  // The copy is taken before the form is saved, so the expectation below does not compare the
  // changed form with itself. imgUrl is left out and thus not compared.
  const { imgUrl: _, ...before } = facts.form;
  // Of stations that their owner made he stays the owner.
  facts.createdBy = 'BY_DISTRIBUTOR';
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await button(page, /^Lake Cottage/).click();
  await page.getByRole('tab', { name: 'Details' }).click();
  await order(simulator, { fail: [{ path: '/distributor/station/station/' }] });
  await button(page, 'Edit station').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await order(simulator, { fail: [] });
  await pressUntil(page, 'Try again', () => expect(field(page, 'Station name')).toBeVisible());
  await field(page, 'Station name').fill('Sea Cottage');
  await field(page, 'Owner’s email').fill('');
  await pressUntil(page, 'Done', () => expect(button(page, 'Edit station')).toBeVisible());
  await expect(page.getByText('Sea Cottage').filter({ visible: true }).first()).toBeVisible();
  expect(facts).toMatchObject({ ownerEmail: '', form: { ...before, name: 'Sea Cottage' } });
  await pressUntil(page, 'Back', () =>
    expect(page.getByRole('tab', { name: 'Overview', selected: true })).toBeVisible(),
  );
  await expect(page.getByRole('heading', { name: 'Sea Cottage' })).toBeVisible();
});

test('without a map service the address is typed', async ({ page, context }) => {
  await context.grantPermissions(['geolocation']);
  await page.addInitScript(() => {
    // The position is held back until the test dispatches "found", so that the state in between
    // can be checked: Confirm stays disabled while the location is sought, even with an address
    // typed.
    navigator.geolocation.getCurrentPosition = (tell) => {
      const coords = { longitude: 7.8, latitude: 48.1 };
      addEventListener('found', () => tell({ coords } as GeolocationPosition));
    };
    let given = {};
    // An accessor catches whatever the page assigns to deskSettings and keeps a copy with
    // MAP_STYLE replaced. It has to exist before the page's own scripts run, which addInitScript
    // sees to.
    Object.defineProperty(globalThis, 'deskSettings', {
      get: () => given,
      set: (settings) => {
        given = { ...settings, MAP_STYLE: '' };
      },
    });
  });
  await openForm(page, emails.owner);
  await button(page, 'Station address').click();
  await field(page, 'Station address').fill('Feldweg 3, Freiburg');
  await button(page, 'Use my location').click();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await page.evaluate(`dispatchEvent(new Event('found'))`);
  await expect(page.getByText('48.1000, 7.8000')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Station address: Feldweg 3, Freiburg')).toBeVisible();
});
