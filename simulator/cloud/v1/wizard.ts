import type { Routes } from '../router';

/** Stations and devices that are added, changed and deleted. */
export const wizardRoutesV1: Routes = {};
