import type { Page } from '@playwright/test';
import { stationIds } from '../simulator/plant/seedStations';
import { expect, loseAnswer, order, test } from './fixtures';
import { button, field, fillInStation, logInAsInstaller, openParameters, press, seen, tab } from './installerSteps';

const minute = 60_000;
const noon = Date.UTC(2027, 5, 10, 10);

test.setTimeout(5 * minute);
test.beforeEach(({ simulator }) => order(simulator, { clock: { time: noon, speed: 0 } }));

test('an hour without the cloud loses nothing, and does nothing twice', async ({ page: list, simulator }) => {
  const { plant } = simulator;
  const isAway = { fail: [{ path: '/', status: 503 }] };
  const problem = (each: Page) => each.getByText('This could not be loaded.').filter(seen);
  const limit = (each: Page) => field(each, 'On-grid End SOC');
  const cottage = plant.stations.find(({ id }) => id === stationIds.cottage)!;
  const production = () => button(station, `PV power: ${(cottage.now!.pv / 1000).toFixed(2)} kW`);
  const made = () => plant.stations.filter(({ facts }) => facts.form.name === 'Hill 7');
  const openAnother = async () => {
    const page = await list.context().newPage();
    await page.goto('/');
    await button(page, 'Close').click();
    return page;
  };
  await logInAsInstaller(list);
  const [station, form, settings] = [await openAnother(), await openAnother(), await openAnother()];

  await test.step('a station is open, a list half read, a form half filled, a setting on its way', async () => {
    await button(station, /^Lake Cottage/).click();
    await expect(production()).toBeVisible();
    await tab(list, 'Alarms').click();
    await tab(list, /All$/).click();
    await expect(button(list, /^Arc fault/)).toBeVisible();
    await button(form, 'New station').click();
    await field(form, 'Station name').fill('Hill 7');
    await expect(button(form, /^Organisation: /)).toBeVisible();

    await button(settings, /^Lake Cottage/).click();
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
    await expect(settings.getByText(/Not confirmed: /)).toBeVisible({ timeout: 20_000 });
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
    await expect(production()).toBeVisible();
  });

  await test.step('and when it is back, everything goes on', async () => {
    await order(simulator, { fail: [], clock: { time: noon + 60 * minute } });
    await list.clock.fastForward(minute);
    await expect(problem(station)).toHaveCount(0);
    await expect(production()).toBeVisible();

    await expect(async () => {
      await list.mouse.wheel(0, 3000);
      await expect(list.getByText('End of the list').filter(seen)).toBeVisible({ timeout: 300 });
    }).toPass();

    // The first answer gets lost once more.
    await loseAnswer(form, '**/distributor/station/add*');
    await press(button(form, 'Done'), form.getByText('Station created'));
    expect(made()).toHaveLength(1);

    await expect(limit(settings)).toHaveValue('25.0');
    await expect(button(settings, 'Confirm')).toBeDisabled();
    expect(plant.operations).toHaveLength(1);
  });
});
