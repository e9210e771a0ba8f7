import type { Routes } from '../router';

/** Figures of many stations, and what their lists are filtered by. */
export const fleetRoutesV1: Routes = {};
