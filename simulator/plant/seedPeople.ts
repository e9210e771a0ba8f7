/*
 * Makes the accounts and organisations that the desk starts with. Each seeded person is a short
 * list of what is special about them; seedAccounts adds an id, the common password and a time of
 * agreement, and newAccount fills in the rest. At every stage the more particular value is spread
 * last and wins. Accounts point to organisations and stations by id only, so those ids have to
 * agree with the organisations below and with stationIds.
 */
import { passwordFormat } from '@/core/session/passwordCodec';
import { emails } from './emails';
import type { Account, Organisation } from './facts';
import { homeRegion } from './regions';
import { stationIds } from './seedStations';

/** One password for all accounts of the desk; SIMULATOR_PASSWORD sets another. */
export const clearPassword = process.env.SIMULATOR_PASSWORD || 'Sunny-day1';

/**
 * Copied into each account by newAccount, so that a change to one person's settings does not reach
 * the others.
 */
const settings = {
  ...homeRegion,
  dateFormat: 'user.dateFormat.DD.MM.YYYY.3',
  language: 'en',
};

export function newAccount(facts: Partial<Account> & Pick<Account, 'id' | 'email' | 'password'>): Account {
  // Splits at spaces and keeps two words: "Olivia Owner" gives both names, "Demo" leaves the last
  // name empty, and a third word would be dropped. Facts that bring their own firstName or
  // lastName override this.
  const [firstName, lastName = ''] = (facts.name ?? '').split(' ');
  // The sets are created anew at each call; shared ones would let one person's read or followed
  // items show up for everybody.
  return {
    name: '',
    firstName,
    lastName,
    userType: 'OWNER',
    roleType: 'OWNER',
    image: '',
    settings: { ...settings },
    revenue: { income: '0.25', currencyId: 'config.station.currency.46' },
    stepsDone: { systemSettings: true, password: true },
    policyAgreeTime: '',
    statementDeny: false,
    asksPassword: false,
    followed: new Set(),
    read: new Set(),
    deleted: new Set(),
    ...facts,
  };
}

/**
 * What is in `more` comes last, which is how the director becomes a PLANT user although members
 * are distributors by default.
 */
const member = (
  name: string,
  email: string,
  organisationId: string,
  roleType: Account['roleType'],
  more: Partial<Account> = {},
) => ({ name, email, organisationId, roleType, userType: 'DISTRIBUTOR' as const, ...more });

export function seedAccounts(): Account[] {
  const password = passwordFormat(clearPassword);
  // The order decides the ids: the owner is user-1, the installer user-2, the neighbour user-4.
  // Shares of stations and seeded reports name these ids, so new people belong at the end.
  const facts: (Partial<Account> & Pick<Account, 'email'>)[] = [
    { email: emails.owner, name: 'Olivia Owner' },
    {
      email: emails.installer,
      name: 'Ian Installer',
      userType: 'DISTRIBUTOR',
      roleType: 'ADMIN',
      organisationId: 'org-1',
      followed: new Set([stationIds.lane]),
      pushing: {
        id: 'push-2',
        enableSubscribeWarn: true,
        warnLevel: '1,2',
        emailPushType: 'ALL_PLANTS',
        systemMessagePushType: 'ONLY_FOLLOWED',
        warnLanguage: 'en',
        pushTo: '2,3',
      },
    },
    {
      email: emails.plant,
      name: 'Petra Plant',
      userType: 'PLANT',
      roleType: 'ORDINARY',
      organisationId: 'org-1',
      stationIds: [stationIds.school, stationIds.workshop],
    },
    { email: emails.neighbour, name: 'Noah Neighbour' },
    { email: emails.newcomer, name: '', stepsDone: { systemSettings: false, password: false } },
    { email: emails.demoOwner, name: 'Demo', roleType: 'DEMO' },
    {
      email: emails.demoInstaller,
      name: 'Demo',
      userType: 'DISTRIBUTOR',
      roleType: 'DEMO',
      organisationId: 'org-1',
    },
    member('Dora Director', emails.director, 'org-1', 'SUPER_ADMIN', { userType: 'PLANT' }),
    member('Vera Visitor', 'vera@example.com', 'org-1', 'VISITOR', { organisationIds: ['org-3'] }),
    member('Nora North', 'nora@example.com', 'org-2', 'SUPER_ADMIN'),
    member('Otto Ordinary', 'otto@example.com', 'org-2', 'ORDINARY', { stationIds: [stationIds.school] }),
    member('Sam South', 'sam@example.com', 'org-3', 'ADMIN'),
    { email: emails.undecided, name: 'Uma Undecided', policyAgreeTime: '' },
    { email: emails.menuless, name: 'Max Menuless' },
  ];
  // The time of agreement stands before the person's own facts, so the empty one of the undecided
  // user replaces it.
  return facts.map((fact, index) =>
    newAccount({ id: `user-${index + 1}`, password, policyAgreeTime: '2025-01-05 09:30:00', ...fact }),
  );
}

export function seedOrganisations(now: number): Organisation[] {
  const organisation = (id: string, parentId: string | null, name: string, code: string, contact: string) => ({
    id,
    parentId,
    name,
    code,
    contact,
    email: `${code.toLowerCase()}@example.com`,
    address: 'Marktplatz 1, Freiburg',
    countryId: homeRegion.region,
    createdAt: now - 900 * 86_400_000,
  });
  // A tree of three levels: org-1 at the top, org-2 and org-3 below it, and org-4 below org-2. A
  // parentId has to be an id from this list.
  return [
    organisation('org-1', null, 'Example Installers', 'EX01', 'Ian Installer'),
    organisation('org-2', 'org-1', 'Example Installers North', 'EX02', 'Nora North'),
    organisation('org-3', 'org-1', 'Example Installers South', 'EX03', 'Sam South'),
    organisation('org-4', 'org-2', 'Example Installers Lakeside', 'EX04', 'Lars Lake'),
  ];
}
