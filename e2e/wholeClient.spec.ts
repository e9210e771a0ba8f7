import type { Locator, Page, Route } from '@playwright/test';
import { installerPassword } from '../simulator/plant/InverterRegisters';
import { clearPassword, emails, expect, logIn, order, submitLogin, test } from './fixtures';
import { serials } from './visits/serials';

const minute = 60_000;
const noon = Date.UTC(2027, 5, 10, 10);

//test.describe.configure({ timeout: 3 * minute });
test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

const seen = { visible: true };
/** A page that was left stays for a moment. */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter(seen).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).filter(seen);
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).filter(seen).last();

/** Buttons take one press a second. */
const press = (control: Locator, result: Locator, { visible } = seen) =>
  expect(async () => {
    // The page may have gone on since.
    await control.click({ timeout: 1000 }).catch(() => {});
    await expect(result).toBeVisible({ visible, timeout: 5000 });
  }).toPass();

/** What a station's form needs besides its names. */
async function fillInStation(page: Page, place: string) {
  await button(page, 'Station address').click();
  await page.getByRole('searchbox').filter(seen).fill(place);
  await button(page, new RegExp(`^${place}`)).click();
  await button(page, 'Confirm').click();
  await expect(button(page, new RegExp(`^Station address: ${place}`))).toBeVisible();
  await button(page, 'Station type').click();
  await page.getByText('Residential', { exact: true }).last().click();
  await button(page, 'Currency').click();
  await page.getByRole('searchbox').filter(seen).fill('eur');
  await page.getByRole('radio', { name: /^EUR/ }).click();
  const figures = { 'PV capacity': '9.8', 'Battery capacity': '10', 'Profit per kWh': '0.08', 'Cost per kWh': '0.32' };
  for (const [name, figure] of Object.entries(figures)) await field(page, name).fill(figure);
}

async function logInAsInstaller(page: Page) {
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
}

/** The installer has a device's settings before him once he has agreed to what is said about them. */
async function openParameters(page: Page, category: string) {
  await button(page, 'Parameters').click();
  await page.getByRole('checkbox', { name: 'I have read and agree to the above.' }).click();
  await button(page, 'Confirm').click();
  await button(page, category).click();
}

test('an inverter out of its box becomes a station that its owner finds running', async ({ page, simulator }) => {
  await test.step('the installer makes the station for somebody who has never logged in', async () => {
    await logInAsInstaller(page);
    await button(page, 'New station').click();
    await field(page, 'Owner’s email').fill(emails.newcomer);
    await field(page, 'Station name').fill('Garden 4');
    await fillInStation(page, 'Freiburg');
    await press(button(page, 'Done'), page.getByText('Station created'));
  });

  await test.step('and adds what the label names, with the meter found beside it', async () => {
    await press(button(page, 'Add device'), button(page, 'Inverter'));
    await button(page, 'Inverter').click();
    await field(page, 'Serial number').fill('A110250000130048');
    await field(page, 'Check Code').fill('480130');
    await field(page, 'Device name').fill('Tool shed');
    await press(button(page, 'Confirm'), button(page, 'Edit device: #2'));
    await button(page, 'Edit device: #2').click();
    await page.getByText('Meter use').click();
    await page.getByRole('radio', { name: 'Grid meter' }).click();
    await press(button(page, 'Confirm'), page.getByText('Grid meter'));
    await press(button(page, 'Done'), button(page, /Tool shed A110250000130048/));
  });

  await test.step('which runs', async () => {
    await order(simulator, { clock: { time: noon + 60 * minute } });
    await tab(page, 'Overview').click();
    await expect(button(page, /^PV power: [1-9]/)).toBeVisible();
    await press(button(page, 'Back'), button(page, 'Garden 4'));
  });

  await test.step('as its owner finds at his first login', async () => {
    await tab(page, 'Settings').click();
    await button(page, 'Account').click();
    await press(button(page, 'Log out'), page.getByRole('heading', { name: 'Sign In' }));
    await submitLogin(page, emails.newcomer);
    await button(page, 'Next').click();
    await field(page, 'New password').fill('Cloudy-day2');
    await field(page, 'Repeat new password').fill('Cloudy-day2');
    await button(page, 'OK').click();
    await expect(field(page, 'Password')).toHaveValue('Cloudy-day2');
    await submitLogin(page, emails.newcomer, 'Cloudy-day2');
    await expect(button(page, 'Garden 4')).toBeVisible();
    await expect(page.getByText('Normal', { exact: true })).toBeVisible();
    await expect(button(page, /^PV power: [1-9]/)).toBeVisible();
    await tab(page, 'Devices').click();
    await expect(button(page, /Tool shed .* Production today [1-9]/)).toBeVisible();
  });
});

