import { periodsMeet } from '../capabilities/timeOverlap';
import { endTime, numbered, startTime, type TimeGroupForm } from './timeGroupForm';

/** The times at which an inverter switches a load through its output DO1. */
export const loadTimes: TimeGroupForm<never> = {
  count: 3,
  enable: 'TimeGroupEnableSwitch',
  start: 'TimeGroupStartTime',
  end: 'TimeGroupEndTime',
  others: [],
  collide: periodsMeet,
  settingsOf: (number) => numbered(number, { TimeGroupStartTime: startTime, TimeGroupEndTime: endTime }),
  // Follows the timer on all seven days.
  unshown: { TimeGroupRunMode: 3, TimeGroupDaySelect: 127 },
  needsChange: true,
};
