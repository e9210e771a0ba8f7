import { canCreate, canUpdate, plainDate, problemIn, type TypedField } from './stationRules';

test.each<[TypedField, string | undefined, string]>([
  ['email', '', ''],
  ['email', 'owner@', 'emailFormatError'],
  ['name', undefined, ''],
  ['name', '', 'stationNameNotEmpty'],
  ['name', 'A', 'stationNameLength'],
  ['componentCapacity', '', 'totalCapacityNotEmpty'],
  ['componentCapacity', '0', 'capacityMax'],
  ['componentCapacity', '1000000', ''],
  ['componentCapacity', '1000000.001', 'capacityMax'],
  ['componentCapacity', '12.3456', 'digitLength'],
  ['componentCapacity', '1 250', 'base.noNumber'],
  ['totalNumberOfComponents', '', 'numberIsInt'],
  ['totalNumberOfComponents', '0', 'numberMax'],
  ['totalNumberOfComponents', '-3', 'numberMax'],
  ['totalNumberOfComponents', '2.5', 'numberIsInt'],
  ['totalNumberOfComponents', '16', ''],
])('%s "%s" gives "%s"', (field, value, message) => {
  expect(problemIn({ [field]: value }, field)).toBe(message);
});

const chosen = {
  countryId: 'de',
  countryName: 'Germany',
  timeZoneId: 'cet',
  timeZoneName: 'UTC+01:00',
  approximateAddress: 'Freiburg',
  powerstationType: '1',
  powerstationTypeName: 'Residential',
  currencyId: '7',
  currency: 'EUR',
  income: '0.25',
};

test('a new station needs what is chosen, and no field with a problem', () => {
  expect(canCreate(chosen)).toBe(true);
  expect(canCreate({ ...chosen, isUploading: true })).toBe(false);
  expect(canCreate({ ...chosen, income: '0' })).toBe(false);
  expect(canCreate({ ...chosen, approximateAddress: '' })).toBe(false);
  expect(canCreate({ ...chosen, totalNumberOfComponents: '' })).toBe(false);
});

test('a station that exists keeps its capacity, and its organisation unless it is the owner who changes it', () => {
  const station = { ...chosen, name: 'Hill', installTime: '2025-06-10', componentCapacity: 6.6, distributorCode: 'EX' };
  expect(canUpdate(station, false)).toBe(true);
  expect(canUpdate({ ...station, totalNumberOfComponents: '' }, false)).toBe(true);
  expect(canUpdate({ ...station, componentCapacity: '12.3456' }, false)).toBe(false);
  expect(canUpdate({ ...station, distributorCode: '' }, false)).toBe(false);
  expect(canUpdate({ ...station, distributorCode: '' }, true)).toBe(true);
});

test.each([
  ['03.04.2025', 'DD.MM.YYYY HH:mm:ss', '2025-04-03'],
  ['03/04/2025', 'HH:mm:ss MM/dd/yyyy', '2025-03-04'],
  ['2025-04-03', 'DD.MM.YYYY', '2025-04-03'],
  ['03.04.2025', undefined, '03.04.2025'],
  [undefined, 'DD.MM.YYYY', undefined],
])('the date %s of an organisation that writes %s is %s', (value, timeFormat, date) => {
  expect(plainDate(value, timeFormat)).toBe(date);
});