test('an alarm leads to what repairs it, and is then over wherever it is told of', async ({ page, simulator }) => {
  const { device } = simulator.plant.device(({ serial }) => serial === serials.ownBattery)!;
  device.incidents.push({ id: 'damp', kind: 'fault', code: 'E04', from: noon - 10 * minute, to: null });
  const message = button(page, /^Low insulation resistance/);
  await logInAsInstaller(page);

  await test.step('the message tells the cause and what to do', async () => {
    await tab(page, 'Overview').click();
    await button(page, 'Messages').click();
    await button(page, /^Alarm messages/).click();
    await message.click();
    await expect(page.getByText('A PV string has contact with the earth.')).toBeVisible();
    await expect(page.getByText(/Then restart the device/)).toBeVisible();
    await expect(page.getByText('Active', { exact: true })).toBeVisible();
  });

  await test.step('which is done at the device', async () => {
    await button(page, 'Device details').click();
    await expect(page.getByText('Fault', { exact: true })).toBeVisible();
    await openParameters(page, 'Maintenance');
    await press(button(page, 'Restart'), button(page, 'OK'));
    await button(page, 'OK').click();
    await expect(page.getByText('Command sent')).toBeVisible();
  });

  await test.step('the device works again and has no alarm', async () => {
    await press(button(page, 'Back'), button(page, 'Operation log'));
    await press(button(page, 'Back'), tab(page, 'Alarms'));
    await expect(page.getByText('Normal', { exact: true }).filter(seen).first()).toBeVisible();
    await tab(page, 'Alarms').click();
    await expect(tab(page, /Active$/)).toHaveText('0Active');
    await press(button(page, 'Back'), message);
    await message.click();
    await expect(page.getByText('Repaired automatically')).toBeVisible();
  });
});

test('a setting is the same in both interfaces and at the device itself', async ({ page, browser }) => {
  const limit = (each: Page) => each.getByRole('switch', { name: 'Import limit' }).filter(seen);
  const power = (each: Page) => field(each, 'Max. import power');
  const send = async (each: Page, outcome: RegExp) => {
    const progress = each.getByRole('heading', { name: 'Progress' });
    await press(button(each, 'Confirm'), progress);
    await expect(each.getByText(outcome)).toBeVisible({ timeout: 20_000 });
    await press(button(each, 'Confirm'), progress, { visible: false });
  };
  const [older, atDevice] = [await browser.newPage(), await browser.newPage()];

  await test.step('changed in the current interface', async () => {
    await logInAsInstaller(page);
    await button(page, 'Lake Cottage').click();
    await tab(page, 'Devices').click();
    await openParameters(page, 'Power control');
    await limit(page).click();
    await power(page).fill('12');
    await send(page, /^Total 2, Succe\w+ 2$/);
  });

  await test.step('it is found in the older one', async () => {
    await older.goto('/');
    await older.waitForFunction('client.navigationRef.isReady()');
    // No page leads there.
    await older.evaluate("client.navigationRef.navigate('/pages/loading/index')");
    await field(older, 'Email').fill(emails.installer);
    await field(older, 'Password').fill(clearPassword);
    await button(older, 'Log in').click();
    await tab(older, 'Stations').click();
    await button(older, 'Lake Cottage').click();
    await tab(older, 'Devices').click();
    await button(older, 'Parameters').click();
    await older.getByRole('checkbox', { name: 'I have read and accept' }).click();
    await button(older, 'Next').click();
    await button(older, 'Battery parameters').click();
    await expect(limit(older)).toBeChecked();
    await expect(power(older)).toHaveValue('12.0');
  });

  await test.step('and at the device, where it is changed back', async () => {
    await atDevice.goto('/');
    await atDevice.getByRole('link', { name: 'Connect locally' }).click();
    await button(atDevice, 'Wi-Fi connection').click();
    await button(atDevice, /SIM-A/).click();
    await field(atDevice, 'Password').fill(installerPassword);
    await button(atDevice, 'Sign In').click();
    await tab(atDevice, 'Settings').click();
    await button(atDevice, 'Power control').click();
    await expect(power(atDevice)).toHaveValue('12.0');
    await limit(atDevice).click();
    await send(atDevice, /^Total 1, Succe\w+ 1$/);
  });

  await test.step('which both interfaces show', async () => {
    for (const each of [page, older]) {
      await expect(limit(each)).toBeChecked();
      await button(each, 'Refresh').press('Enter');
      await expect(limit(each)).not.toBeChecked();
      await expect(power(each)).toBeHidden();
    }
  });
});

