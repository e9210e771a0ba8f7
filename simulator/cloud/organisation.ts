/*
 * Manages the tree of organisations and the accounts in it. Organisations form a flat list linked
 * by `parentId`, and the handlers derive levels, subtrees and trees from it on demand. Access is
 * decided by `organisationOf`, which limits a caller to their own subtree, and by
 * `managedOrganisation`, which first demands an administrator role. Handlers that change something
 * run these checks before they write, as nothing is rolled back after an error.
 */
import { randomUUID } from 'node:crypto';
import { passwordFormat } from '@/core/session/passwordCodec';
import type { Account, Organisation, UserRole } from '../plant/facts';
import type { Plant } from '../plant/Plant';
import { countryName } from '../plant/regions';
import { clearPassword, newAccount } from '../plant/seedPeople';
import { unusedEmail } from './account';
import { CloudError, notFound, refused } from './CloudError';
import type { Call, Routes } from './router';

/**
 * Roles missing here, such as DEMO, are shown by their key in `accountRow`.
 */
const roleNames: Partial<Record<UserRole, string>> = {
  SUPER_ADMIN: 'Super administrator',
  ADMIN: 'Administrator',
  ORDINARY: 'Ordinary user',
  VISITOR: 'Visitor',
};

export const mayManage = ({ roleType }: Account) => roleType === 'SUPER_ADMIN' || roleType === 'ADMIN';

const childrenOf = (plant: Plant, id: string) => plant.organisations.filter(({ parentId }) => parentId === id);

/** What the caller may look at: their own organisation and all below it. */
function organisationOf({ plant, account, params, query }: Call, id = params.orgId ?? query.orgId): Organisation {
  const found = plant.organisations.find((each) => each.id === id);
  // An organisation outside the caller's subtree gives the same error as one that does not exist.
  // An account without an organisation reaches none.
  const isBelow = account.organisationId && plant.organisationsBelow(account.organisationId).has(id);
  if (!found || !isBelow) throw notFound('Organisation');
  return found;
}

/**
 * The role is checked before the lookup, so an ordinary user is refused whether or not the
 * organisation exists. Leaving out `id` falls back to the one in the path or query.
 */
function managedOrganisation(call: Call, id?: string): Organisation {
  if (!mayManage(call.account)) throw refused();
  return organisationOf(call, id);
}

/**
 * Counts from 1 at the top: an organisation with a parent and a grandparent has level 3, which
 * `organisationRecord` marks as the end level. The recursion relies on there being no cycle, which
 * the edit route guards when it moves an organisation.
 */
const levelOf = (plant: Plant, { parentId }: Organisation): number => {
  const parent = plant.organisations.find(({ id }) => id === parentId);
  return parent ? levelOf(plant, parent) + 1 : 1;
};

const membersOf = (plant: Plant, id: string) => plant.accounts.filter(({ organisationId }) => organisationId === id);

/**
 * Finds only direct members of the organisation in the call; an account further down the tree has
 * to be addressed through its own organisation.
 */
function memberOf(call: Call): Account {
  const { id } = managedOrganisation(call);
  const member = membersOf(call.plant, id).find((account) => account.id === call.params.accountId);
  if (!member) throw notFound('Account');
  return member;
}

const keyed = (ids: string[] = []) => ids.map((key) => ({ key }));

/**
 * Also decides which account fields leave the simulator: the password, for one, is not passed on.
 * Station limits come as one group, or as an empty list if the account has none.
 */
const accountRow = ({ id, name, email, roleType, organisationIds, stationIds }: Account) => ({
  id,
  name,
  email,
  userRole: roleType,
  userRoleDesc: roleNames[roleType] ?? roleType,
  orgRanges: keyed(organisationIds),
  stationRanges: stationIds ? [{ stationList: keyed(stationIds) }] : [],
});

