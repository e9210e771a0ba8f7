/*
 * Answers requests about a single device: its measured values, what hangs on it, its replacement,
 * and the special views of generators and dataloggers. Each handler finds the station and the
 * device through bySerial from the serial number in the path, and labels follow the language
 * header. detail puts the base facts and the time of the last contact in front of the groups that
 * valuesOf chooses by the device's kind. Power and energy come from the station's model, while the
 * mains voltage and some descriptive values are fixed.
 */
import type { DeviceFacts } from '../plant/facts';
import { timeZoneName } from '../plant/regions';
import type { Station } from '../plant/Station';
import { cells, type Group, group, kiloOf, metaGroup, row } from './detailRows';
import { bySerial } from './device';
import { gridInverterGroups, storageInverterGroups } from './inverterDetail';
import type { Call, Routes } from './router';
import { deviceRow } from './stationViews';
import { wordsIn } from './words';

/**
 * The same for every device, both in the detail rows and for a datalogger.
 */
const checkCode = '482913';
/**
 * Volts of one phase. It is shown as a measured value and also serves to derive currents from
 * power.
 */
const mains = 230.4;

/** When the cloud last heard of a device. */
function lastHeard(station: Station, { incidents }: DeviceFacts): string | null {
  // An offline incident without an end means that the device is silent now, so the last contact is
  // the moment when the silence began. Incidents that are over do not count, and the station's own
  // last contact applies.
  const silence = incidents.find(({ kind, to }) => kind === 'offline' && to === null);
  return silence ? station.timeText(silence.from) : station.lastSeen;
}

/**
 * Only the date belongs to the station; the time of day is the same for all.
 */
const connectedAt = ({ facts }: Station) => `${facts.form.joinGridDate} 09:12:40`;
const zoneOf = ({ facts }: Station) => timeZoneName(facts.form.timeZoneId);

function meterGroups(call: Call, station: Station, device: DeviceFacts): Group[] {
  const t = wordsIn(call.headers.lang);
  const status = station.deviceStatus(device);
  const { power } = station.figuresOf(device);
  // The load is taken as even, so all three phases show the same value.
  const each = (value: number | null) => [value, value, value];
  const { imported, exported } = station.energies(station.lifetime);
  // Current is power / 3 / mains, rounded to tenths: 6912 W gives 10 A per phase. With power && a
  // null stays null and a 0 stays 0. The voltage tests for null instead, so a meter with no flow
  // still shows the mains voltage.
  return [
    group(2, t('device.status'), [row(-10, t('inverter.deviceState'), status)]),
    group(3, t('device.smartMeter'), [
      cells(1, t('directConnection.params.voltage'), 'V', each(power === null ? null : mains)),
      cells(2, t('directConnection.params.current'), 'A', each(power && Math.round((power / 3 / mains) * 10) / 10)),
      cells(3, t('inverter.power'), 'kW', each(kiloOf(power && power / 3))),
    ]),
    group(4, t('directConnection.params.gridParameters'), [
      row(10, t('overView.importEnergy'), kiloOf(imported), 'kWh'),
      row(20, t('overView.exportEnergy'), kiloOf(exported), 'kWh'),
    ]),
  ];
}

/**
 * Shows the state and how many inverters the station has; nothing is measured here.
 */
function collectorGroups(call: Call, station: Station, device: DeviceFacts): Group[] {
  const t = wordsIn(call.headers.lang);
  return [
    group(2, t('device.status'), [
      row(-10, t('inverter.deviceState'), station.deviceStatus(device)),
      row(10, t('inverter.count'), station.inverters.length),
    ]),
  ];
}

/** What a device measures now, of every kind. */
export function valuesOf(
  call: Call,
  station: Station,
  device: DeviceFacts,
): { groups: Group[]; meta?: Record<string, string> } {
  // Only the two kinds of inverter return meta; callers have to cope without it.
  switch (device.kind) {
    case 'GRID_INVERTER':
      return gridInverterGroups(call, station, device);
    case 'STORAGE_INVERTER':
      return storageInverterGroups(call, station, device);
    case 'SMART_DEVICE_METER':
      return { groups: meterGroups(call, station, device) };
    // Takes every remaining kind, so a generator asked for through detail also gets these rows;
    // its own figures come from generator.
    default:
      return { groups: collectorGroups(call, station, device) };
  }
}

function detail(call: Call): Group[] {
  const { station, device } = bySerial(call, call.params.sn);
  const t = wordsIn(call.headers.lang);
  const { groups, meta } = valuesOf(call, station, device);
  // A meter shows its type where other devices show their rated power, both under order 50. A
  // rated power of 0 is passed on as null, so that it counts as unknown and not as 0 kW. Without
  // firmware the version reads V1.2. The meta group closes the list; spreading an undefined meta
  // adds nothing, so the two time zones are there for every kind.
  return [
    group(0, t('device.baseInfo'), [
      row(10, 'SN', device.serial),
      row(20, t('device.checkCode'), checkCode),
      row(40, t('inverter.baseInfo.deviceMode'), device.model),
      device.kind === 'SMART_DEVICE_METER'
        ? row(50, t('device.meterType'), device.meterType ?? 'onlineMeter')
        : row(50, t('inverter.standardPower'), kiloOf(device.ratedPower || null), 'kW'),
      row(70, t('directConnection.params.firmwareVersion'), `V${(device.firmware?.arm ?? [1, 2]).join('.')}`),
      row(80, t('inverter.baseInfo.connectedInDate'), connectedAt(station)),
    ]),
    group(1, t('overView.LastUpdated'), [row(1, t('overView.LastUpdated'), lastHeard(station, device))]),
    ...groups,
    metaGroup({ ...meta, updateTimeUTC: zoneOf(station), connectedInDateUTC: zoneOf(station) }),
  ];
}

