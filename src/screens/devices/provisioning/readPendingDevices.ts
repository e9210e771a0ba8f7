import type { PendingDeviceEntry, ProvisioningParams } from '@/core/navigation/params/station';
import { isStorageInverter } from '@/device/identity/deviceSnRules';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { readFields } from '@/device/link/fields';
import { isWirelessOnly } from '@/device/link/networkFields';

const inverter = { sn: 'SN', code: 'checkCode' } as const;
const datalogger = { sn: 'DeviceSN', code: 'DeviceCheckCode' } as const;

/**
 * Asks the device at hand for the numbers with which it joins the station: its own and that of the inverter behind it.
 * One without a number is not there.
 */
export async function readPendingDevices(
  params: ProvisioningParams,
  signal: AbortSignal,
): Promise<PendingDeviceEntry[]> {
  const asked = isWirelessOnly(params) ? [inverter] : [inverter, datalogger];
  const fields = asked.flatMap(({ sn, code }) => [sn, code]);
  const held = await readFields(fields, { signal });
  const textOf = (field: string) => String(held[field] ?? '').replace(/\0/g, '');
  return asked.flatMap((device) => {
    const sn = textOf(device.sn);
    if (!sn) return [];
    const inverterType = isStorageInverter(sn) ? 'STORAGE_INVERTER' : 'GRID_INVERTER';
    return {
      stationId: params.stationId,
      deviceSource: 'MANUL_ENTRY',
      sn,
      deviceName: sn,
      code: textOf(device.code),
      type: device === datalogger ? 'CAPTURE_RODS' : inverterType,
      deviceType: new SNParseUtil().parse(sn).parentBrand,
    };
  });
}
