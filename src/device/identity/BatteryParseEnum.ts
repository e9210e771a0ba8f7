export interface BatteryMode {
  /** Brand and model: the register `batteryMode` holds brand x 65536 + model. */
  bytes: readonly [brand: number, model: number];
  brand: string;
  name: string;
}

export const BatteryParseEnum = {
  BREVALIN_0: { bytes: [1, 0], brand: 'brevalin', name: '--' },
  BREVALIN_1: { bytes: [1, 1], brand: 'brevalin', name: '--' },
  BREVALIN_2: { bytes: [1, 2], brand: 'brevalin', name: 'QBS-5150' },
  Default_0: { bytes: [3, 0], brand: 'Default', name: 'No_Battery' },
  Default_1: { bytes: [3, 1], brand: 'Default', name: 'Default HV_1' },
  EMS: { bytes: [2, 0], brand: 'EMS', name: 'EMS_HV' },
  KORDAMET_LI_HV: { bytes: [10, 0], brand: 'Kordamet Li-HV', name: 'KordLi_HV' },
  AOBOET: { bytes: [11, 0], brand: 'AOBOET', name: 'Aobo_ET' },
  DYNESS: { bytes: [12, 0], brand: 'DYNESS', name: 'Dyness' },
  PYLON: { bytes: [13, 0], brand: 'Pylon', name: 'Pylon_HV' },
  SOLUNA: { bytes: [14, 0], brand: 'Soluna', name: 'Soluna_HV' },
  RAVOLINE: { bytes: [15, 0], brand: 'Ravoline', name: 'RV_B' },
  WECO: { bytes: [16, 0], brand: 'WECO', name: 'WeCo_HV' },
  TERNIA: { bytes: [17, 0], brand: 'TERNIA', name: 'TERNIA' },
  JINGKONG: { bytes: [18, 0], brand: 'jingkong', name: 'Mint-JKE' },
  FIALTO: { bytes: [19, 0], brand: 'Fialto', name: 'Fialto_HV' },
  DREAM_MAKER: { bytes: [20, 0], brand: 'DreamMaker', name: 'DreamMaker_HV' },
  PRANWICK: { bytes: [21, 0], brand: 'Pranwick', name: 'Pranwick_HV' },
  BOOSTESS: { bytes: [22, 0], brand: ' BOOSTESS', name: 'Boost_HV' },
  ORVESSA: { bytes: [23, 0], brand: ' ORVESSA', name: 'e-Velmix-HV' },
} as const satisfies Record<string, BatteryMode>;