/** What hangs on a datalogger or a meter. */
export const attachedTo = (station: Station, { kind }: DeviceFacts) =>
  kind === 'SMART_DEVICE_COLLECTOR' || kind === 'CAPTURE_RODS' ? station.inverters : [];

function subDevices(call: Call) {
  const { station, device } = bySerial(call, call.params.sn);
  return {
    content: attachedTo(station, device).map((each) => {
      // Renames deviceType to type and keeps the old name out of the record.
      const { deviceType, ...record } = deviceRow(station, each);
      return { ...record, type: deviceType };
    }),
    totalPageCount: 1,
  };
}

/** A generator is known by the inverter that controls it. */
function generator(call: Call) {
  const { station } = bySerial(call, call.params.sn);
  // The serial number in the path only leads to the station; the generator is the first one found
  // there.
  const device = station.devices.find(({ kind }) => kind === 'DIESEL_GENERATOR');
  // A station without a generator is a normal case and gets null, not an error.
  if (!device) return null;
  const t = wordsIn(call.headers.lang);
  // power may be null when it is unknown, which the entries below keep apart from 0.
  const { power, today } = station.figuresOf(device);
  const status = station.deviceStatus(device);
  // The code doubles as the key of the translation, so a new one needs a text under dg. as well.
  const fact = (code: 'ratedPower' | 'frequency' | 'currentPower' | 'dayGe', value: number | null, unit: string) => ({
    label1Code: `dg.${code}`,
    label1Name: t(`dg.${code}`),
    value,
    unit,
  });
  // Makes one entry per name, all with the same value; label2Code is what tells the phases apart.
  const phases = (code: 'voltage' | 'current' | 'power' | 'LL', names: string[], value: number | null) =>
    names.map((name) => ({ label1Code: `dg.${code}`, label1Name: t(`dg.${code}`), label2Code: name, value }));
  // False for a power of 0 and for an unknown one. Frequency and voltages are then 0, while
  // current and power per phase still pass a null through.
  const runs = !!power;
  return {
    updateTime: lastHeard(station, device),
    stationUTC: zoneOf(station),
    dgGroupLabelList: [
      {
        list: [
          { label1Code: 'dg.deviceState', label1Name: t('inverter.deviceState'), value: status, unit: '' },
          fact('ratedPower', kiloOf(device.ratedPower), 'kVA'),
          fact('frequency', runs ? 50 : 0, 'Hz'),
          fact('currentPower', kiloOf(power), 'kW'),
          fact('dayGe', kiloOf(today), 'kWh'),
        ],
      },
      {
        list: [
          ...phases('voltage', ['DGVL1', 'DGVL2', 'DGVL3'], runs ? mains : 0),
          ...phases('current', ['DGIL1', 'DGIL2', 'DGIL3'], power && Math.round((power / 3 / mains) * 10) / 10),
          ...phases('power', ['DGCurrentPowerL1', 'DGCurrentPowerL2', 'DGCurrentPowerL3'], kiloOf(power && power / 3)),
          ...phases('LL', ['DGVL1L2', 'DGVL2L3', 'DGVL3L1'], runs ? 398.6 : 0),
        ],
      },
    ],
  };
}

function datalogger(call: Call) {
  const { station, device } = bySerial(call, call.params.sn);
  const t = wordsIn(call.headers.lang);
  // Unlike the rows of the other views, these entries have no unit or order number; field
  // identifies them, and the time zone goes without a label.
  const fact = (field: string, label: string, value: string | null) => ({ field, label, value });
  return [
    fact('deviceStatus', t('inverter.deviceState'), station.deviceStatus(device)),
    fact('STATION_UTC', '', zoneOf(station)),
    fact('deviceName', t('device.deviceName'), device.name),
    fact('SN', 'SN', device.serial),
    fact('checkCode', t('device.checkCode'), checkCode),
    fact('deviceType', t('device.deviceType'), t('realtime.rmd.RMD')),
    fact('deviceModel', t('inverter.baseInfo.deviceMode'), device.model),
    fact('commMode', t('inverter.baseInfo.commMode'), t('WiFi')),
    fact('addressIP', t('realtime.rmd.addressIP'), '192.168.1.50'),
    fact('addressMAC', t('realtime.rmd.addressMAC'), '02:00:5E:10:00:01'),
    fact('firmwareVersion', t('directConnection.params.firmwareVersion'), null),
    fact('connectionDate', t('inverter.baseInfo.connectedInDate'), connectedAt(station)),
  ];
}

function replacement(call: Call) {
  const { station, device } = bySerial(call, call.params.sn);
  // The record is kept on the device that took over, which is why its own serial number and model
  // are the new ones below.
  const { replaced } = device;
  // For a device that replaced nothing, the empty value itself is the answer.
  return (
    replaced && {
      oldSN: replaced.serial,
      oldDeviceModel: replaced.model,
      newSN: device.serial,
      newDeviceModel: device.model,
      stationName: station.facts.form.name,
      operator: replaced.operator,
      replaceTime: station.timeText(replaced.time),
      clientUTC: zoneOf(station),
      remark: replaced.remark,
    }
  );
}

/** What single devices do now, and what is known of them. */
export const liveDetailRoutes: Routes = {
  read: {
    'GET /app/owner/inverter/current_info_plus/:sn': detail,
    'POST /app/owner/inverter/getSubDevices/:sn': subDevices,
    'GET /device/replace/record/:sn': replacement,
    'GET /station/device/dg/:sn/basic_info': generator,
    'GET /rmd/realtime/:sn': datalogger,
  },
};
