import type { StationStatus } from '../../plant/Station';

/** 1 runs, 2 has a fault, 3 is offline. */
export const statusCodes: Record<StationStatus, number> = { ONLINE: 1, PARTIALLY_OFFLINE: 1, FAULT: 2, OFFLINE: 3 };
