import type { Routes } from '../router';

/** Checks, logs, documents and firmware of devices. */
export const checkRoutesV1: Routes = {};
