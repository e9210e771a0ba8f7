import { placeOf } from './placeOf';

const page = 'https://portal.example/help?token=t';

test.each([
  ['https://portal.example/terms', 'here'],
  ['HTTPS://Portal.example?a=1', 'here'],
  ['https://portal.example:8443/', 'outside'],
  ['https://portal.example.evil.example/', 'outside'],
  ['https://portal.example@evil.example/', 'outside'],
  ['https://other.example/', 'outside'],
  ['mailto:help@portal.example', 'outside'],
  ['tel:+49123', 'outside'],
  ['itms-apps://apps.example/1', 'outside'],
  ['market://details?id=a', 'outside'],
  ['http://portal.example/', 'nowhere'],
  ['intent://scan#Intent;scheme=pay;end', 'nowhere'],
  ['javascript:alert(1)', 'nowhere'],
  ['file:///data/secrets', 'nowhere'],
])('%s opens %s', (address, place) => {
  expect(placeOf(address, page)).toBe(place);
});
