import type { UserRole } from '../plant/facts';
import { CloudError } from './CloudError';
import type { Routes } from './router';

const managersOnly = ['org_now_add', 'org_now_inneraccount_edit'];
const memberDenied = [...managersOnly, 'station_list_add', 'station_list_delete'];

/** What the cloud refuses to each role: controls that are not shown, and those that are shown but do nothing. */
const refusals: Partial<Record<UserRole, { deny: string[]; readOnly: string[] }>> = {
  OWNER: { deny: managersOnly, readOnly: [] },
  ORDINARY: { deny: memberDenied, readOnly: [] },
  VISITOR: { deny: [...memberDenied, 'device_add'], readOnly: ['station_info_edit', 'device_edit', 'device_delete'] },
  DEMO: {
    deny: [...managersOnly, 'device_add', 'station_list_add', 'device_setting', 'device_export', 'account_logoff'],
    readOnly: [
      'device_delete',
      'device_edit',
      'station_info_edit',
      'station_list_delete',
      'notice_settingbar',
      'notice_allread',
      'export_records',
    ],
  },
};

/** No newer version of the app than the one that asks. */
export const appVersion = {
  apkVersion: '1.0.0',
  ipaVersion: '1.0.0',
  aabVersion: '1.0.0',
  isForceUpadate: false,
  appStoreUrl: '',
  androidUrl: '',
  googlePlayUrl: '',
};

export const userRoutes: Routes = {
  open: {
    'GET /appVersion/getAppVersionsById': () => appVersion,
    'GET /common/check_token': ({ session, headers }) => session.accountId(headers.token) !== undefined,
    'POST /app/user/login': ({ plant, session, body }) => {
      const account = plant.accountOf(String(body?.account ?? ''));
      if (!account || account.password !== body.pwd) {
        throw new CloudError('error.10001', 'Account or password incorrect');
      }
      return [session.logIn(account.id), account.roleType === 'DEMO' ? 'DEMO' : account.userType];
    },
  },
  read: {
    'GET /app/user/check/steps': ({ account }) => account.stepsDone,
    'GET /app/user/userdetail': ({ account }) => ({
      userId: account.id,
      account: account.email,
      userName: account.name,
      image: account.image,
      userType: account.userType,
      roleType: account.roleType,
      dateType: account.settings.dateFormat,
      policyAgreeTime: account.policyAgreeTime,
      statementDeny: account.statementDeny,
      ...account.stepsDone,
    }),
    'GET /app/user/getPermission': ({ account }) => refusals[account.roleType] ?? { deny: [], readOnly: [] },
  },
};
