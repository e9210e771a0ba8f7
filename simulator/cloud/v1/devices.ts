import type { Routes } from '../router';

/** Devices and what they measure. */
export const deviceRoutesV1: Routes = {};
