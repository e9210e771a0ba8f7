import type { DeviceDetailEntry, DeviceDetailGroup } from '@/api/deviceApi';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { isGridInverter, isSecondDevice, isStorageInverter } from '@/device/identity/deviceSnRules';
import { SNParseUtil } from '@/device/identity/SNParseUtil';
import type { TextKey } from '@/i18n/dictionary';
import { type DeviceDetail, findData, isTable, rowsOf } from './deviceDetail';
import {
  baseLines,
  type DetailCard,
  type DetailLine,
  type DetailTable,
  type Form,
  statusLine,
  valueText,
  withUnit,
} from './groupCard';

type Kind = 'grid' | 'storage' | 'other';
type Place = readonly [group: number, row: number, form?: Form];

const energies: readonly Place[] = [
  [2, 100],
  [2, 110],
  [2, 120],
];

const common: readonly Place[] = [[3, 170, 'text'], [3, 180], [3, 190, 'sent'], [3, 200], ...energies];

const basics: Record<Kind, readonly Place[]> = {
  grid: [[3, 150, 'text'], [3, 160], [3, 170, 'sent'], [3, 180], [3, 190], ...energies],
  storage: [[3, 150, 'text'], [3, 155, 'text'], [3, 160, 'text'], ...common],
  other: common,
};

const states: Record<Kind, { status: number; subStatus: number }> = {
  grid: { status: 130, subStatus: 140 },
  storage: { status: 140, subStatus: 145 },
  other: { status: 140, subStatus: 145 },
};

const battery: readonly Place[] = [
  [6, 420, 'text'],
  [6, 425, 'sent'],
  [6, 427, 'text'],
  [6, 430],
  [6, 440],
  [6, 460, 'text'],
  [6, 470],
  [6, 480],
  [6, 490],
  [6, 500],
  [6, 510],
  [6, 520],
  [6, 530],
  [6, 540],
  [6, 550],
];

/** What feeds the house when the grid is away, by phase. */
const backup: readonly [row: number, caption: TextKey][] = [
  [0, 'inverter.backupV'],
  [1, 'inverter.backupC'],
  [2, 'inverter.backupP'],
  [4, 'inverter.backupF'],
];

const lineVoltages = { L12: 260, L23: 270, L31: 280 };

/** Ways to find what a reply holds for a device. */
function readerOf({ details }: DeviceDetail) {
  const entry = (group: number, row: number) => {
    const found = findData(details, group, row);
    return found && !isTable(found) ? found : undefined;
  };
  const table = (group: number, row: number) => {
    const found = findData(details, group, row);
    return found && isTable(found) ? found : undefined;
  };
  return {
    entry,
    table,
    cells: (found?: DeviceDetailGroup) => rowsOf(found) as DeviceDetailEntry[],
    title: (group: number) => details.find(({ order }) => order === group)?.groupName ?? '',
    /** Those that the device has; a label is part of what it sends. */
    lines: (places: readonly Place[]): DetailLine[] =>
      places.flatMap(([group, row, form]) => {
        const found = entry(group, row);
        return found?.label ? [{ label: found.label, value: valueText(found, form) }] : [];
      }),
  };
}

/** What an inverter does, in a few words. */
export function summaryLines(detail: DeviceDetail, sn: string): DetailLine[] {
  const { entry, lines } = readerOf(detail);
  const pv = rowsOf(detail.details[0]).find(({ order }) => order === 100) as DeviceDetailEntry | undefined;
  const soc = isStorageInverter(sn) ? entry(6, 500)?.value : undefined;
  return [
    { label: i18nFormat('inverter.pvPower'), value: valueText(pv) },
    ...(isGridInverter(sn)
      ? []
      : [
          { label: 'SOC', value: valueText({ value: soc, unit: '%' }) },
          { label: i18nFormat('inverter.batteryPower'), value: valueText(entry(6, 470)) },
        ]),
    ...lines([[6, 455, 'text']]),
  ];
}

