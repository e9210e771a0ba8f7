import { isTimeRangeOverlap } from '../capabilities/timeOverlap';
import type { RegisterAccess } from './source';
import type { TimeGroupLayout } from './timeGroups';

/** The times at which an EV charger charges by itself, as its inverter holds them. */
export const chargerTimes: TimeGroupLayout<'cprunmode'> = {
  count: 2,
  enable: 'cpchargeenable',
  start: 'cpchargestarttime',
  end: 'cpchargeendtime',
  others: ['cprunmode'],
  hasWholeDays: true,
  isOffUntold: true,
  collide: (one, other) => isTimeRangeOverlap([other], one.startTime, one.endTime),
};

const tellers = new Set<string>();

/** Once an inverter has told which times are on, an answer without that is none. */
export const withSwitches = <Device extends RegisterAccess>(device: Device): Device => ({
  ...device,
  async read(codes, signal) {
    const reading = await device.read(codes, signal);
    if ((reading.values.cpchargeenable ?? null) !== null) tellers.add(device.key);
    else if (tellers.has(device.key)) throw new Error('The switches of the times are missing.');
    return reading;
  },
});
