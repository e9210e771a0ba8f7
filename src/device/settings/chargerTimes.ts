import { isTimeRangeOverlap } from '../capabilities/timeOverlap';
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
