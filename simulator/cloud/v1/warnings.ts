/*
 * Answers the warning queries of the older interface from the plant's alarms. The alarms of a call
 * are first narrowed to visible ones on known device kinds. The list and the single lookup then
 * turn them into rows, while the totals and the code list work on the alarms themselves. The
 * notification settings are kept apart from this, as one value on the account that is stored and
 * handed back whole.
 */
import type { WarnRecordV1 } from '@/v1/api/warning';
import { parallelRole } from '@/v1/devices/deviceCodes';
import { alarmKinds } from '../../plant/alarmKinds';
import { localMinute, timeText } from '../../plant/calendar';
import type { DeviceKind } from '../../plant/facts';
import { type Alarm, alarmsOf, isHidden } from '../alarm';
import { notFound } from '../CloudError';
import type { Call, Routes } from '../router';
import { pageOf } from './stations';

const FAULT = 1;
const PROTECTION = 2;
const ACTIVE = 1;
const CLEARED = 2;

/**
 * This table also decides which alarms exist here: warningsOf drops a device whose kind has no
 * entry. Two kinds share the number 3.
 */
const typeCodes: Partial<Record<DeviceKind, number>> = {
  GRID_INVERTER: 1,
  STORAGE_INVERTER: 2,
  SMART_DEVICE_COLLECTOR: 3,
  CAPTURE_RODS: 3,
  SMART_DEVICE_METER: 6,
};

/**
 * Every level other than ERROR counts as protection, so the two types together cover all alarms.
 */
const typeOf = ({ incident }: Alarm) => (alarmKinds[incident.code].level === 'ERROR' ? FAULT : PROTECTION);

/** The latest first. The older interface knows no chargers. */
const warningsOf = (call: Call) => alarmsOf(call).filter((alarm) => !isHidden(alarm) && alarm.device.kind in typeCodes);

function record({ plant, query }: Call, alarm: Alarm): WarnRecordV1 {
  const { station, device, incident } = alarm;
  const { name, reason, advice } = alarmKinds[incident.code];
  const timeAt = (time: number) => timeText(localMinute(time, Number(query.offSet) || 0));
  // An incident may carry an end that the plant's clock has not reached yet. With the clock at
  // 12:00 and an end at 12:30, the row is still active and its endTime stays empty.
  const end = incident.to !== null && incident.to <= plant.clock.now() ? incident.to : null;
  return {
    id: incident.id,
    warnName: name,
    warnType: typeOf(alarm),
    warnStatus: end === null ? ACTIVE : CLEARED,
    startTime: timeAt(incident.from),
    endTime: end === null ? '' : timeAt(end),
    stationId: station.id,
    stationName: station.facts.form.name,
    deviceId: device.id,
    deviceName: device.name,
    deviceSn: device.serial,
    deviceType: typeCodes[device.kind],
    masterOrSlave:
      device.role === null ? parallelRole.none : parallelRole[device.role === 'MASTER' ? 'master' : 'slave'],
    reason,
    dealAction: advice,
  };
}

/**
 * Query values arrive as text, so '2' has to match the number 2. A missing or empty filter lets
 * everything through.
 */
const isWanted = (wanted: string, value: unknown) => !wanted || wanted === String(value);

function search(call: Call) {
  const { warnType, warnStatus, warnCode, startTime = '', endTime = '9', nameOrSn = '' } = call.query;
  // The code is filtered before the rows are built because a row no longer carries it. Dates are
  // compared as text by their first ten characters, so a warning that starts on the end day is
  // included. The default end '9' sorts after any year that begins with a lower digit.
  return warningsOf(call)
    .filter(({ incident }) => isWanted(warnCode, incident.code))
    .map((alarm) => record(call, alarm))
    .filter((row) => isWanted(warnType, row.warnType) && isWanted(warnStatus, row.warnStatus))
    .filter(({ startTime: time = '' }) => time.slice(0, 10) >= startTime && time.slice(0, 10) <= endTime)
    .filter(({ deviceName, deviceSn }) => `${deviceName} ${deviceSn}`.includes(nameOrSn));
}

/** Warnings, and to whom they are sent. */
export const warningRoutesV1: Routes = {
  read: {
    'GET /sys/warnlog/getPageList': (call) => pageOf(search(call), call.query),
    'GET /sys/warnlog/getWarnTypeSum': (call) => {
      const types = warningsOf(call).map(typeOf);
      const faultNum = types.filter((type) => type === FAULT).length;
      return { faultNum, protectNum: types.length - faultNum };
    },
    'GET /sys/warnlog/getExistWarnCode': (call) =>
      Object.fromEntries(
        warningsOf(call)
          .filter((alarm) => isWanted(call.query.warnType, typeOf(alarm)))
          .map(({ incident: { code } }) => [code, alarmKinds[code].name]),
      ),
    'GET /sys/warnlog/getInfo': (call) => {
      // The search runs over the narrowed list, so the id of a hidden alarm ends in the same error
      // as an unknown one.
      const alarm = warningsOf(call).find(({ incident }) => incident.id === call.query.warnId);
      if (!alarm) throw notFound('Warning');
      return record(call, alarm);
    },
    'GET /sys/warn/config/_get': ({ account }) => account.pushing,
  },
  change: {
    'POST /sys/warn/config/_edit': ({ account, body }) => {
      account.pushing = body;
    },
  },
};
