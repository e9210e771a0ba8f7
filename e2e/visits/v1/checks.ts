import type { v1ChecksPages } from '../../../src/navigation/pages/v1/checks';
import type { VisitsOf } from '../VisitsOf';

export const v1ChecksVisits: VisitsOf<typeof v1ChecksPages> = {};
