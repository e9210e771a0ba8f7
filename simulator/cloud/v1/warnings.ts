import type { Routes } from '../router';

/** Warnings, and to whom they are sent. */
export const warningRoutesV1: Routes = {};
