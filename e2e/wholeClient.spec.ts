/*
 * Runs three long stories through the client against the simulated plant: setting up a station,
 * repairing an alarm, and changing one setting from three places. Each test is a chain of steps in
 * which a later step relies on the page and data the earlier ones left, so the steps cannot be
 * reordered or run alone. The simulator's clock is set before each test, which keeps the readings
 * independent of the real time of day.
 */
import type { Page } from '@playwright/test';
import { installerPassword } from '../simulator/plant/InverterRegisters';
import { clearPassword, emails, expect, order, submitLogin, test } from './fixtures';
import { button, field, fillInStation, logInAsInstaller, openParameters, press, seen, tab } from './installerSteps';
import { serials } from './visits/serials';

const minute = 60_000;
/**
 * Months count from zero, so this is 10 June 2027 at 10:00 UTC, which is 12:00 in Central European
 * Summer Time.
 */
const noon = Date.UTC(2027, 5, 10, 10);

// Sets the limit for each test, not for the three together.
test.describe.configure({ timeout: 3 * minute });
// With speed 0 the clock stands still, so time passes only where a test orders it.
test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

test('an inverter out of its box becomes a station that its owner finds running', async ({ page, simulator }) => {
  await test.step('the installer makes the station for somebody who has never logged in', async () => {
    await logInAsInstaller(page);
    await button(page, 'New station').click();
    // The same address logs in later in this test, which is how the new station reaches its owner.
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
    // One device was entered by hand, so a second entry, #2, shows that the meter was found with
    // it.
    await press(button(page, 'Confirm'), button(page, 'Edit device: #2'));
    await button(page, 'Edit device: #2').click();
    await page.getByText('Meter use').click();
    await page.getByRole('radio', { name: 'Grid meter' }).click();
    await press(button(page, 'Confirm'), page.getByText('Grid meter'));
    // One pattern covers name and serial, so both have to stand on the same button.
    await press(button(page, 'Done'), button(page, /Tool shed.* A110250000130048/));
  });

  await test.step('which runs', async () => {
    // Moves the clock on to 11:00 UTC, so the new station has an hour of daylight behind it before
    // power and production are checked.
    await order(simulator, { clock: { time: noon + 60 * minute } });
    await tab(page, 'Overview').click();
    // The first digit must not be zero, so '0' fails, and so would '0.4'.
    await expect(button(page, /^PV power: [1-9]/)).toBeVisible();
    await press(button(page, 'Back'), button(page, /^Garden 4/));
  });

  await test.step('as its owner finds at his first login', async () => {
    await tab(page, 'Settings').click();
    await button(page, 'Account').click();
    await press(button(page, 'Log out'), page.getByRole('heading', { name: 'Sign In' }));
    await submitLogin(page, emails.newcomer);
    await button(page, 'Next').click();
    // The first login leads to choosing a password, and both fields need the same one.
    await field(page, 'New password').fill('Cloudy-day2');
    await field(page, 'Repeat new password').fill('Cloudy-day2');
    await button(page, 'OK').click();
    // The login form comes back with the new password already filled in.
    await expect(field(page, 'Password')).toHaveValue('Cloudy-day2');
    await submitLogin(page, emails.newcomer, 'Cloudy-day2');
    await expect(button(page, /^Garden 4/)).toBeVisible();
    await expect(page.getByText('Normal', { exact: true })).toBeVisible();
    await expect(button(page, /^PV power: [1-9]/)).toBeVisible();
    await tab(page, 'Devices').click();
    // Checks the day's production on the device's own button, again with a first digit above zero.
    await expect(button(page, /Tool shed.* Production today [1-9]/)).toBeVisible();
  });
});

test('an alarm leads to what repairs it, and is then over wherever it is told of', async ({ page, simulator }) => {
  // Reaches into the simulator's plant directly instead of going through the client. If no device
  // had this serial, the destructuring would throw here.
  const { device } = simulator.plant.device(({ serial }) => serial === serials.ownBattery)!;
  // The fault began ten minutes before noon and, with to set to null, is still open. It is in
  // place before the login, so the client meets it from the start.
  device.incidents.push({ id: 'damp', kind: 'fault', code: 'E04', from: noon - 10 * minute, to: null });
  // A locator searches anew at each use, so this one serves both for the open alarm and, after the
  // restart, for the repaired one.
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
    // Restart asks for confirmation first; the command goes out with the OK on the next line.
    await press(button(page, 'Restart'), button(page, 'OK'));
    await button(page, 'OK').click();
    await expect(page.getByText('Command sent')).toBeVisible();
  });

  await test.step('the device works again and has no alarm', async () => {
    // Goes back one screen at a time, first to the one with the operation log, then to the device
    // with its alarms tab.
    await press(button(page, 'Back'), button(page, 'Operation log'));
    await press(button(page, 'Back'), tab(page, 'Alarms'));
    // More than one element can read 'Normal'; first keeps the locator to a single match, as the
    // assertion requires.
    await expect(page.getByText('Normal', { exact: true }).filter(seen).first()).toBeVisible();
    await tab(page, 'Alarms').click();
    // Count and label are joined without a space, so no active alarm reads '0Active'. The locator
    // matches only the end, so another count would be found and reported as a wrong text.
    await expect(tab(page, /Active$/)).toHaveText('0Active');
    await press(button(page, 'Back'), message);
    // Opens the same message as before, which now tells of the repair instead of being active.
    await message.click();
    await expect(page.getByText('Repaired automatically')).toBeVisible();
  });
});

