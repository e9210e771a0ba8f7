import { toStationBody, toStationForm } from './stationForm';

const station = {
  _id: '1',
  name: 'Hill 7',
  address: 'Oslo, Norway',
  lon: 10.75,
  lat: 59.91,
  country: 'config.station.country.127',
  countryName: 'Norge (Norway)',
  timeZoneId: 'config.station.timezone.3',
  timeZoneIdName: 'UTC+02:00',
  currencyUnitId: 'config.station.currency.46',
  currencyIdName: 'EUR(€)/kWh',
  stationTypeId: 'config.station.type.1',
  joinGridDate: '2025-06-10',
  installedCapacity: 6.6,
  batteryCapacity: 0,
  eleValence: 0.08,
  elePrice: 0.32,
};

test('a station that is saved as it was loaded stays as it was', () => {
  const { _id, countryName, timeZoneIdName, currencyIdName, ...sent } = station;
  expect(JSON.parse(JSON.stringify(toStationBody(toStationForm(station))))).toEqual(sent);
  // An empty one would take off the owner whom a colleague has named meanwhile.
  expect(toStationForm({ ...station, ownerEmail: '' }).email).toBeUndefined();
});

test('what was left empty is not sent, nor a point that no map has told', () => {
  const form = {
    ...toStationForm(station),
    stationAddress: { text: 'Hill 7', value: 'Hill 7' },
    batteryCapacity: '',
    capacity: '12.',
  };
  const body = JSON.parse(JSON.stringify(toStationBody(form)));
  expect(body).toMatchObject({ address: 'Hill 7', installedCapacity: 12 });
  for (const key of ['lon', 'lat', 'countryShortCode', 'batteryCapacity', 'detailedAddress', 'imgUrl']) {
    expect(body).not.toHaveProperty(key);
  }
});
