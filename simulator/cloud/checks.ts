/*
 * Answers for the check of a meter's wiring, the log of what was done to a device, and the files
 * of automatic tests. The meter check is a countdown on the device: starting it sets the count,
 * each question for the result lowers it, and at zero a fixed verdict is given. The log is put
 * together at each request from the plant's operations and upgrades, with written registers
 * translated back into the settings and words that the client shows. A single entry is looked up
 * through the same path as the list, so both have the same form.
 */
import type { MeterCheckResult } from '@/api/deviceTestApi';
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import { anyDevice } from '@/device/settings/anyDevice';
import { shownExportLimit } from '@/device/settings/exportLimit';
import { decodeRelayBody } from '@/device/settings/relayBody';
import { settingMap } from '@/device/settings/settingMap';
import { settingTexts } from '@/device/settings/settingTexts';
import { slotsInForce } from '@/device/settings/timePlan';
import type { TextKey } from '@/i18n/dictionary';
import type { Operation } from '../plant/facts';
import { timeZoneName } from '../plant/regions';
import { notFound } from './CloudError';
import { bySerial } from './device';
import { workStatusOf } from './maintenance';
import type { Call, Routes } from './router';
import { ownStationOf } from './station';
import { wordsIn } from './words';

/** How often the check of a meter is asked for before it has an end. */
const ASKS_BEFORE_VERDICT = 2;

/**
 * The text names, by place, the meter's phase for each inverter phase: '132' pairs L1 with L1, L2
 * with L3 and L3 with L2. Phases count from 1, so a wrongPhase of 0 marks none.
 */
const phases = (smartSides: string, wrongPhase = 0): MeterCheckResult['meterCheckConfigVOS'] =>
  [1, 2, 3].map((phase) => ({
    inverterSide: `L${phase}`,
    smartSide: `L${smartSides[phase - 1]}`,
    sensorAns: phase === wrongPhase ? '1' : '0',
    resultDescri: '',
  }));

const running = { bit0: 1, bit1: 1, bit2: 0, bit3: 0, meterCheckConfigVOS: [] };
const right = { bit0: 1, bit1: 0, bit2: 1, bit3: 0, meterCheckConfigVOS: phases('123') };
/** Inverters whose meter is not wired as it should be, or whose grid is too restless to tell. */
const otherVerdicts: Record<string, MeterCheckResult> = {
  A110240000832005: { bit0: 1, bit1: 0, bit2: 1, bit3: 1, meterCheckConfigVOS: phases('132', 2) },
  A110240000330045: { bit0: 1, bit1: 0, bit2: 0, bit3: 0, meterCheckConfigVOS: [] },
};

/**
 * A setting is written under its own code unless it names another to submit.
 */
const fieldOf = (code: string) => settingMap[code as keyof typeof settingMap].submitSettingCode ?? code;
/**
 * The way back from a written field to its setting. Should two settings submit to the same field,
 * the later one in settingMap wins.
 */
const codeByField = new Map(Object.keys(settingMap).map((code) => [fieldOf(code), code as keyof typeof settingMap]));

/** What was written, as the client names and shows it. */
export function changesIn({ values = {} }: Operation, words: (key: TextKey) => string, ratedPower: number) {
  return Object.entries(decodeRelayBody(values)).map(([field, value]) => {
    const code = codeByField.get(field);
    // A field without a known setting is still logged, under its raw name and value.
    if (!code) return { key: field, address: field, value: String(value) };
    const { title, unit, options } = settingTexts(settingMap[code], anyDevice);
    const option = options.find((each) => each.value === Number(value));
    // The export limit is not shown as written but worked out from the rated power, which
    // entriesOf passes divided by 1000.
    const amount = code === 'upPowerPct' ? shownExportLimit(Number(value), { ...anyDevice, ratedPower }) : value;
    // An option without a translation shows its own text. The trim removes the blank that an empty
    // unit leaves behind.
    const text = option ? words(option.text as TextKey) || option.text : `${amount} ${unit}`.trim();
    return { key: field, address: title, value: text };
  });
}

/**
 * Left the names that the log uses, right the keys of registerAddressMap. They are not mere
 * respellings: TOUParameter1 is read from toUUpPower.
 */
const slotNames = {
  TOUStartTime: 'toUStartTime',
  TOUEndTime: 'toUEndTime',
  TOUWorkMode: 'toUWorkMode',
  TOUParameter1: 'toUUpPower',
  TOUParameter3: 'toUParameter3',
  TOUParameter4: 'toUParameter4',
  TOUParameter5: 'toUParameter5',
} as const;

/** The slots of a time-of-use plan, as the log keeps them. */
export const slotsIn = ({ plan = [] }: Operation) =>
  slotsInForce(plan).map((group) =>
    Object.fromEntries(Object.entries(slotNames).map(([name, field]) => [name, group[registerAddressMap[field]]])),
  );

