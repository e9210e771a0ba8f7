/*
 * Holds an empty table: it adds no visit for the v1 tabbar routes.
 */
import type { v1TabbarPages } from '../../../src/navigation/pages/v1/tabbar';
import type { VisitsOf } from '../VisitsOf';

export const v1TabbarVisits: VisitsOf<typeof v1TabbarPages> = {};
