import type { PermissionAction } from '../src/components/role/permissionsAction';
import { emails, expect, logIn, test } from './fixtures';
import { allVisits } from './visits/allVisits';

type Control = [action: PermissionAction, page: string, name: string];

const controls: Record<'owner' | 'installer' | 'director', Control[]> = {
  owner: [
    ['account_logoff', '/setting/mine', 'Delete account'],
    ['notice_setting', 'message/center', 'Notifications'],
    ['notice_settingbar', 'message/list', 'Edit'],
    ['notice_allread', 'message/list', 'Mark all as read'],
    ['export_records', '/setting/export-record', 'Delete: Last month'],
    ['device_export', '/charging/device', 'Export data'],
    ['device_export', '/station/device/history-export', 'Export data'],
    ['device_setting', '/device/real-time', 'Parameters'],
    ['device_setting', '/charging/home', 'Parameters'],
    ['device_setting', '/deviceDg/real-time-dg', 'Parameters'],
  ],
  installer: [
    ['station_list_add', 'distributor/station', 'New station'],
    ['station_list_add', '/station/create', 'Done'],
    ['station_list_delete', '/station/edit', 'Delete station'],
    ['station_info_edit', '/station/edit', 'Done'],
    ['station_info_edit', '/distributor/station/detail', 'Edit station'],
    ['device_setting', '/distributor/station/devices', 'Parameters: Hybrid inverter'],
    ['device_edit', '/distributor/station/devices', 'Edit device: Hybrid inverter'],
    ['device_delete', '/distributor/station/devices', 'Delete device: Hybrid inverter'],
    ['device_edit', '/station/device/edit', 'Confirm'],
    ['device_add', '/station/device/add', 'Confirm'],
    ['device_add', '/station/device/addDg', 'Confirm'],
  ],
  director: [
    ['org_now_add', 'org/detail', 'New organisation'],
    ['org_now_inneraccount_edit', 'org/detail', 'New account'],
  ],
};

for (const [who, rows] of Object.entries(controls)) {
  test(`what the cloud refuses is not offered to the ${who}`, async ({ page }) => {
    await logIn(page, emails[who as keyof typeof controls]);
    await page.waitForFunction(`client.navigationRef.getCurrentRoute().name !== 'login'`);
    const refuse = (...deny: PermissionAction[]) =>
      page.evaluate(`client.store.dispatch({
        type: 'user/updatePermissions',
        payload: { deny: ${JSON.stringify(deny)}, readOnly: [] },
      })`);

    for (const [action, name, label] of rows) {
      const { route, device } = allVisits.find((visit) => visit.name === name)!;
      const control = page.getByRole('button', { name: label }).filter({ visible: true }).first();
      await refuse();
      await page.evaluate(`Object.assign(client.selectedDevice, ${JSON.stringify(device)})`);
      await page.evaluate(`client.navigationRef.reset({ index: 0, routes: [${JSON.stringify(route)}] })`);
      await expect(control, `${label} on ${name}`).toBeVisible();
      await refuse(action);
      await expect(control, `${label} on ${name} without ${action}`).toBeHidden();
    }
  });
}