/** All that was done to a device, the latest first. */
function entriesOf(call: Call, serial: string) {
  const { plant, headers } = call;
  const { station, device } = bySerial(call, serial);
  const words = wordsIn(headers.lang);
  const facts = { sn: serial, deviceName: device.name, stationName: station.facts.form.name };
  // What an entry has of its own is spread last, so a setting's content replaces the empty list,
  // while plans and upgrades keep it.
  const entry = (time: number, id: string, logTypeEnum: string, kind: TextKey, operator: string, more: object) => ({
    time,
    id,
    logTypeEnum,
    operateTime: station.timeText(time),
    stationUTC: timeZoneName(station.facts.form.timeZoneId),
    logType: words(kind),
    operator,
    content: [] as ReturnType<typeof changesIn>,
    ...facts,
    ...more,
  });
  // The filter makes a new array, so the reverse below does not turn the plant's own list around.
  // Reversing matters where times are equal: the sort is stable and keeps the order it is given.
  const operations = plant.operations
    .filter((each) => each.serial === serial)
    .map((each) =>
      each.plan
        ? entry(each.time, each.id, 'TOU', 'time.use.mode', each.operator, { attachment: { params: slotsIn(each) } })
        : entry(each.time, each.id, 'SETTING', 'setting', each.operator, {
            content: changesIn(each, words, device.ratedPower / 1000),
          }),
    );
  const upgrades = plant.upgrades
    .filter((each) => each.serial === serial)
    .map(({ id, orderedAt, before, after }) =>
      entry(orderedAt, id, 'FIRMWARE', 'device.upgrade', 'installer@example.com', {
        jsonDetail: { preVersion: before, afterVersion: after },
      }),
    );
  // Of the same moment, what came last stands first.
  return [...operations.reverse(), ...upgrades].sort((a, b) => b.time - a.time);
}

/**
 * The days compare as text on the station's operateTime, both ends included, and an absent bound
 * is no limit.
 */
function logPage(call: Call) {
  const { startTime, endTime, operator, pageNo, pageSize } = call.body;
  const rows = entriesOf(call, call.params.sn)
    .filter((row) => row.operator.includes(operator))
    .filter(({ operateTime }) => !startTime || operateTime.slice(0, 10) >= startTime)
    .filter(({ operateTime }) => !endTime || operateTime.slice(0, 10) <= endTime);
  // Seven rows at a pageSize of 5 make two pages, the second with two rows.
  return {
    content: rows.slice((pageNo - 1) * pageSize, pageNo * pageSize),
    totalPageCount: Math.ceil(rows.length / pageSize),
  };
}

/**
 * With satisfies the table is checked against Routes, yet its type keeps the exact route names.
 */
export const checkRoutes = {
  read: {
    'GET /meterCheck/getInerterBMSMeterStatus': (call) => ({
      deviceStatus: workStatusOf(call, call.query.sn),
      faultArmFlag2: 0,
      meterConnected: 1,
      checking: (bySerial(call, call.query.sn).device.meterCheck ?? 0) > 0 ? 1 : 0,
      meterStatus: 1,
    }),
    'GET /meterCheck/getCheckResult': (call) => {
      const { device } = bySerial(call, call.query.sn);
      // No check was ever started on this device. The spread makes a copy, so the shared running
      // answer stays as it is.
      if (device.meterCheck === undefined) return { ...running, bit1: 0 };
      // After a start the count is 2: the first two questions lower it and hear that the check is
      // running, the third finds 0 and gets the verdict, and so do those after it until a new
      // start.
      if (device.meterCheck > 0) {
        device.meterCheck--;
        return running;
      }
      return otherVerdicts[device.serial] ?? right;
    },
    'POST /app/distributor/station/v2/device/logs/:sn': logPage,
    'POST /triple/log/:sn': logPage,
    'GET /app/distributor/station/v2/device/logs/detail': (call) => {
      const { logId } = call.query;
      // An id alone does not tell its device, so the serial is found first. If there is none,
      // entriesOf is not called and the answer is notFound.
      const serial = [...call.plant.operations, ...call.plant.upgrades].find(({ id }) => id === logId)?.serial;
      const found = serial && entriesOf(call, serial).find(({ id }) => id === logId);
      if (!found) throw notFound('Entry');
      return found;
    },
    'GET /autoTest/preCheck': () => ({ isChecked: true, deviceStatusAllow: true }),
    'GET /autoTest/status': ({ plant, query }) => ({ result: plant.documents.isTesting(query.deviceSn) ? '1' : '2' }),
    'GET /oss/isExistFile': ({ plant, query }) => plant.documents.isWritten(query.url),
    'GET /oss/_getUrl': ({ headers }) => headers.host,
    'GET /oss/_getAutoTestUrl': ({ plant, headers, query }) =>
      `http://${headers.host}/${plant.documents.placeOf('autotest', query.local, query.sn)}`,
  },
  change: {
    'POST /meterCheck/startCheck': (call) => {
      const { station, device } = bySerial(call, call.body.sn);
      ownStationOf(call, station.id);
      // Returns before the count is set, so an offline device keeps the state of its last check.
      if (station.deviceStatus(device) === 'OFFLINE') return false;
      device.meterCheck = ASKS_BEFORE_VERDICT;
      return true;
    },
  },
} satisfies Routes;
