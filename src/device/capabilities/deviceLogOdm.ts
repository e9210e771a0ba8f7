import { build } from '@/core/config/build';

/** Whether this edition shows the device log to owners as well. */
export const deviceLogOdm = ['BRV', 'GNX', 'VRN'].includes(build.HEADER_KEY);