function organisationRecord(plant: Plant, organisation: Organisation) {
  const { id, parentId, name, code, contact, email, address, countryId, createdAt } = organisation;
  return {
    id,
    name,
    contact,
    email,
    address,
    country: countryName(countryId),
    countryCode: countryId,
    orgCode: code,
    parentOrgId: parentId,
    parentOrgName: plant.organisations.find((each) => each.id === parentId)?.name ?? null,
    createDate: new Date(createdAt).toISOString(),
    isEndLevel: levelOf(plant, organisation) === 3,
    orgAccountList: membersOf(plant, id)
      .filter(({ roleType }) => roleType !== 'DEMO')
      .map(accountRow),
  };
}

interface Node {
  children: Node[];
}

/**
 * Works depth first, with `fieldsOf` choosing what each node shows, so that routes with different
 * field names share one walk. A leaf gets an empty `children` array.
 */
function treeOf<Fields extends object>(
  plant: Plant,
  organisation: Organisation,
  fieldsOf: (each: Organisation) => Fields,
): Fields & Node {
  const children = childrenOf(plant, organisation.id).map((child) => treeOf(plant, child, fieldsOf));
  return { ...fieldsOf(organisation), children };
}

const shortRecord = ({ id, name, email, code }: Organisation) => ({ id, name, email, orgCode: code });

/** The caller's own organisation and all below it, in the order of the tree. */
const managed = ({ plant, account: { organisationId } }: Call): Organisation[] => {
  // Without an organisation the set is empty, so a search returns nothing and does not fail.
  const ids = organisationId ? plant.organisationsBelow(organisationId) : new Set();
  return plant.organisations.filter(({ id }) => ids.has(id));
};

/**
 * Copies named fields only, so a request body can not slip in an `id`, `parentId` or `code` when
 * the result is spread into an organisation. Name and country are the only required ones.
 */
function formOf({ body }: Call) {
  const { name, contact, email, address, countryId } = body;
  if (!name || !countryId) throw new CloudError('error.10030', 'Name and country are required');
  return { name, contact, email, address, countryId };
}

/** What an account may see is told for some roles only. */
const jurisdictionOf = ({ body }: Call) => ({
  organisationIds: body.orgRanges?.length ? body.orgRanges : undefined,
  stationIds: body.stations?.length ? body.stations : undefined,
});

