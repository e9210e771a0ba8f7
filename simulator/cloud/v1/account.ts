import { dictionaryRecords } from '@/i18n/dictionary';
import type { SysUserVO } from '@/v1/api/types';
import { emails } from '../../plant/emails';
import type { Account, UserRole } from '../../plant/facts';
import type { Plant } from '../../plant/Plant';
import { CloudError, loginExpired, notFound } from '../CloudError';
import { keepPicture } from '../keepPicture';
import type { Call, Routes } from '../router';
import { appVersion } from '../user';
import { menuOf } from './menu';
import { organisationRecord, orgIdOf } from './settings';

/** Role ids by what somebody may do: of the operator's people, and of installers. */
const operatorRoles: Partial<Record<UserRole, string>> = { SUPER_ADMIN: '1000', ADMIN: '101', ORDINARY: '102' };
const installerRoles: Partial<Record<UserRole, string>> = { SUPER_ADMIN: '2000', ADMIN: '201', ORDINARY: '202' };

function roleOf({ userType, roleType }: Account): Pick<SysUserVO, 'roleId' | 'roleType'> {
  if (roleType === 'DEMO') return { roleId: '401', roleType: 4 };
  if (userType === 'OWNER') return { roleId: '301', roleType: 3 };
  if (userType === 'PLANT') return { roleId: operatorRoles[roleType] ?? '103', roleType: 1 };
  return { roleId: installerRoles[roleType] ?? '203', roleType: 2 };
}

function userRecord(plant: Plant, account: Account): SysUserVO {
  const { code = '' } = plant.organisations.find(({ id }) => id === account.organisationId) ?? {};
  return {
    id: account.id,
    email: account.email,
    username: account.name,
    firstName: account.firstName,
    lastName: account.lastName,
    avatarPath: account.image,
    ...roleOf(account),
    typeId: roleOf(account).roleId,
    orgId: orgIdOf(account),
    distributorCode: code,
    policyAgreeTime: account.policyAgreeTime,
    sysSetChanged: account.stepsDone.systemSettings,
    passwordChanged: account.stepsDone.password,
    noLongerRemind: account.statementDeny,
    needPasswordValidation: account.asksPassword,
  };
}

function openSession(call: Call, account: Account) {
  const { plant, session } = call;
  return {
    token: session.logIn(account.id),
    // The right to upgrade firmware.
    rights: ['OWNER', 'VISITOR', 'DEMO'].includes(account.roleType) ? '' : '#FW#',
    linkedOrgCode: '',
    sysUserVO: userRecord(plant, account),
    orgVO: organisationRecord(plant, account),
    warnConfig: { enableSubscribeWarn: false, pushTo: '2', warnLevel: '1,2', warnLanguage: 'en' },
    roleMenuList: menuOf(call, account),
  };
}

/** The start of the legacy interface, its logins, and what their session consists of. */
export const accountRoutesV1: Routes = {
  open: {
    'GET /heartBeat': () => true,
    'GET /target_host': () => 'EU',
    'GET /checkToken': ({ session, query }) => {
      if (!session.accountId(query.token)) throw loginExpired();
      return true;
    },
    'GET /sys/login/getLanguageByType': async () =>
      Object.fromEntries(
        (await dictionaryRecords())
          .filter(({ code }) => !code.includes('.') || code.startsWith('code.'))
          .map(({ code, ...texts }) => [code, texts]),
      ),
    'GET /sys/login/getMaintenanceInfo': () => ({ existMaintenaceNotice: false, maintenanceInfo: '', hourGap: 24 }),
    'POST /sys/login/getAppVersionDetail': () => appVersion,
    'POST /sys/login/manager': (call) => {
      const account = call.plant.accountOf(String(call.body?.email ?? ''));
      if (!account || account.password !== call.body.password) {
        throw new CloudError('1010001', 'Account or password incorrect');
      }
      return openSession(call, account);
    },
    'GET /sys/login/updatePolicy': ({ plant, query }) => {
      const account = plant.accountOf(query.email);
      if (!account) throw notFound('Account');
      account.policyAgreeTime = query.agreeTime;
    },
    'POST /sys/login/demoManager': (call) => openSession(call, call.plant.accountOf(emails.demoOwner)!),
  },
  read: {
    'POST /sys/login/menu': (call) => menuOf(call, call.account),
    'GET /sys/iec/getAllIecPath': () => ({}),
    'GET /sys/afterSale/getListWithDomain': () => [
      { countryName: 'Deutschland', email: 'service@example.com', phone: '+49 30 5550100' },
      { countryName: 'Polska', email: 'serwis@example.com', phone: '' },
    ],
    'GET /sys/sysUser/get': ({ plant, account, query }) => {
      if (query.id !== account.id) throw notFound('Account');
      return userRecord(plant, account);
    },
  },
  change: {
    'POST /img/oss/_upload': keepPicture,
  },
};
