import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import { expect, test } from './fixtures';

test('at the inverter a generator is started by hand and seen running; without an answer nothing is claimed', async ({
  page,
  simulator,
}) => {
  test.setTimeout(90_000);
  const { device } = simulator.devices.inverters[0];
  const seen = { visible: true };
  const button = (name: string | RegExp) => page.getByRole('button', { name }).filter(seen);
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  const session = { sn: 'A110240000130045', isTcp: true, httpLogin: false, armVer: 6.17, dspVer: 5.32, deviceRole: 0 };
  await page.evaluate(`Object.assign(client.directConnect, ${JSON.stringify(session)})`);
  await page.evaluate(`client.navigationRef.navigate('directConnection/dgRealTimeInfo')`);
  await expect(page.getByText('Not started')).toBeVisible();

  await button('Parameters').click();
  await button(/^Generator control/).click();
  await page.getByRole('radio', { name: /^Manual/ }).click();
  await page.getByRole('switch', { name: 'Generator' }).click();
  await button('Confirm').click();
  await expect(page.getByText(/Succe\w+ 2$/)).toBeVisible({ timeout: 15_000 });
  await button('Confirm').last().click();
  expect(device.bank.value(Number(registerAddressMap.DieselStart))).toBe(1);

  await button('Back').last().click();
  await expect(page.getByText('Normal')).toBeVisible();
  for (const text of ['5.70 kW', '12.30 kWh', '825.00 kWh']) await expect(page.getByText(text)).toBeVisible();

  device.faults = { drop: 1 };
  await page.evaluate(`client.navigationRef.goBack()`);
  await page.evaluate(`client.navigationRef.navigate('directConnection/dgRealTimeInfo')`);
  await expect(button('Try again')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByText('Normal')).toBeHidden();
  device.faults = {};
});
