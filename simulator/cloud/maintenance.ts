/*
 * Answers maintenance calls about a single device: its work status, its battery calibration and
 * its arc-fault self-test. Handlers look the device up by serial number, and the changing ones go
 * through `ownDevice` to do so. A send call writes its state onto the device object, and the
 * matching read call later reports from that same object.
 */
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import { timeZoneName } from '../plant/regions';
import { bySerial } from './device';
import { isUpgrading } from './firmware';
import type { Call, Routes } from './router';
import { ownStationOf } from './station';

/** How often the arc-fault self-test is asked for before it has an end. */
const ASKS_BEFORE_VERDICT = 2;

/**
 * Station status is judged first, so an offline or faulty device gives -1 or 3 without its
 * registers being read. A restart then shows as 1, ahead of whatever the work status register
 * holds.
 */
export function workStatusOf(call: Call, serial: string): number {
  const { station, device } = bySerial(call, serial);
  const status = station.deviceStatus(device);
  if (status === 'OFFLINE') return -1;
  if (status === 'FAULT') return 3;
  const bank = call.plant.registers.of(station, device);
  return bank.isRestarting ? 1 : bank.value(Number(registerAddressMap.WorkStatus));
}

function ownDevice(call: Call, serial: string) {
  const { station, device } = bySerial(call, serial);
  ownStationOf(call, station.id);
  return { station, device };
}

export const maintenanceRoutes: Routes = {
  read: {
    'GET /data/inverter/status': (call) => ({
      mantainStatus: isUpgrading(call.plant, bySerial(call, call.query.deviceSn).device),
      workStatus: workStatusOf(call, call.query.deviceSn),
    }),
    'GET /bat_charge/search/:sn': (call) => {
      const { station, device } = bySerial(call, call.params.sn);
      if (!device.calibration) return null;
      const { option, initTime, recentRunTime } = device.calibration;
      return { option, initTime, recentRunTime, stationUTC: timeZoneName(station.facts.form.timeZoneId) };
    },
    'GET /afci_check/get/:sn': (call) => {
      const { device } = bySerial(call, call.params.sn);
      if (device.arcFaultTest === undefined) return 'None';
      // Each ask uses up one: after the send call sets 2, two asks answer 'Testing' and the third
      // gives the verdict. The number then stays below zero, so later asks judge the incidents
      // anew.
      if (device.arcFaultTest-- > 0) return 'Testing';
      const isArcing = device.incidents.some(({ code, to }) => code === 'E30' && to === null);
      return isArcing ? 'Failed' : 'Success';
    },
  },
  change: {
    'POST /bat_charge/send': (call) => {
      const { station, device } = ownDevice(call, call.body.deviceSN);
      if (station.deviceStatus(device) === 'OFFLINE') return false;
      const initTime = station.timeText(call.plant.clock.now());
      // Spreading the old calibration keeps its `recentRunTime` while option and start time are
      // replaced.
      device.calibration = { ...device.calibration, option: call.body.option, initTime };
      return true;
    },
    'GET /afci_check/send/:sn': (call) => {
      ownDevice(call, call.params.sn).device.arcFaultTest = ASKS_BEFORE_VERDICT;
      return true;
    },
  },
};
