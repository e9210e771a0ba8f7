/*
 * Tells and changes the settings of an organisation in the legacy form, and lists the countries,
 * time zones, currencies and time formats to choose from. The settings themselves are kept on the
 * account, so reading and updating both work on the caller's account, and orgIdOf gives the id
 * that a request must name.
 */
import { countries } from '@/i18n/reference/countries';
import { currencies } from '@/i18n/reference/currencies';
import { timeZones } from '@/i18n/reference/timeZones';
import type { OrgVO } from '@/v1/api/types';
import type { Account } from '../../plant/facts';
import type { Plant } from '../../plant/Plant';
import { countryName, currencyName, timeZoneName } from '../../plant/regions';
import { dateFormats } from '../account';
import { notFound, refused } from '../CloudError';
import type { Routes } from '../router';

/** Owners have an organisation of their own, which holds their settings. */
export const orgIdOf = ({ id, organisationId }: Account) => organisationId ?? `org-of-${id}`;

/**
 * Used for the record and for the list of currencies alike, so that both show the same short text
 * for an id.
 */
const codeOf = (currencyId: string) => currencyName(currencyId).slice(0, 3);

/** The date formats of the current interface, as this one writes them. */
const timeFormats = dateFormats.map(({ k: id, v }) => ({
  id,
  timeFormat: `HH:mm:ss ${v.replace(/[YD]/g, (letter) => letter.toLowerCase())}`,
}));

/**
 * Name, code and contact come from the account's organisation. Where it has none, the empty object
 * leaves them undefined, and the account's own name and email or an empty text stand in. Region,
 * time and revenue are the account's in either case.
 */
export function organisationRecord(plant: Plant, account: Account): OrgVO {
  const { name, code, contact, email, address } =
    plant.organisations.find(({ id }) => id === account.organisationId) ?? {};
  const { region, timeZone, dateFormat } = account.settings;
  const { income, currencyId } = account.revenue;
  return {
    id: orgIdOf(account),
    name: name ?? account.name,
    distributorCode: code ?? '',
    countryId: region,
    countryName: countryName(region),
    currencyId,
    currencyName: codeOf(currencyId),
    income,
    timeZoneId: timeZone,
    timeZoneName: timeZoneName(timeZone),
    timeFormat: timeFormats.find(({ id }) => id === dateFormat)?.timeFormat,
    timeFormatId: dateFormat,
    contactName: contact ?? account.name,
    contactEmail: email ?? account.email,
    detailAddress: address ?? '',
  };
}

/** Settings of an organisation, and the lists that they are chosen from. */
export const settingRoutesV1: Routes = {
  read: {
    'GET /sys/sysCountry/getList': () => countries.map(({ k: id, v: codeName }) => ({ id, codeName })),
    'GET /sys/sysTimeZone/getList': () => timeZones.map(({ k: id, v: codeName }) => ({ id, codeName })),
    'GET /sys/baseCurrencyInfo/getList': () => currencies.map(({ k: id }) => ({ id, currency: codeOf(id) })),
    'GET /sys/time/format/getList': () => timeFormats,
    'GET /sys/sysOrg/get': ({ plant, account, query }) => {
      if (query.id !== orgIdOf(account)) throw notFound('Organisation');
      return organisationRecord(plant, account);
    },
  },
  change: {
    'POST /sys/sysOrg/updateSysConfig': ({ account, body }) => {
      // Checked before anything is written, so a refused request changes nothing.
      if (body.id !== orgIdOf(account)) throw refused();
      const { settings, revenue, stepsDone } = account;
      // An empty id keeps the old value here, as a missing one does.
      settings.timeZone = body.timeZoneId || settings.timeZone;
      settings.dateFormat = body.timeFormatId || settings.dateFormat;
      // Income may be 0, which || would discard; only null or a missing value keeps the old one.
      revenue.income = body.income ?? revenue.income;
      revenue.currencyId = body.currencyId || revenue.currencyId;
      stepsDone.systemSettings = true;
    },
  },
};
