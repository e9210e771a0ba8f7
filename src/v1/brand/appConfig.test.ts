const editionOf = (appId: string) => {
  jest.resetModules();
  jest.doMock('@/core/config/build', () => {
    const { appIds } = require('@/theme/editions.json');
    return { build: { APP_ID: appId, HEADER_KEY: appIds[appId] } };
  });
  const { appConfig, hasSites }: typeof import('./appConfig') = require('./appConfig');
  const { themeV1 }: typeof import('./themeV1') = require('./themeV1');
  return {
    hasSites,
    sites: Object.keys(appConfig.site),
    hasWebsite: appConfig.websiteUrl.officialWebsite !== '',
    colors: [themeV1.buttonColor, themeV1.buttonDisabledColor],
  };
};

const sites = ['CN', 'HK', 'EU'];

const maker = ['#5350A9', '#adb0f0'];

test.each([
  ['__UNI__K4M2Q9W', { hasSites: true, sites, hasWebsite: true, colors: maker }],
  ['__UNI__P9D4G7S', { hasSites: true, sites, hasWebsite: false, colors: ['#3582fa', '#92bbe9'] }],
  ['__UNI__T8K1R4D', { hasSites: false, sites: [], hasWebsite: false, colors: ['#0e6a38', '#E0E0E0'] }],
  // This interface was not made for it, though for another id of the same edition.
  ['__UNI__W1Y5Z8B', { hasSites: false, sites, hasWebsite: false, colors: maker }],
])('what the edition %s offers', (appId, offered) => {
  expect(editionOf(appId)).toEqual(offered);
});

test.each([
  ['https://eu.example', 'https://eu.example/api', 'https://eu.example/'],
  ['https://eu.example/api/', 'https://eu.example/api', 'https://eu.example/'],
  ['https://eu.example/apigate/api', 'https://eu.example/apigate/api', 'https://eu.example/apigate/'],
  // Without a server of its own the region has the edition's.
  ['', '', 'https://legacy.example/'],
])('the region at "%s" has its API at "%s"', (LEGACY_SITE_EU, api, webHost) => {
  jest.resetModules();
  jest.doMock('@/core/config/settings', () => ({
    settings: { LEGACY_HOST: 'https://legacy.example', LEGACY_SITE_CN: '', LEGACY_SITE_HK: '', LEGACY_SITE_EU },
  }));
  const { appConfig }: typeof import('./appConfig') = require('./appConfig');
  const { webHostV1 }: typeof import('../core/urlsV1') = require('../core/urlsV1');
  expect([appConfig.site.EU, webHostV1('EU')]).toEqual([api, webHost]);
});
