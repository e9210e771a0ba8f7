import type { v1WarningsPages } from '../../../src/navigation/pages/v1/warnings';
import type { VisitsOf } from '../VisitsOf';

export const v1WarningsVisits: VisitsOf<typeof v1WarningsPages> = {};