export const organisationRoutes: Routes = {
  read: {
    'GET /app/organization/org/search': (call) => {
      const wanted = (call.query.searchValue ?? '').toLowerCase();
      return managed(call)
        .filter(({ name, email, code }) => [name, email, code].some((text) => text.toLowerCase().includes(wanted)))
        .map(shortRecord);
    },
    'GET /app/organization/simple/my_org': (call) =>
      treeOf(call.plant, organisationOf(call, call.account.organisationId ?? ''), shortRecord),
    'GET /app/organization/simple/my_org/single': (call) =>
      shortRecord(organisationOf(call, call.account.organisationId ?? '')),
    'GET /app/organization/:orgId': (call) => organisationRecord(call.plant, organisationOf(call)),
    'GET /app/organization/org/tree/:orgId': (call) =>
      treeOf(call.plant, organisationOf(call), ({ id, name, code }) => ({ orgId: id, orgName: name, orgCode: code })),
    'GET /pc/organization/orgCode': ({ plant }) => plant.newOrganisationCode(),
    'GET /common/organization/account/type': () =>
      (['ADMIN', 'ORDINARY', 'VISITOR'] as const).map((key) => ({ key, value: roleNames[key] })),
    'GET /app/organization/account/org/range': (call) => {
      // The set includes the organisation itself, so it can be chosen as a range along with those
      // below it.
      const below = call.plant.organisationsBelow(organisationOf(call).id);
      return call.plant.organisations
        .filter(({ id }) => below.has(id))
        .map(({ id, name }) => ({ key: id, value: name }));
    },
    'GET /app/organization/account/station/range': (call) => {
      const below = call.plant.organisationsBelow(organisationOf(call).id);
      return call.plant.organisations
        .filter(({ id }) => below.has(id))
        .map(({ id, name }) => ({
          orgId: id,
          orgName: name,
          stationList: call.plant.stations
            .filter(({ facts }) => facts.organisationId === id)
            .map(({ id: key, facts }) => ({ key, value: facts.form.name })),
        }));
    },
  },
  change: {
    'POST /app/organization/add': (call) => {
      const { plant, body, query } = call;
      const parent = managedOrganisation(call, query.parentId);
      // `formOf` runs while the argument is being built, so a missing name or country throws
      // before anything is pushed. A code is generated only if the body brings none.
      plant.organisations.push({
        ...formOf(call),
        id: `org-${randomUUID()}`,
        parentId: parent.id,
        code: body.orgCode || plant.newOrganisationCode(),
        createdAt: plant.clock.now(),
      });
    },
    'POST /app/organization/edit': (call) => {
      const { plant, body, account } = call;
      const organisation = managedOrganisation(call);
      const parentId = body.parentOrgId || null;
      // These checks concern a move only; other edits skip them. Callers can not move their own
      // organisation, and the new parent must lie within their reach, so a null parent passes only
      // where it was null before.
      if (parentId !== organisation.parentId) {
        if (organisation.id === account.organisationId) throw refused();
        // Prevents cycles: with A above B above C, moving A below C is refused because C is in the
        // subtree of A. A cycle would make `levelOf` recurse without end.
        if (plant.organisationsBelow(organisation.id).has(organisationOf(call, parentId).id)) {
          throw new CloudError('error.10031', 'An organisation can not stand below itself');
        }
      }
      Object.assign(organisation, formOf(call), { parentId });
    },
    'GET /app/organization/delete': (call) => {
      const { plant, account } = call;
      const { id } = organisationOf(call);
      // Stricter than `mayManage`: only a super administrator of user type PLANT may delete, and
      // not their own organisation.
      if (account.roleType !== 'SUPER_ADMIN' || account.userType !== 'PLANT' || id === account.organisationId) {
        throw refused();
      }
      // The subtree is collected before the list is filtered, since its links are gone afterwards.
      // The same set then removes the accounts and stations of all those organisations.
      const gone = plant.organisationsBelow(id);
      plant.organisations = plant.organisations.filter((each) => !gone.has(each.id));
      plant.accounts = plant.accounts.filter(({ organisationId = '' }) => !gone.has(organisationId));
      plant.stations = plant.stations.filter(({ facts }) => !gone.has(facts.organisationId));
    },
    'POST /app/organization/account/add': (call) => {
      const { plant, account, body } = call;
      const { id } = managedOrganisation(call);
      // The new account takes its user type from the caller, while its role comes from the body.
      // `unusedEmail` is evaluated before the push, so an error there leaves the list as it was.
      plant.accounts.push(
        newAccount({
          id: `user-${randomUUID()}`,
          email: unusedEmail(call, body.email),
          password: passwordFormat(clearPassword),
          name: body.name,
          userType: account.userType,
          roleType: body.userRole,
          organisationId: id,
          stepsDone: { systemSettings: false, password: false },
          ...jurisdictionOf(call),
        }),
      );
    },
    'POST /app/organization/:orgId/account/:accountId/edit': (call) => {
      const member = memberOf(call);
      const { name, userRole, newEmail } = call.body;
      // The address is checked only when it changes, and goes through `renameAccount` instead of
      // being assigned with the other fields.
      if (newEmail !== member.email) call.plant.renameAccount(member, unusedEmail(call, newEmail));
      // `Object.assign` copies undefined values too, so leaving out the ranges clears limits that
      // were set before.
      Object.assign(member, { name, roleType: userRole }, jurisdictionOf(call));
    },
    'GET /app/organization/:orgId/account/:accountId/delete': (call) => {
      const member = memberOf(call);
      // Ends the member's session as well as removing the account.
      call.session.logOut(member.id);
      call.plant.accounts = call.plant.accounts.filter((account) => account !== member);
    },
    'POST /app/user/defaultpwd/:email': (call) => {
      const member = call.plant.accountOf(call.params.email);
      if (!member) throw notFound('Account');
      // Called for its checks alone: it throws unless the caller is an administrator and the
      // member's organisation is within reach. The password is reset only after that, to the same
      // default that new accounts get.
      managedOrganisation(call, member.organisationId ?? '');
      member.password = passwordFormat(clearPassword);
    },
  },
};