test('an hour without the cloud loses nothing, and does nothing twice', async ({ page: list, simulator }) => {
  const { plant } = simulator;
  const isAway = { fail: [{ path: '/', status: 503 }] };
  const problem = (each: Page) => each.getByText('This could not be loaded.').filter(seen);
  const limit = (each: Page) => field(each, 'On-grid End SOC');
  const made = () => plant.stations.filter(({ facts }) => facts.form.name === 'Hill 7');
  const openAnother = async () => {
    const page = await list.context().newPage();
    await page.goto('/');
    await button(page, 'Close').click();
    return page;
  };
  await list.clock.install();
  await logInAsInstaller(list);
  const [station, form, settings] = [await openAnother(), await openAnother(), await openAnother()];

  await test.step('a station is open, a list half read, a form half filled, a setting on its way', async () => {
    await button(station, 'Lake Cottage').click();
    await expect(button(station, 'PV power: 3.39 kW')).toBeVisible();
    await tab(list, 'Alarms').click();
    await tab(list, /All$/).click();
    await expect(button(list, /^Arc fault/)).toBeVisible();
    await button(form, 'New station').click();
    await field(form, 'Station name').fill('Hill 7');
    await expect(button(form, /^Organisation: /)).toBeVisible();

    await button(settings, 'Lake Cottage').click();
    await tab(settings, 'Devices').click();
    await openParameters(settings, 'Basic parameters');
    await limit(settings).fill('25');
    await settings.route('**/iot/direct/sendCmd', async (route) => {
      const response = await route.fetch();
      await order(simulator, isAway);
      await route.fulfill({ response });
    });
    await press(button(settings, 'Confirm'), settings.getByRole('heading', { name: 'Progress' }));
  });

  await test.step('then the cloud is away, and nothing is told as done', async () => {
    await expect(settings.getByText(/^Total 1, Succe\w+ 0, Fail\w* 1$/)).toBeVisible({ timeout: 20_000 });
    await press(button(settings, 'Confirm'), problem(settings));
    await expect(limit(settings)).toHaveValue('25');
    await fillInStation(form, 'Oslo');
    await press(button(form, 'Done'), form.getByText('The server has a fault.'));
    await expect(button(form, 'Done')).toBeEnabled();
    await list.mouse.move(195, 500);
    await expect(async () => {
      await list.mouse.wheel(0, 3000);
      await expect(problem(list)).toBeVisible({ timeout: 300 });
    }).toPass();
    await list.clock.fastForward(60 * minute);
    await expect(problem(station).first()).toBeVisible();
    await expect(button(station, 'PV power: 3.39 kW')).toBeVisible();
  });

  await test.step('and when it is back, everything goes on', async () => {
    await order(simulator, { fail: [], clock: { time: noon + 60 * minute } });
    await list.clock.fastForward(minute);
    await expect(problem(station)).toHaveCount(0);
    await expect(button(station, 'PV power: 3.64 kW')).toBeVisible();

    await button(list, 'Try again').click();
    await expect(async () => {
      await list.mouse.wheel(0, 3000);
      await expect(list.getByText('End of the list').filter(seen)).toBeVisible({ timeout: 300 });
    }).toPass();

    // The first answer gets lost once more.
    const lose = async (route: Route) => {
      await route.fetch();
      await route.abort();
    };
    await form.route('**/distributor/station/add*', lose, { times: 1 });
    await press(button(form, 'Done'), form.getByText('Station created'));
    expect(made()).toHaveLength(1);

    await button(settings, 'Try again').click();
    await expect(limit(settings)).toHaveValue('25.0');
    await expect(button(settings, 'Confirm')).toBeDisabled();
    expect(plant.operations).toHaveLength(1);
  });
});