test('a setting is the same in both interfaces and at the device itself', async ({ page, browser }) => {
  // These helpers take the page as an argument because the same controls are checked in three
  // browser pages.
  const limit = (each: Page) => each.getByRole('switch', { name: 'Import limit' }).filter(seen);
  const power = (each: Page) => field(each, 'Max. import power');
  // Confirm opens the progress dialog, the outcome must appear within 20 seconds, and a second
  // Confirm closes the dialog again. The caller gives the outcome it expects, as it depends on how
  // many values were changed.
  const send = async (each: Page, outcome: RegExp) => {
    const progress = each.getByRole('heading', { name: 'Progress' });
    await press(button(each, 'Confirm'), progress);
    await expect(each.getByText(outcome)).toBeVisible({ timeout: 20_000 });
    await press(button(each, 'Confirm'), progress, { visible: false });
  };
  // Each newPage of the browser gets a context of its own, so the three pages share no storage and
  // can be logged in separately.
  const [older, atDevice] = [await browser.newPage(), await browser.newPage()];

  await test.step('changed in the current interface', async () => {
    await logInAsInstaller(page);
    await button(page, /^Lake Cottage/).click();
    await tab(page, 'Devices').click();
    await openParameters(page, 'Power control');
    await limit(page).click();
    await power(page).fill('12');
    // Switch and power were both changed, hence a total of 2, and the successes must equal it.
    await send(page, /^Total 2, Succe\w+ 2$/);
  });

  await test.step('it is found in the older one', async () => {
    await older.goto('/');
    // The navigator has to be ready before the next call, since it cannot navigate earlier. Both
    // expressions are strings, evaluated in the page where client exists.
    await older.waitForFunction('client.navigationRef.isReady()');
    // No page leads there.
    await older.evaluate("client.navigationRef.navigate('/pages/loading/index')");
    await field(older, 'Email').fill(emails.installer);
    await field(older, 'Password').fill(clearPassword);
    await button(older, 'Log in').click();
    await tab(older, 'Stations').click();
    await button(older, /^Lake Cottage/).click();
    await tab(older, 'Devices').click();
    await button(older, /^Parameters/).click();
    await older.getByRole('checkbox', { name: 'I have read and accept' }).click();
    await button(older, 'Next').click();
    await button(older, 'Battery parameters').click();
    await expect(limit(older)).toBeChecked();
    // The 12 typed in the other interface comes back as '12.0', so this is the stored value in the
    // field's own format.
    await expect(power(older)).toHaveValue('12.0');
  });

  await test.step('and at the device, where it is changed back', async () => {
    await atDevice.goto('/');
    await atDevice.getByRole('link', { name: 'Direct connection' }).click();
    await button(atDevice, 'Wi-Fi connection').click();
    await button(atDevice, /SIM-A/).click();
    // The inverter has its own installer password, taken from the simulator's registers, apart
    // from the account password used above.
    await field(atDevice, 'Password').fill(installerPassword);
    await button(atDevice, 'Sign In').click();
    await tab(atDevice, 'Settings').click();
    await button(atDevice, 'Power control').click();
    await expect(power(atDevice)).toHaveValue('12.0');
    // Turns the limit off again and leaves the power alone, so the outcome on the next line is a
    // total of 1.
    await limit(atDevice).click();
    await send(atDevice, /^Total 1, Succe\w+ 1$/);
  });

  await test.step('which both interfaces show', async () => {
    for (const each of [page, older]) {
      // Both pages still stand where their steps left them and show the old state. Checking that
      // first proves that it is the refresh which brings the change made at the device.
      await expect(limit(each)).toBeChecked();
      await button(each, 'Refresh').press('Enter');
      await expect(limit(each)).not.toBeChecked();
      // The power field is shown only while the limit is on.
      await expect(power(each)).toBeHidden();
    }
  });
});
