import type { v1AccountPages } from '../../../src/navigation/pages/v1/account';
import type { VisitsOf } from '../VisitsOf';

export const v1AccountVisits: VisitsOf<typeof v1AccountPages> = {};
