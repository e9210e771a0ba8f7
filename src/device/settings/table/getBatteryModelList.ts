import { BatteryParseEnum } from '../../identity/BatteryParseEnum';
import { charsAt } from '../../identity/charsAt';
import { label } from '../settingBuilders';
import type { SettingOption } from '../settingTypes';

type BatteryKey = readonly [brand: number, model: number];

export interface BatteryOption extends SettingOption {
  key: BatteryKey;
}

const models = {
  'QBS-5150': BatteryParseEnum.BREVALIN_2.bytes,
  Brevalin_HV: BatteryParseEnum.BREVALIN_1.bytes,
  EMS_HV: BatteryParseEnum.EMS.bytes,
  No_Battery: BatteryParseEnum.Default_0.bytes,
  'Default HV_1': BatteryParseEnum.Default_1.bytes,
  KordLi_HV: BatteryParseEnum.KORDAMET_LI_HV.bytes,
  Aobo_ET: BatteryParseEnum.AOBOET.bytes,
  Dyness: BatteryParseEnum.DYNESS.bytes,
  Pylon_HV: BatteryParseEnum.PYLON.bytes,
  Soluna_HV: BatteryParseEnum.SOLUNA.bytes,
  Ravo: BatteryParseEnum.RAVOLINE.bytes,
  WeCo_HV: BatteryParseEnum.WECO.bytes,
  TERNIA: BatteryParseEnum.TERNIA.bytes,
  'Mint-JKE': BatteryParseEnum.JINGKONG.bytes,
  Fialto_HV: BatteryParseEnum.FIALTO.bytes,
  DreamMaker_HV: BatteryParseEnum.DREAM_MAKER.bytes,
  Pranwick_HV: BatteryParseEnum.PRANWICK.bytes,
  Boost_HV: BatteryParseEnum.BOOSTESS.bytes,
  'e-Velmix-HV': BatteryParseEnum.ORVESSA.bytes,
  Sunwoda_HV: [25, 0],
  TESSARO: [26, 0],
  DR_HV: [27, 0],
  'Fenwar-P-HV': [29, 0],
  Nuvelo_1: [31, 0],
  BMZ: [32, 0],
  EnerShare: [33, 0],
} satisfies Record<string, BatteryKey>;

type BatteryName = keyof typeof models;

const common: readonly BatteryName[] = [
  'EMS_HV',
  'No_Battery',
  'Default HV_1',
  'KordLi_HV',
  'Aobo_ET',
  'Dyness',
  'Pylon_HV',
  'Soluna_HV',
  'WeCo_HV',
  'Mint-JKE',
  'Sunwoda_HV',
];
const commonBut = (missing: BatteryName) => common.filter((name) => name !== missing);

/** The batteries that go with an inverter, by the brand characters of its serial number. */
const byBrand: readonly (readonly [brands: string, names: readonly BatteryName[]])[] = [
  ['50 Z1 70', ['KordLi_HV']],
  ['51', ['EMS_HV', 'No_Battery', 'Default HV_1', 'KordLi_HV']],
  ['71 88 92 94 96 97 98 99 9A 9B 9C 9G 9H B1 B4 C0 Z2', common],
  ['84', ['Ravo']],
  ['86', [...common, 'Pranwick_HV']],
  ['87', [...commonBut('Aobo_ET'), 'Ravo']],
  ['91', ['QBS-5150', 'EMS_HV', 'No_Battery', 'TERNIA']],
  ['93', [...commonBut('Mint-JKE'), 'Fialto_HV']],
  ['95', [...common, 'Boost_HV']],
  ['9J', [...common, 'Nuvelo_1']],
  ['A0 ZZ', ['QBS-5150', 'Brevalin_HV', ...common, 'DR_HV', 'BMZ', 'EnerShare']],
  ['B0', [...common, 'DreamMaker_HV']],
  ['B2', [...common, 'e-Velmix-HV']],
  ['B5', ['EMS_HV', 'No_Battery', 'Default HV_1', 'TESSARO']],
  ['B6', [...common, 'EnerShare']],
  ['B9', ['EMS_HV', 'No_Battery', 'Fenwar-P-HV']],
  ['BA', ['EMS_HV', 'No_Battery', 'BMZ']],
  ['C1', ['EMS_HV', 'No_Battery', 'DR_HV']],
  ['D2', ['Brevalin_HV', ...common]],
  ['Z3', ['QBS-5150', 'Brevalin_HV', ...common]],
];
const anyBrand: readonly BatteryName[] = ['QBS-5150', ...common];

/** The maker's own batteries stand together. */
const sortText = (name: BatteryName) => (name === 'Brevalin_HV' ? 'QBS-5150_' : name);

/** The battery models that can be set on an inverter, by name. */
export function getBatteryModelList(sn = ''): BatteryOption[] {
  const brand = charsAt(sn, 1, 14);
  const names = byBrand.find(([brands]) => brands.split(' ').includes(brand))?.[1] ?? anyBrand;
  return [...names]
    .sort((a, b) => (sortText(a) < sortText(b) ? -1 : 1))
    .map((name) => {
      // Inverters of this brand know the battery under another code.
      const key = brand === '84' ? BatteryParseEnum.AOBOET.bytes : models[name];
      return { value: key[0] * 65536 + key[1], key, text: label(name) };
    });
}
