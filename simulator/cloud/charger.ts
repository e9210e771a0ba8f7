/*
 * Simulates a car charger that takes orders with a delay and keeps part of its settings in the
 * registers of the station's first inverter. An order is merely noted on the device's charger
 * state; the client's later calls for basic_info count it down and at last carry it out. The
 * status is worked out at each call from the device, the plug, the control in force and, under a
 * schedule, the time of day. The module also draws the small pictures that go with the charging
 * modes.
 */
import { timeOfWord, timeToMinutes } from '@/device/capabilities/timeWords';
import type { RegisterBank } from '../inverter/registerBank';
import type { ChargerState, DeviceFacts } from '../plant/facts';
import type { Station } from '../plant/Station';
import { CloudError } from './CloudError';
import { bySerial } from './device';
import type { Call, Routes } from './router';
import { ownStationOf } from './station';

/**
 * carryOut writes the number of the control in force to this register.
 */
const runControl = 63200;
const runControls = { STOP_CHARGE: 1, FAST_CHARGE: 2, GREEN_CHARGE: 3, SCHEDULE_CHARGE: 4 };

/** Registers of the inverter that the charger hangs on: start, end and mode of each time. */
const times = { enable: 63250, groups: [63251, 63255] };

interface Charger {
  station: Station;
  device: DeviceFacts;
  state: ChargerState;
  master: DeviceFacts;
  bank: RegisterBank;
}

/**
 * Gathers what the other functions need. The state is made at the first call and stays on the
 * device, so later calls share and change the same object. The station must have an inverter,
 * since the bank is that of its first one.
 */
function chargerOf(call: Call, serial = call.params.sn): Charger {
  const { station, device } = bySerial(call, serial);
  const [master] = station.inverters;
  device.charger ??= { isPlugged: true, control: 'FAST_CHARGE', isCharging: false, since: 0, pollsLeft: 0 };
  return { station, device, state: device.charger, master, bank: call.plant.registers.of(station, master) };
}

/**
 * Bit 0 of the enable register stands for the first time, bit 1 for the second: a value of 2 turns
 * on only the time that starts at 63251 + 4 = 63255. Start, end and mode lie in three registers in
 * a row.
 */
const timesOf = (bank: RegisterBank, serial: string) =>
  times.groups.map((first, index) => ({
    timeArrayId: `${serial}-${index + 1}`,
    timeEnable: ((bank.value(times.enable) >> index) & 1) === 1,
    startTime: timeOfWord(bank.value(first)),
    endTime: timeOfWord(bank.value(first + 1)),
    chargingModeSelection: bank.value(first + 2),
  }));

/** Whether one of the charger's own times has come. */
function isItsTime({ station, bank, device }: Charger): boolean {
  // Minutes of the day: a station minute of 1500 becomes 60, which is 01:00.
  const now = station.minute % 1440;
  return timesOf(bank, device.serial).some(({ timeEnable, startTime, endTime }) => {
    const [from, to] = [startTime, endTime].map(timeToMinutes);
    // A time whose end is not after its start runs over midnight: 22:00 to 06:00 is 1320 to 360,
    // so 1380 and 100 lie within it, 360 no longer. Equal start and end cover the whole day.
    return timeEnable && (from < to ? now >= from && now < to : now >= from || now < to);
  });
}

function statusOf(charger: Charger): string {
  const { station, device, state } = charger;
  const status = station.deviceStatus(device);
  // The order of these checks decides: a device that is offline or at fault says so whatever its
  // plug and control are, and a missing plug outranks the schedule.
  if (status === 'OFFLINE' || status === 'FAULT') return status;
  if (!state.isPlugged) return 'CHARGER_NOT_PLUGGED';
  if (state.control === 'SCHEDULE_CHARGE') return isItsTime(charger) ? 'CHARGING' : 'SCHEDULE';
  return state.isCharging ? 'CHARGING' : 'READY_TO_CHARGE';
}

