const actions = [
  'org_now_delete',
  'org_now_edit',
  'org_now_add',
  'org_now_inneraccount_view',
  'org_now_inneraccount_edit',
  'station_info_edit',
  'station_info_income',
  'station_list_delete',
  'station_list_add',
  'device_edit',
  'device_add',
  'device_delete',
  'device_setting',
  'account_logoff',
  'notice_setting',
  'notice_settingbar',
  'notice_allread',
  'station_report_view',
  'station_report_export',
  'station_report_template',
  'device_export',
  'export_records',
] as const;

export type PermissionAction = (typeof actions)[number];

/** The names by which the server grants or refuses what a control does. */
export const permissionsAction = Object.fromEntries(actions.map((action) => [action, action])) as {
  readonly [Action in PermissionAction]: Action;
};
