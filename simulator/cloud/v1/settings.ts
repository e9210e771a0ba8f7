import type { Routes } from '../router';

/** Settings of an organisation, and the lists that they are chosen from. */
export const settingRoutesV1: Routes = {};
