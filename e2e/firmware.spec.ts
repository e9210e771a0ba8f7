import { testFirmware } from '../simulator/serverDownloads';
import { expect, test } from './galleryFixtures';

test('a stored firmware file is found for the inverter and sent to it, or not at all', async ({ page, simulator }) => {
  const { device } = simulator.devices.inverters[0];
  const lines: string[] = [];
  page.on('console', (message) => lines.push(message.text()));
  const press = async (name: string, outcome: string) => {
    lines.length = 0;
    await page.getByRole('button', { name, exact: true }).click();
    await expect.poll(() => lines.join('\n'), { timeout: 15_000 }).toContain(outcome);
  };
  const progress = page.getByText(/^\d+%$/);

  await page.goto('/?section=firmware');
  await press('获取升级文件', 'downloaded');
  await press('获取升级文件地址', 'found nothing');
  await press('创建文件', 'insert: done');
  await page.reload();
  await press('获取数据', '"file_path":"testFirmware.bin"');
  await press('获取升级文件', 'downloaded');
  await press('获取升级文件地址', 'testFirmware.bin');

  device.faults = { cut: 50 };
  await press('升级设备', 'not sent: lost');
  await expect(progress).not.toHaveText('100%');

  device.faults = {};
  // Buttons take one press a second.
  await page.waitForTimeout(1000);
  await page.getByRole('button', { name: '升级设备' }).click();
  await expect(progress).toHaveText('100%', { timeout: 30_000 });
  expect(Buffer.from(device.firmware).equals(testFirmware)).toBe(true);
});
