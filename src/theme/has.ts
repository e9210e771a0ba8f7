import { build } from '@/core/config/build';
import { editions } from './editions';

/** What only some editions have or show. `features` in editions.json names them for each edition. */
export const features = [
  'demo',
  'feedback',
  'loadManagement',
  'batteryHistory',
  'systemStrategy',
  'dieselGenerator',
  'deviceLogForOwners',
  'testSites',
  'installerRegistration',
  'oneColorDiagrams',
  'ownInverterPictures',
  'redHeader',
  'partnerTopic',
  'partnerRegistration',
  'partnerStore',
  'nordPool',
  'addsChargers',
  'addsDataloggers',
  'orgEmailEditing',
  'makesInverters',
] as const;

const own: readonly string[] = editions[build.HEADER_KEY].features;

/** Whether the edition that this build is made for has it. */
export const has = (feature: (typeof features)[number]): boolean => own.includes(feature);