/** Gives an order, which the charger carries out some questions later. */
function order(call: Call, serial: string, control: ChargerState['control']): void {
  const { station, device, state } = chargerOf(call, serial);
  ownStationOf(call, station.id);
  if (station.deviceStatus(device) === 'OFFLINE') throw new CloudError('error.50001', 'The charger is offline');
  // The control in force stays until carryOut takes this one over. A second order before that
  // replaces the first and starts the count again.
  state.next = control;
  state.pollsLeft = call.relay.pendingPolls;
}

function carryOut({ state, bank }: Charger, now: number): void {
  // Compares first and counts down after. With pollsLeft = 2, two calls pass and the third carries
  // the order out; with 0 the first call does.
  if (!state.next || state.pollsLeft-- > 0) return;
  // The new values are read before any is assigned, so next is still there for control and
  // isCharging. Clearing it keeps later calls from starting the same order again and resetting
  // since.
  Object.assign(state, { control: state.next, isCharging: state.next !== 'STOP_CHARGE', since: now, next: undefined });
  bank.set(runControl, runControls[state.control]);
}

function basicInfo(call: Call) {
  const charger = chargerOf(call);
  const { device, state, master, bank } = charger;
  const now = call.plant.clock.now();
  // Has to come before statusOf, so that an order which falls due with this call already shows in
  // its answer.
  carryOut(charger, now);
  const chargerStatus = statusOf(charger);
  const isCharging = chargerStatus === 'CHARGING';
  const power = state.control === 'GREEN_CHARGE' ? 4.2 : bank.value(63201) / 10;
  // The charge below is power times hours, rounded to a tenth: power 7 over 45 minutes gives 315 /
  // 6 = 52.5, rounded to 53, hence 5.3.
  const minutes = isCharging ? Math.floor((now - state.since) / 60_000) : 0;
  return {
    chargerStatus,
    csRunControlModelEnum: state.control,
    inverterWorkMode: bank.value(50000) === 257 ? 'GENERAL_MODE' : 'ECONOMIC_MODE',
    masterDeviceSN: master.serial,
    cpCurrentCharge: Math.round((power * minutes) / 6) / 10,
    cpCurrentChargeTime: minutes,
    cpChargerOutputPTotal: isCharging ? power : 0,
    chargerName: device.name,
    chargerSN: device.serial,
    chargerType: 'AC-7',
    manuFacture: 'Example maker',
    firmwareVersion: 'V1.08',
    minimumChargingPower: 1.4,
    ratedChargingPower: device.ratedPower / 1000,
    chargingGunType: 'Type 2',
  };
}

export const chargerRoutes: Routes = {
  read: {
    'GET /station/device/charge/:sn/basic_info': basicInfo,
    'GET /station/device/charge/:sn/timeArray': (call) => timesOf(chargerOf(call).bank, call.params.sn),
  },
  change: {
    'POST /station/device/charge/start/charging': (call) =>
      order(call, call.body.chargerSN, call.body.runControlModelEnum),
    'GET /station/device/charge/stop/charging/:sn': (call) => order(call, call.params.sn, 'STOP_CHARGE'),
    'POST /station/device/charge/reservation/charging/:sn': (call) => order(call, call.params.sn, 'SCHEDULE_CHARGE'),
  },
};

const pictures: Record<string, string> = { 'app-green-mode': '#98DA85', 'app-fast-eco': '#7A9FFF' };

/** The drawing that explains a charging mode: how much the car takes over the day. */
export function modePicture(path: string): string | undefined {
  // Takes the file's name out of the path: /charging/light/app-green-mode.svg gives
  // app-green-mode. A path of another form or an unknown name finds no color and yields undefined.
  const color = pictures[/^\/charging\/\w+\/([\w-]+)\.svg$/.exec(path)?.[1] ?? ''];
  if (!color) return undefined;
  // One curve used twice: closed along the base line for the filled area, and left open for the
  // line above it.
  const sun = 'M60 220C200 220 240 50 348 50S496 220 636 220';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 696 262" fill="none" stroke-width="4">
<path d="${sun}Z" fill="${color}" opacity=".3"/><path d="${sun}" stroke="#FFC23E"/>
<path d="M40 220H656M40 220V30" stroke="#969696"/></svg>`;
}
