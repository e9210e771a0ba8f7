/*
 * Answers the client's questions about alarms out of the incidents that the plant's devices hold,
 * and lets an account choose which alarm codes a device hides. No alarm is stored here: each
 * request flattens stations, devices and incidents anew, and record then turns an alarm into the
 * client's form, judged against the plant's clock. The list and the statistics share one search,
 * so their totals rest on the same filters. The change route writes just the device's
 * hiddenAlarms, which the next request reads.
 */
import { type AlarmCode, alarmKinds } from '../plant/alarmKinds';
import type { DeviceFacts, Incident } from '../plant/facts';
import { timeZoneName } from '../plant/regions';
import type { Station } from '../plant/Station';
import { notFound } from './CloudError';
import type { Call, Routes } from './router';
import { deviceOf, ownStationOf } from './station';

export interface Alarm {
  station: Station;
  device: DeviceFacts;
  incident: Incident;
}

/** Every alarm of the account's stations, the latest first. */
export const alarmsOf = ({ plant, account }: Pick<Call, 'plant' | 'account'>): Alarm[] =>
  plant
    .stationsOf(account)
    .flatMap((station) =>
      station.devices.flatMap((device) => device.incidents.map((incident) => ({ station, device, incident }))),
    )
    .sort((a, b) => b.incident.from - a.incident.from);

/**
 * Hiding goes by code and not by incident: one hidden code takes past and present incidents of
 * that code on this device out of the list, the statistics and the count. A device without a
 * hiddenAlarms list hides nothing.
 */
export const isHidden = ({ device, incident }: Alarm) => !!device.hiddenAlarms?.includes(incident.code);

function record({ station, device, incident }: Alarm, now: number) {
  const { name, level, reason, advice } = alarmKinds[incident.code];
  // An end that is still ahead counts as none. With to = 500 the alarm is active at now = 499 and
  // repaired from now = 500 on.
  const end = incident.to !== null && incident.to <= now ? incident.to : null;
  return {
    id: incident.id,
    alarmId: incident.code,
    alarmName: name,
    status: level,
    alarmStatus: end === null ? 'Active' : 'Repaired automatically',
    alarmStatusType: end === null ? 'notRepaired' : 'repaired',
    stationId: station.id,
    stationName: station.facts.form.name,
    deviceSN: device.serial,
    deviceName: device.name,
    deviceType: device.kind,
    deviceExists: true,
    machineType: device.model,
    meterType: device.kind === 'SMART_DEVICE_METER' ? 'onlineMeter' : null,
    beginAlarmTime: station.timeText(incident.from),
    endAlarmTime: end === null ? '' : station.timeText(end),
    stationUTC: timeZoneName(station.facts.form.timeZoneId),
    reasonDesc: reason,
    handDesc: advice,
  };
}

/**
 * An absent part is looked for as an empty text, which is found in any text, so a filter that the
 * client leaves out lets everything through.
 */
const holds = (text: string, part: unknown) => text.toLowerCase().includes(String(part ?? '').toLowerCase());

/** What the filter leaves, whether over or not. */
function search(call: Call) {
  const { text, stationId, alarmId, alarmName, alarmType = [], beginQueryTime, endQueryTime } = call.body;
  // Read once, so that all alarms of one answer are judged at the same moment.
  const now = call.plant.clock.now();
  // The first filters need the raw alarm, the later ones the texts that record makes. The days are
  // compared as text, which works only while timeText begins with the date as YYYY-MM-DD and the
  // query gives its days likewise. Both end days are included.
  return alarmsOf(call)
    .filter((alarm) => !isHidden(alarm) && (!stationId || alarm.station.id === stationId))
    .filter(({ station: { facts }, device }) =>
      [facts.form.name, device.serial, facts.ownerEmail].some((each) => holds(each, text)),
    )
    .map((alarm) => record(alarm, now))
    .filter((alarm) => holds(alarm.alarmId, alarmId) && holds(alarm.alarmName, alarmName))
    .filter(({ status }) => alarmType.length === 0 || alarmType.includes(status))
    .filter(({ beginAlarmTime }) => !beginQueryTime || beginAlarmTime.slice(0, 10) >= beginQueryTime)
    .filter(({ beginAlarmTime }) => !endQueryTime || beginAlarmTime.slice(0, 10) <= endQueryTime);
}

