import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { ByteUtil } from '@/device/protocol/ByteUtil';
import type { FieldValues } from '@/device/protocol/registerRuns';
import type { TextKey } from '@/i18n/dictionary';
import type { InfoRow } from './inverterRows';

export const dataloggerFields = [
  'DeviceSN',
  'DeviceCheckCode',
  'CommunicationModule',
  'CaptureRodsIP',
  'BleMac',
  'ModuleFirmwareVersionMain',
  'ModuleFirmwareVersionInner',
];

const networks: Record<string, string> = { 2: 'WIFI', 4: 'LAN' };

/** The bytes of a number as an address; empty for none. */
const address = (value: unknown, length: number, separator: string, write: (byte: number) => string) =>
  value ? Array.from(new ByteUtil().numToUint8Array(Number(value), length), write).join(separator) : '';

const twoDigits = (value: unknown) => String(value).padStart(2, '0');

/** What an inverter tells of the datalogger on it. */
export function dataloggerRows(values: FieldValues, t: (key: TextKey) => string): InfoRow[] {
  const text = (name: string) => String(values[name] ?? '').replaceAll('\0', '');
  const serial = text('DeviceSN');
  const { ModuleFirmwareVersionMain: main, ModuleFirmwareVersionInner: inner } = values;
  const isVersionKnown = typeof main === 'number' && typeof inner === 'number';
  return [
    { title: 'SN', value: serial, canCopy: serial !== '' },
    { title: t('device.checkCode'), value: text('DeviceCheckCode') },
    { title: t('directConnection.pdf.deviceModelText'), value: new SNParseUtil().parse(serial).parentBrand ?? '' },
    { title: t('inverter.baseInfo.commMode'), value: networks[text('CommunicationModule')] ?? '' },
    { title: t('realtime.rmd.addressIP'), value: address(values.CaptureRodsIP, 4, '.', String) },
    {
      title: t('realtime.rmd.addressMAC'),
      value: address(values.BleMac, 6, ':', (byte) => byte.toString(16).padStart(2, '0')),
    },
    {
      title: t('directConnection.params.assistantFirmwareVersion'),
      value: isVersionKnown ? `V1.${twoDigits(main)}.${twoDigits(inner)}` : '',
    },
  ];
}
