import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import type { SNInvergerInfo } from '@/core/session/sessionGlobals';
import { charsAt } from './charsAt';
import { getElement } from './DeviceSNTypeUtil';
import { seriesOf } from './familyOf';
import { serialCategory } from './serialCategory';

const counts: Record<string, number> = { 单: 1, 双: 2, 三: 3, 四: 4, '4': 4, 十: 10 };
const regions: Record<string, string> = { '0': '国内', '1': '国外', '2': '预留' };

/** By the characters at positions 1, 8 and 12. */
const meterModels: Record<string, string> = {
  A01: 'QMK-MA(1P)',
  A02: 'QMK-MA(2P)',
  A03: 'QMK-MA(3P)',
  A13: 'QMK-5A(3P)',
  Z01: 'ZK-MA(1P)',
  Z02: 'ZK-MA(2P)',
  Z03: 'ZK-MA(3P)',
  Z13: 'ZK-5A(3P)',
};

/** By the characters at positions 8, 12, 13 and 15. */
const dataloggerModels: Record<string, string> = {
  '0000': 'QDL-1000',
  '0001': 'QDL-1000(4G-CN)',
  '0002': 'QDL-1000(4G-EU)',
  '0003': 'QDL-1000(4G-AU)',
  '100A': 'T9KF',
};

/** Model names carry the rated power after the first hyphen: "KXV-10K-25", "LDS1M-3.3kW". */
function standardPower(modelName: string): string {
  const power = /^(\d+(?:\.\d+)?)(?:K|kW)/.exec(modelName.split('-')[1] ?? '');
  return power ? `${Number(power[1]).toFixed(2)}kW` : '--';
}

type Model = Omit<SNInvergerInfo, 'afterSales'>;

function inverterModel(sn: string): Model {
  const model = getElement(seriesOf(sn), charsAt(sn, 15), charsAt(sn, 1), charsAt(sn, 14));
  return {
    ...model,
    parentBrand: model.brand === 'LEDRANO' ? '--' : model.parentBrand,
    standardPower: standardPower(model.parentBrand),
    xiang: SNParseUtil.parseHan(model.type.charAt(0)),
    lu: SNParseUtil.parseHan(model.type.charAt(2)),
  };
}

function modelOf(sn: string): Model {
  switch (charsAt(sn, 3)) {
    case 'M':
      return charsAt(sn, 13) === '1' ? { parentBrand: SNParseUtil.getSmartDeviceType(charsAt(sn, 1, 8, 12)) } : {};
    case 'A':
      return {};
    case 'L':
      return ['1', '5'].includes(charsAt(sn, 1))
        ? { parentBrand: 'Datacell1000' }
        : { parentBrand: SNParseUtil.getCollectType(charsAt(sn, 8, 12, 13, 15)) };
    default:
      return inverterModel(sn);
  }
}

function productType(sn: string): InverterTypeEnum | null {
  const category = serialCategory(sn);
  return category && category !== 'SMART_DEVICE' && category !== 'SMART_DEVICE_RMM' ? InverterTypeEnum[category] : null;
}

/** Reads the 16 characters of a serial number, also when they stand between two hyphens. */
export class SNParseUtil {
  static parseHan = (numeral: string) => counts[numeral] ?? 0;
  static getSmartDeviceType = (code: string) => meterModels[code] ?? '';
  static getCollectType = (code: string) => dataloggerModels[code] ?? '';

  parse(text: string): SNInvergerInfo {
    const afterSales = '0';
    if (!text) return { afterSales };
    // One of digits alone may come as a number.
    const [whole, sn = whole] = String(text).split('-');
    return {
      ...modelOf(sn),
      region: regions[charsAt(sn, 2)] ?? '',
      productType: productType(sn),
      year: charsAt(sn, 5, 6),
      month: charsAt(sn, 16),
      afterSales,
    };
  }
}
