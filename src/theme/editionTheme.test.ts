import { appIds, editions } from './editions.json';
import { editionTheme } from './editionTheme';
import { features } from './has';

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
  expect(Object.values(appIds).filter((key) => !(key in editions))).toEqual([]);
});

test('editions name only features that the client knows', () => {
  const named = new Set(Object.values(editions).flatMap((edition) => edition.features));
  expect([...named].sort()).toEqual([...features].sort());
});
