import type { v1StationsPages } from '../../../src/navigation/pages/v1/stations';
import type { VisitsOf } from '../VisitsOf';

export const v1StationsVisits: VisitsOf<typeof v1StationsPages> = {};