/** All values of an inverter. What is shown depends on its kind, its phases and inputs, and its part in the plant. */
export function inverterCards(detail: DeviceDetail, sn: string): DetailCard[] {
  const { entry, table, cells, title, lines } = readerOf(detail);
  const kind: Kind = isGridInverter(sn) ? 'grid' : isStorageInverter(sn) ? 'storage' : 'other';
  const isStorage = kind === 'storage';
  const { xiang: phaseCount = 0, lu: inputCount = 0 } = new SNParseUtil().parse(sn);
  const phases = Array.from({ length: phaseCount }, (_phase, index) => `L${index + 1}`);
  const role = isStorage ? entry(2, 20)?.value : undefined;
  const isFollower = role === 'DEVICE_ROLE_P_FOLLOWER';
  const isMaster = role === 'DEVICE_ROLE_P_MASTER';
  const isOffGrid = isStorage && detail.meta.WORK_MODEL === 'OFF_GRID_MODE';
  const hasExportLimit = kind === 'grid' && detail.meta.ANTI === '1';

  const tableRows = (group: number, row: number, caption?: TextKey, name?: string): DetailTable['rows'] => {
    const found = table(group, row);
    if (!found && !caption) return [];
    // The client's own captions end in the unit that most devices use, but not all.
    const label = caption ? i18nFormat(caption).replace(/ ?\([^()]*\)$/, '') : (name ?? found!.groupName);
    return [{ label: withUnit(label, cells(found)[0]?.unit), values: cells(found).map(({ value }) => value) }];
  };

  const basicCard = (): DetailCard => {
    const { status, subStatus } = states[kind];
    const explained = entry(3, subStatus);
    const hidesParallelNumber = isFollower || isSecondDevice(sn) || !entry(3, 160)?.value;
    const places = basics[kind].filter(([, row]) => !(isStorage && row === 160 && hidesParallelNumber));
    return {
      title: i18nFormat('inverter.inverterBasicParameter'),
      parts: [
        [
          statusLine(entry(3, status)),
          ...(explained ? [{ label: explained.label, value: valueText(explained, 'text'), entry: explained }] : []),
          ...baseLines(detail),
          ...lines(places),
        ],
      ],
    };
  };

  const gridCard = (): DetailCard => {
    const between = cells(table(4, 5));
    return {
      title: title(4) && i18nFormat('inverter.inverterAlternatingCurrentParam'),
      parts: [
        {
          heads: phases,
          rows: [
            ...tableRows(4, 0),
            ...tableRows(4, 1),
            ...(isStorage ? tableRows(4, 2, 'inverter.alternatingP') : []),
          ],
        },
        ...(kind === 'grid' && phaseCount === 3
          ? [
              {
                heads: Object.keys(lineVoltages),
                rows: [
                  {
                    label: withUnit(i18nFormat('inverter.lineVoltage'), 'V'),
                    values: Object.values(lineVoltages).map(
                      (order) => between.find((cell) => cell.order === order)?.value ?? null,
                    ),
                  },
                ],
              },
            ]
          : []),
      ],
    };
  };

  const pvCard = (): DetailCard => {
    const columns = [0, 1, 2].map((row) => table(5, row)).filter((column) => column !== undefined);
    return {
      title: columns.length > 0 ? i18nFormat('inverter.pvSide') : '',
      parts: [
        {
          heads: columns.map((column) => withUnit(column.groupName, cells(column)[0]?.unit)),
          rows: Array.from({ length: inputCount }, (_input, index) => ({
            label: `PV${index + 1}`,
            values: columns.map((column) => cells(column)[index]?.value ?? null),
          })),
        },
      ],
    };
  };

  const batteryCard = (): DetailCard => {
    const model = entry(6, 420);
    const hasNone = model?.value === 'No_Battery';
    return {
      title: title(6),
      parts: [hasNone ? [{ label: model.label, value: i18nFormat('No_Battery') }] : lines(battery)],
    };
  };

  const backupCard = (): DetailCard => {
    const load = { label: i18nFormat('device.loadPower'), value: valueText(entry(7, 630)) };
    if (!isStorage) return { title: title(7), parts: [[load]] };
    const standsAlone = (phaseCount === 1 || phaseCount === 3) && !isFollower && !isMaster;
    const rows = backup.flatMap(([row, caption]) => tableRows(7, row, caption));
    return {
      title: title(7),
      parts: [{ heads: phases, rows: standsAlone ? [...rows, ...tableRows(8, 2, undefined, title(8))] : rows }],
    };
  };

  const meterCard = (): DetailCard => {
    const group = isStorage ? 9 : 6;
    const total = lines([[group, isStorage ? 710 : 590]]);
    const byPhase = phases.map((index, phase) => ({
      label: i18nFormat('device.meterPower', { index }),
      value: valueText(cells(table(group, 2))[phase]),
    }));
    const isThreePhase = phaseCount === 3;
    return {
      title: title(group),
      parts: [[...(!isStorage || isThreePhase ? total : []), ...(isStorage || isThreePhase ? byPhase : [])]],
    };
  };

  return [
    basicCard(),
    gridCard(),
    pvCard(),
    ...(isStorage ? [batteryCard()] : []),
    ...(isStorage || hasExportLimit ? [backupCard()] : []),
    ...((isStorage && !isFollower && !isOffGrid) || hasExportLimit ? [meterCard()] : []),
  ].filter((card) => card.title);
}