const isActive = ({ alarmStatusType }: { alarmStatusType: string }) => alarmStatusType === 'notRepaired';

const typeNames = {
  GRID_INVERTER: 'Grid inverter',
  STORAGE_INVERTER: 'Hybrid inverter',
  SMART_DEVICE_COLLECTOR: 'Collector',
  SMART_DEVICE_METER: 'Smart meter',
  CHARGING_STATION: 'EV charger',
  DIESEL_GENERATOR: 'Diesel generator',
  CAPTURE_RODS: 'Datalogger',
};

export const alarmRoutes: Routes = {
  read: {
    'POST /app/distributor/alarm/queryalarm': (call) => {
      const { alarmStatus, pageNo, pageSize } = call.body;
      // Both sides of the comparison are booleans: CURRENT keeps the active alarms, and a status
      // other than ALL or CURRENT keeps the repaired ones.
      const found = search(call).filter(
        (alarm) => alarmStatus === 'ALL' || isActive(alarm) === (alarmStatus === 'CURRENT'),
      );
      // Pages count from 1. With 23 alarms and a pageSize of 10, page 3 is slice(20, 30), which
      // holds the last three, and the page count is 3. A page past the end is empty.
      return {
        content: found.slice((pageNo - 1) * pageSize, pageNo * pageSize),
        totalPageCount: Math.ceil(found.length / pageSize),
      };
    },
    'POST /app/distributor/alarm/queryalarmstatistics': (call) => {
      const found = search(call);
      const active = found.filter(isActive).length;
      return { totalAlarmCount: found.length, historyAlarmCount: found.length - active, currentAlarmCount: active };
    },
    'GET /app/distributor/alarm/queryalarmNums': (call) => {
      // The device is compared by identity below, so deviceOf has to hand out the plant's own
      // object and not a copy.
      const { device } = deviceOf(call, ({ serial }) => serial === call.query.sn);
      const now = call.plant.clock.now();
      return alarmsOf(call)
        .filter((alarm) => alarm.device === device && !isHidden(alarm))
        .filter((alarm) => isActive(record(alarm, now))).length;
    },
    'GET /app/distributor/alarm/queryalarmdetails': (call) => {
      // Searches the account's own alarms, so an unknown id and one of another account's station
      // end alike in notFound. Hidden alarms are found here too.
      const alarm = alarmsOf(call).find(({ incident }) => incident.id === call.query.alarmId);
      if (!alarm) throw notFound('Alarm');
      return record(alarm, call.plant.clock.now());
    },
    'GET /common/device/type': () => Object.entries(typeNames).map(([key, value]) => ({ key, value })),
    'GET /pc/distributor/alarm/queryAlarmFilter/:sn': (call) => {
      const { hiddenAlarms = [] } = deviceOf(call, ({ serial }) => serial === call.params.sn).device;
      const codes = Object.keys(alarmKinds) as AlarmCode[];
      return {
        errors: codes.map((code) => ({
          alarmId: code,
          alarmName: alarmKinds[code].name,
          hide: hiddenAlarms.includes(code),
        })),
      };
    },
  },
  change: {
    'POST /pc/distributor/alarm/editAlarmFilter': (call) => {
      // The result of ownStationOf is not used. It is called before the write so that the list
      // stays as it was if the call throws.
      const { station, device } = deviceOf(call, ({ serial }) => serial === call.body.sn);
      ownStationOf(call, station.id);
      // Replaces the whole list: codes that are not sent again are shown again.
      device.hiddenAlarms = call.body.errorIds;
    },
  },
};
