/*
 * Creates, edits and removes stations from the forms that owners and distributors send. The routes
 * check the account's rights and work out owner and organisation, while formOf checks the form
 * itself. Nothing is stored until all of this has passed, so a refused request leaves the stations
 * as they were. Owners name an organisation by its code in the body, distributors by its id in the
 * query.
 */
import { randomUUID } from 'node:crypto';
import type { Account, StationFacts, StationForm } from '../plant/facts';
import type { Plant } from '../plant/Plant';
import { Station } from '../plant/Station';
import { CloudError, notFound, refused } from './CloudError';
import { mayManage } from './organisation';
import type { Call, Routes } from './router';
import { ownStationOf } from './station';

/** Where a station lies that was made without a map. */
const somewhere = { lat: 48, lon: 7.85 };

const required = ['name', 'address', 'country', 'timeZoneId', 'currencyUnitId', 'stationTypeId', 'installedCapacity'];

/**
 * The order of the spread matters: a position in the form replaces the earlier one, but the first
 * joinGridDate stays, since it is set last. Any falsy required field counts as missing, so an
 * installedCapacity of 0 is refused too.
 */
function formOf({ body }: Call, before: Partial<StationForm> = somewhere): StationForm {
  const missing = required.filter((key) => !body[key]);
  if (missing.length) throw new CloudError('error.10030', `Required: ${missing.join(', ')}`);
  const { orgCode: _, countryShortCode: __, ...form } = body;
  return { lat: before.lat, lon: before.lon, ...form, joinGridDate: before.joinGridDate ?? form.joinGridDate };
}

/**
 * An e-mail without an account counts as an owner's, so a station can be set up for somebody who
 * has not registered yet.
 */
const isOfOrganisation = (plant: Plant, email: string) => (plant.accountOf(email)?.userType ?? 'OWNER') !== 'OWNER';

/** Without the parameter a station keeps its owner; an empty one takes it from him. */
function ownerOf({ plant, query: { ownerEmail } }: Call, before = ''): string {
  if (ownerEmail === undefined) return before;
  if (isOfOrganisation(plant, ownerEmail)) throw new CloudError('error.10032', 'This e-mail belongs to no owner');
  return ownerEmail.trim().toLowerCase();
}

function organisationIn({ plant, account, query: { orgId } }: Call): string {
  // An account without an organisation is refused at once; any other may name only an id that
  // organisationsBelow returns for its own.
  if (!account.organisationId || !plant.organisationsBelow(account.organisationId).has(orgId)) throw refused();
  return orgId;
}

/** Who may not manage changes everything but the organisation. */
function editedOrganisation(call: Call, before: string): string {
  const { orgId = '' } = call.query;
  // Comes before the check of rights, so an unchanged organisation can be saved by anyone who may
  // edit. A missing orgId counts as empty, which takes the station out of its organisation if the
  // account may manage.
  if (orgId === before) return before;
  manager(call);
  return orgId && organisationIn(call);
}

const withCode = (plant: Plant, code?: string) => plant.organisations.find((each) => each.code === code);

/** A code is optional, but a wrong one is not taken. */
function organisationByCode({ plant, body: { orgCode } }: Call): string {
  const found = withCode(plant, orgCode);
  if (orgCode && !found) throw notFound('Organisation');
  return found?.id ?? '';
}

function add(call: Call, facts: Pick<StationFacts, 'ownerEmail' | 'organisationId' | 'createdBy'>): string {
  const { plant } = call;
  // The first 24 of the 32 hexadecimal digits of a random UUID.
  const id = randomUUID().replaceAll('-', '').slice(0, 24);
  const more = { id, form: formOf(call), use: 450, otherProducer: 0, devices: [], shares: [] };
  plant.stations.push(new Station({ ...more, ...facts }, plant.clock));
  return id;
}

function remove(call: Call): void {
  const station = ownStationOf(call);
  call.plant.stations = call.plant.stations.filter((each) => each !== station);
}

/**
 * Called for its refusal; the callers here ignore the account that it returns.
 */
function manager({ account }: Call): Account {
  if (!mayManage(account)) throw refused();
  return account;
}

export const stationFormRoutes: Routes = {
  read: {
    'GET /app/user/email/isOrgAccountEmail/:email': ({ plant, params }) => isOfOrganisation(plant, params.email),
    'GET /app/owner/station/checkOrgCode/:code': ({ plant, params }) => withCode(plant, params.code) !== undefined,
  },
  change: {
    'POST /app/owner/station/add': (call) =>
      add(call, {
        ownerEmail: call.account.email,
        organisationId: organisationByCode(call),
        createdBy: 'BY_OWNER',
      }),
    'POST /app/distributor/station/add': (call) => {
      manager(call);
      return add(call, {
        ownerEmail: ownerOf(call),
        organisationId: organisationIn(call),
        createdBy: 'BY_DISTRIBUTOR',
      });
    },
    'POST /app/owner/station/edit': (call) => {
      const { facts } = ownStationOf(call);
      // A missing orgCode keeps the organisation; any other value is looked up, and a wrong one
      // stops the edit.
      const organisationId = call.body.orgCode === undefined ? facts.organisationId : organisationByCode(call);
      Object.assign(facts, { form: formOf(call, facts.form), organisationId });
    },
    'POST /app/distributor/station/edit': (call) => {
      if (call.account.roleType === 'VISITOR') throw refused();
      const { facts } = ownStationOf(call);
      const organisationId = editedOrganisation(call, facts.organisationId);
      const ownerEmail = ownerOf(call, facts.ownerEmail);
      // formOf runs before Object.assign writes anything, so a missing field leaves the owner and
      // the organisation unchanged as well.
      Object.assign(facts, { form: formOf(call, facts.form), ownerEmail, organisationId });
    },
    'GET /app/owner/station/delete/:stationId': remove,
    'GET /app/distributor/station/delete/:stationId': (call) => {
      // Goes first, so that accounts without this right are refused before the station is looked
      // up.
      manager(call);
      remove(call);
    },
  },
};
