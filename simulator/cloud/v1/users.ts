import type { Routes } from '../router';

/** What users change of their own record, and how an account begins and ends. */
export const userRoutesV1: Routes = {};
