const editionOf = (appId: string) => {
  jest.resetModules();
  jest.doMock('@/core/config/build', () => {
    const { appIds } = require('@/theme/editions.json');
    return { build: { APP_ID: appId, HEADER_KEY: appIds[appId] } };
  });
  const { appConfig, hasSites }: typeof import('./appConfig') = require('./appConfig');
  return { hasSites, sites: Object.keys(appConfig.site), hasWebsite: appConfig.websiteUrl.officialWebsite !== '' };
};

const sites = ['CN', 'HK', 'EU'];

test.each([
  ['__UNI__K4M2Q9W', { hasSites: true, sites, hasWebsite: true }],
  ['__UNI__P9D4G7S', { hasSites: true, sites, hasWebsite: false }],
  ['__UNI__T8K1R4D', { hasSites: false, sites: [], hasWebsite: false }],
  // Not among the editions that this interface was made for.
  ['__UNI__W1Y5Z8B', { hasSites: false, sites, hasWebsite: false }],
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
