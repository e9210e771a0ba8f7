import { type Settings, settings } from '@/core/config/settings';
import basePalette from './basePalette';
import { type EditionColors, type EditionData, editions } from './editions';
import { type LanguageCode, languageOptions } from './languages';

export interface LanguageOption {
  /** The language's own name. */
  name: string;
  value: string;
}

export type SiteArea = 'TEST' | 'DEV' | 'CN' | 'EU';

interface EditionBrand extends EditionColors, EditionData {
  headerKey: string;
  languageList: LanguageOption[];
  /** The portal's web host: one, or one for each site area. */
  domain: string | Record<SiteArea, string>;
  websiteUrl: { termsOfUse: string; privacyPolicy: string; officialWebsite: string };
}

export type EditionTheme = Readonly<Omit<typeof basePalette, keyof EditionBrand> & EditionBrand>;

function webHosts(folder: string, byArea: boolean, isTestBuild: boolean, hosts: Settings): EditionTheme['domain'] {
  const production = hosts.WEB_HOST || `https://${folder}.example`;
  const test = hosts.WEB_HOST_TEST || `https://test.${folder}.example`;
  if (!byArea) return isTestBuild ? test : production;
  return { TEST: test, DEV: hosts.WEB_HOST_DEV || test, CN: hosts.WEB_HOST_CN || production, EU: production };
}

/** The whole record of an edition: the shared palette, the edition's colours, then its own data. */
export function editionTheme(headerKey: string, isTestBuild: boolean, hosts: Settings = settings): EditionTheme {
  const edition = editions[headerKey];
  const { folder } = edition;
  return {
    ...basePalette,
    ...edition.colors,
    headerKey,
    languageList: languageOptions(...(edition.languages as LanguageCode[])),
    domain: webHosts(folder, edition.hosts === 'byArea', isTestBuild, hosts),
    websiteUrl: {
      termsOfUse: `/f/${folder}/termsOfUse.html?`,
      privacyPolicy: `/f/${folder}/privacyPolicy.html?`,
      officialWebsite: edition.officialWebsite ? hosts.OFFICIAL_WEBSITE || `https://www.${folder}.example` : '',
    },
    haveSite: edition.haveSite,
    showDownLoad: edition.showDownLoad,
    chargingButtonisGradient: edition.chargingButtonisGradient,
    liquid: edition.liquid,
    addDeviceImage: edition.addDeviceImage,
  };
}
