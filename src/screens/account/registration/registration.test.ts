import type { FormRecord } from '@/components/forms/formFieldOption';
import { mayRegister, organisationChecks, registrationBody } from './registration';

const owner = { account: 'a@example.com', mailCode: '123456', pwd: 'Sunny-day1', repeatPassword: 'x' };
const country = { text: 'Germany', value: 'config.station.country.49' };
const organisation = {
  ...owner,
  name: 'Solar Ltd',
  parentOrgCode: 'EX01',
  contact: 'Al',
  address: '1',
  region: country,
};

test.each<[string, FormRecord, boolean, boolean, boolean]>([
  ['a complete owner', owner, true, true, true],
  ['no consent', owner, true, false, false],
  ['a wrong address', { ...owner, account: 'a@' }, true, true, false],
  ['a code of 5 digits', { ...owner, mailCode: '12345' }, true, true, false],
  ['a weak password', { ...owner, pwd: 'sunny1' }, true, true, false],
  ['no repeated password', { ...owner, repeatPassword: '' }, true, true, false],
  ['an owner as an organisation', owner, false, true, false],
  ['a complete organisation', organisation, false, true, true],
  ['an organisation without a country', { ...organisation, region: undefined }, false, true, false],
  ['a contact of one character', { ...organisation, contact: 'A' }, false, true, false],
])('%s', (_, value, isOwner, isAgreed, expected) => {
  expect(mayRegister(value, isOwner, isAgreed)).toBe(expected);
});

test('names have 2 to 200 characters', () => {
  expect(['', 'A', 'AB', 'A'.repeat(200), 'A'.repeat(201)].map(organisationChecks.name)).toEqual([
    'orgDetail.componyNameEmpty',
    'orgDetail.componyNameRule',
    undefined,
    undefined,
    'orgDetail.componyNameRule',
  ]);
});

test('what the server is told', () => {
  const now = '2027-01-01 12:00:00';
  const [ownerBody, organisationBody] = [true, false].map((isOwner) => registrationBody(organisation, isOwner, now));
  expect(JSON.stringify([ownerBody, organisationBody])).not.toContain(owner.pwd);
  expect(ownerBody).toMatchObject({ name: '', agreeTime: now, station: 'CHINE_STATION', stationType: 'info.40001' });
  expect(ownerBody).not.toHaveProperty('region');
  expect(organisationBody).toMatchObject({
    email: owner.account,
    name: 'Solar Ltd',
    region: country,
    countryId: country.value,
  });
  expect(organisationBody).not.toHaveProperty('station');
});
