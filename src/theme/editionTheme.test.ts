import { editions } from './editions';
import { appIds, legacyGuests } from './editions.json';
import { editionTheme } from './editionTheme';
import { features } from './has';
import { languageNames } from './languages';

test('an edition takes its own colours over the shared ones', () => {
  const { buttonColor, headerKey, languageList, '--primary-color': primary } = editionTheme('DRN', false);
  expect({ buttonColor, headerKey, languageList, primary }).toEqual({
    buttonColor: '#0e6a38',
    headerKey: 'DRN',
    languageList: [{ name: 'Polski', value: 'pl' }],
    primary: '#676CC4',
  });
});

test('a test build moves single hosts to their test host and leaves hosts by area', () => {
  expect(editionTheme('KDM', true).domain).not.toBe(editionTheme('KDM', false).domain);
  expect(editionTheme('BRV', true).domain).toEqual(editionTheme('BRV', false).domain);
});

test('every application id names an edition', () => {
  const named = [...Object.values(appIds), ...Object.values(legacyGuests)];
  expect(named.filter((key) => !(key in editions))).toEqual([]);
  expect(Object.keys(legacyGuests).filter((id) => !(id in appIds))).toEqual([]);
});

test('editions say only what the client understands', () => {
  const known: readonly string[] = features;
  const faults = Object.entries(editions).flatMap(([key, { languages, features: own, hosts, colors }]) => [
    ...languages.filter((code) => !(code in languageNames)).map((code) => `${key}: language ${code}`),
    ...own.filter((name) => !known.includes(name)).map((name) => `${key}: feature ${name}`),
    ...(['one', 'byArea'].includes(hosts) ? [] : [`${key}: hosts ${hosts}`]),
    // Shades are reckoned from it.
    ...(/^#[\da-f]{6}$/i.test(colors.buttonColor) ? [] : [`${key}: buttonColor ${colors.buttonColor}`]),
  ]);
  expect(faults).toEqual([]);
});

test('every feature belongs to an edition', () => {
  const named = Object.values(editions).flatMap((edition) => edition.features);
  expect(features.filter((name) => !named.includes(name))).toEqual([]);
});
