import { expect, test } from './galleryFixtures';

for (const link of ['TCP', 'Bluetooth']) {
  test(`fields are read and written over ${link}`, async ({ page }) => {
    const answer = page.getByLabel('Answer');
    await page.goto('/?section=deviceLink');
    await page.getByRole('button', { name: `Use ${link}` }).click();
    await expect(answer).toContainText(link === 'TCP' ? 'TCP' : 'connected');

    await page.getByLabel('Fields to read').fill('SN, upPowerPct');
    await page.getByRole('button', { name: 'Read' }).click();
    await expect(answer).toContainText(/"SN": "A\w{15}"/);

    await page.getByLabel('Field and value').fill('upPowerPct=73');
    await page.getByRole('button', { name: 'Write' }).click();
    await expect(answer).toContainText('"upPowerPct": "written"');
    await page.getByRole('button', { name: 'Read' }).click();
    await expect(answer).toContainText(/"upPowerPct": "?7[.]?3/);

    await page.getByLabel('Field and value').fill('upPowerPct=7.3');
    await page.getByRole('button', { name: 'Write' }).click();
    await expect(answer).not.toContainText('written');
  });
}
