import { randomUUID } from 'node:crypto';
import type { Account } from '../plant/facts';
import { countryName, timeZoneName, timeZoneOf } from '../plant/regions';
import { newAccount } from '../plant/seedPeople';
import { CloudError, notFound } from './CloudError';
import { keepPicture } from './keepPicture';
import type { Call, Routes } from './router';

export const dateFormats = [
  { k: 'user.dateFormat.YYYY.MM.DD.1', v: 'YYYY.MM.DD' },
  { k: 'user.dateFormat.MM.DD.YYYY.2', v: 'MM.DD.YYYY' },
  { k: 'user.dateFormat.DD.MM.YYYY.3', v: 'DD.MM.YYYY' },
];

/** Codes for a new account go to unused addresses, all others to known ones. */
const forNewAccount = ['REGISTER_USER', 'REGISTER_DISTRIBUTOR'];

export function redeemCode({ session }: Call, email: unknown, code: unknown): void {
  if (!session.takeCode(String(email), code)) throw new CloudError('error.10020', 'Verification code incorrect');
}

function newPassword(password: unknown, repeated: unknown): string {
  if (typeof password !== 'string' || !password || password !== repeated) {
    throw new CloudError('error.10021', 'The passwords differ');
  }
  return password;
}

export function unusedEmail({ plant }: Call, email: unknown): string {
  const address = String(email).trim().toLowerCase();
  if (!address || plant.accountOf(address)) throw new CloudError('error.10022', 'There is an account with this e-mail');
  return address;
}

export function deleteAccount({ session, plant }: Call, account: Account): void {
  session.logOut(account.id);
  plant.accounts = plant.accounts.filter((other) => other !== account);
}

function register(call: Call, email: unknown, more: Partial<Account>): Account {
  const { plant, body } = call;
  const address = unusedEmail(call, email);
  const password = newPassword(body.pwd, body.repeatPassword);
  redeemCode(call, address, body.mailCode);
  const account = newAccount({
    id: `user-${randomUUID()}`,
    email: address,
    password,
    policyAgreeTime: body.agreeTime ?? '',
    stepsDone: { systemSettings: false, password: true },
    ...more,
  });
  plant.accounts.push(account);
  return account;
}

export const accountRoutes: Routes = {
  open: {
    'GET /app/user/email': (call) => {
      const { account: email, codeType } = call.query;
      if (!email) throw notFound('Account');
      const known = call.plant.accountOf(email);
      if (forNewAccount.includes(codeType)) unusedEmail(call, email);
      else if (codeType === 'RESET_PWD' && !known) throw notFound('Account');
      call.session.sendCode(email);
    },
    'POST /app/user/resetpwd': (call) => {
      const { body, plant, session } = call;
      const account = plant.accountOf(String(body.account));
      if (!account) throw notFound('Account');
      const password = newPassword(body.password, body.repeatPassword);
      redeemCode(call, account.email, body.mailCode);
      account.password = password;
      session.logOut(account.id);
    },
    'POST /app/user/register/by_email': (call) => {
      register(call, call.body.account, { name: call.body.name ?? '' });
    },
    'POST /app/organization/register': (call) => {
      const { plant, body } = call;
      const parent = plant.organisations.find(({ code }) => code === body.parentOrgCode);
      if (body.parentOrgCode && !parent) throw notFound('Organisation');
      const organisationId = `org-${randomUUID()}`;
      register(call, body.email ?? body.account, {
        name: body.contact ?? '',
        userType: 'DISTRIBUTOR',
        roleType: 'ADMIN',
        organisationId,
      });
      plant.organisations.push({
        id: organisationId,
        parentId: parent?.id ?? null,
        name: body.name,
        code: plant.newOrganisationCode(),
        email: body.email ?? body.account,
        contact: body.contact ?? '',
        address: body.address ?? '',
        countryId: body.countryId,
        createdAt: plant.clock.now(),
      });
    },
    'GET /app/user/country/default/:number': ({ params }) => {
      const { k, v } = timeZoneOf(`config.station.country.${params.number}`);
      return { timezone: v, timezoneKey: k };
    },
    'GET /common/dateFormat/type': () => dateFormats,
  },
  read: {
    'GET /app/user/custom/setting/v2': ({ account: { settings } }) => [
      {
        businessId: 'user.setting',
        businessBodys: {
          ...settings,
          regionName: countryName(settings.region),
          timeZoneName: timeZoneName(settings.timeZone),
        },
      },
    ],
    'POST /app/user/valid/account': ({ account, body }) => {
      if (account.password !== body.pwd) throw new CloudError('error.10001', 'Password incorrect');
    },
    'POST /app/user/valid/code': ({ session, body }) => {
      if (session.codeOf(String(body.email)) !== String(body.code)) {
        throw new CloudError('error.10020', 'Verification code incorrect');
      }
    },
    'GET /app/user/logout': ({ session, account }) => session.logOut(account.id),
    'GET /openapi/vorn/active/check': ({ account }) => ({
      needActive: !account.partnerTopic,
      topic: account.partnerTopic ?? null,
    }),
    'GET /openapi/devices': ({ plant, account }) =>
      plant
        .stationsOf(account)
        .flatMap(({ inverters }) => inverters.map(({ name, serial }) => ({ deviceName: name, deviceSN: serial }))),
  },
  change: {
    'POST /app/user/custom/setting': ({ account, body }) => {
      const { region, timeZone, dateFormat } = body.businessBodys;
      Object.assign(account.settings, { region, timeZone, dateFormat });
      account.stepsDone.systemSettings = true;
    },
    'POST /app/user/modify/twoPwd': ({ account, body }) => {
      account.password = newPassword(body.newPassword, body.repeatPassword);
      account.stepsDone.password = true;
    },
    'POST /app/user/modify/pwd': ({ account, body }) => {
      if (account.password !== body.oldPassword) throw new CloudError('error.10001', 'Password incorrect');
      account.password = newPassword(body.newPassword, body.repeatPassword);
    },
    'POST /app/user/modify/account': (call) => {
      const email = unusedEmail(call, call.body.account);
      // The code went to the address that is given up.
      redeemCode(call, call.account.email, call.body.mailCode);
      call.plant.renameAccount(call.account, email);
    },
    'GET /app/user/delete': (call) => {
      redeemCode(call, call.account.email, call.query.mailCode);
      deleteAccount(call, call.account);
    },
    'GET /app/user/modify/accountName': ({ account, query }) => {
      account.name = query.accountName ?? '';
    },
    'GET /app/user/modify/accountImage': ({ account, query }) => {
      account.image = query.accountImage ?? '';
    },
    'POST /app/user/modify/statementDeny': ({ account }) => {
      account.statementDeny = true;
      return true;
    },
    'POST /app/file/upload': keepPicture,
    'POST /app/user/feedback': ({ account, body, print }) => {
      const [terminal, comment] = [body.get('terminal'), body.get('comment')];
      const pictures = body.getAll('files').length;
      print(
        `Feedback from ${account.email} about ${terminal}, ${pictures} picture${pictures === 1 ? '' : 's'}: ${comment}`,
      );
    },
    'GET /openapi/vorn/active': ({ account }) => {
      account.partnerTopic ??= `topic-${account.id}`;
      return account.partnerTopic;
    },
  },
};
