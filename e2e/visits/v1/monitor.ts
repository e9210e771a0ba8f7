/*
 * Holds an empty table: it adds no visit for the v1 monitor routes.
 */
import type { v1MonitorPages } from '../../../src/navigation/pages/v1/monitor';
import type { VisitsOf } from '../VisitsOf';

export const v1MonitorVisits: VisitsOf<typeof v1MonitorPages> = {};
