import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import type { DeviceDataGroupV1 } from '@/v1/api/device';
import type { DeviceFacts } from '../../plant/facts';
import type { Station } from '../../plant/Station';
import type { Group, Row } from '../detailRows';
import { valuesOf } from '../liveDetail';
import type { Call } from '../router';
import { wordsIn } from '../words';
import { statusCodes } from './deviceRecord';
import { languageOf } from './languageOf';

const isGroup = (entry: Row | Group): entry is Group => 'contents' in entry;
const nameOf = (name: string, unit: string) => (unit ? `${name} (${unit})` : name);

/** Values by phase or by input: a row for each of them, the quantities above. */
function tableOf(label: string, quantities: Group[]): Omit<DeviceDataGroupV1, 'labelId'> {
  const columns = quantities.map(({ groupName, contents }) => ({ groupName, cells: contents as Row[] }));
  return {
    label,
    // The server has both forms.
    tableTransposition: columns.length > 2,
    tableMeta: [{ name: '' }, ...columns.map(({ groupName, cells }) => ({ name: nameOf(groupName, cells[0].unit) }))],
    data: columns[0].cells.map((cell, place) => ({
      value0: { value: cell.label },
      ...Object.fromEntries(columns.map(({ cells }, index) => [`value${index + 1}`, { value: cells[place]?.value }])),
    })),
  };
}

/** What the current interface shows of a device now, in the form of the legacy one. */
export function deviceNow(call: Call, station: Station, device: DeviceFacts) {
  const language = languageOf(call);
  const t = wordsIn(language);
  const status = station.deviceStatus(device);
  const { groups } = valuesOf({ ...call, headers: { ...call.headers, lang: language } }, station, device);
  const line = ({ order, label, value, unit }: Row) =>
    value === status
      ? { field: 'deviceStatus', name: label, value: statusCodes[status] }
      : { field: String(order), name: nameOf(label, unit), value };

  const config = groups.flatMap(({ groupName, contents }) => {
    const lines = contents.filter((entry): entry is Row => !isGroup(entry) && !`${entry.value}`.startsWith('DEVICE_'));
    const quantities = contents.filter(isGroup).filter((each) => each.contents.length);
    return [
      ...(lines.length ? [{ label: groupName, data: lines.map(line) }] : []),
      ...(quantities.length ? [tableOf(lines.length ? '' : groupName, quantities)] : []),
    ];
  });
  if (device.kind.endsWith('INVERTER')) {
    const address = Number(registerAddressMap.antiRefluxState);
    const isLimited = call.plant.registers.of(station, device).value(address) === 1;
    config[0].data?.push(
      { field: 'antiStatus', name: t('inverter.antiRefluxState'), value: Number(isLimited) },
      { field: 'MeterStatus', name: t('meterStatus'), value: 1 },
    );
  }
  return {
    dataTime: station.lastSeen ?? '',
    config: config.map((group, place): DeviceDataGroupV1 => ({ labelId: String(place + 1), ...group })),
  };
}
