import { expect, test } from './galleryFixtures';
import { withCamera } from './withCamera';

const serial = 'A110240000130045';

test('devices nearby are found, and the chosen one answers', async ({ page, simulator }) => {
  await page.goto('/?section=deviceFinder');
  await page.getByRole('button', { name: serial }).click();
  await expect(page.getByLabel('Answer')).toHaveText(`connected ${serial}`);

  // The next search drops the connection; a device that is out of reach by then is told as a failure.
  const { air } = simulator.devices;
  const lost = air.devices.find(({ name }) => name === serial)!;
  const { device } = lost;
  lost.device = undefined;
  await page.reload();
  await page.getByRole('button', { name: serial }).click();
  await expect(page.getByText('Connection fails')).toBeVisible();
  await expect(page.getByLabel('Answer')).toHaveText('failed');
  lost.device = device;
});

test('without Bluetooth it is offered to switch it on', async ({ page, simulator }) => {
  simulator.devices.air.isOn = false;
  await page.goto('/?section=deviceFinder');
  await page.getByRole('button', { name: 'Switch on Bluetooth' }).click();
  await expect(page.getByRole('button', { name: serial })).toBeVisible();
});

for (const [code, answer] of [
  [serial, serial],
  ['no serial number', /refused [12]$/],
] as const) {
  test(`the camera reads "${code}"`, async ({ baseURL, launchOptions }, testInfo) => {
    await withCamera(code, { launchOptions, testInfo, baseURL }, async (page) => {
      await page.goto('/?section=deviceScanner');
      await expect(page.getByLabel('Answer')).toHaveText(answer, { timeout: 15_000 });
    });
  });
}
