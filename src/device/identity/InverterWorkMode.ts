import type { TextKey } from '@/i18n/dictionary';

export interface WorkMode {
  /** Value of the register `workMode`. */
  bytes: number;
  en: string;
  zh: string;
  /** The name that users see. */
  langCodeKey: TextKey;
}

export const InverterWorkMode = {
  GENERAL_MODE: { bytes: 0x0101, en: 'General Mode', zh: '通用模式', langCodeKey: '40068' },
  ECONOMIC_MODE: { bytes: 0x0102, en: 'Economic Mode', zh: '经济模式', langCodeKey: '40069' },
  UPS_MODE: { bytes: 0x0103, en: 'UPS Mode', zh: 'UPS模式', langCodeKey: '40070' },
  OFF_GRID_MODE: { bytes: 0x0200, en: 'Off-Grid Mode', zh: '离网模式', langCodeKey: '40071' },
  EMS_AC_CTRL_MODE: { bytes: 0x0301, en: 'EMS_ACCtrl', zh: 'EMS AC调度模式', langCodeKey: '40170' },
  EMS_GENERAL_MODE: { bytes: 0x0302, en: 'EMS_General Mode', zh: 'EMS通用模式', langCodeKey: '40171' },
  EMS_BATTERY_CTRL_MODE: { bytes: 0x0303, en: 'EMS_BattCtrl Mode', zh: 'EMS Battery调度模式', langCodeKey: '40172' },
  EMS_OFF_GRID_MODE: { bytes: 0x0304, en: 'EMS_OffGrid Mode', zh: 'EMS离线模式', langCodeKey: '40173' },
  peakShift_MODE: { bytes: 0x0104, en: 'Peak shifting', zh: '过载补偿模式', langCodeKey: 'workModel.peakShift' },
  feedIn_MODE: { bytes: 0x0105, en: 'Feed-in mode', zh: '优先上网模式', langCodeKey: 'workMode.feedIn' },
  toU_MODE: { bytes: 0x0400, en: 'ToU mode', zh: '分时控制模式', langCodeKey: 'workModel.toU' },
} as const satisfies Record<string, WorkMode>;
