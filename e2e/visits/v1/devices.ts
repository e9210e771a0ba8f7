import type { v1DevicesPages } from '../../../src/navigation/pages/v1/devices';
import type { VisitsOf } from '../VisitsOf';

export const v1DevicesVisits: VisitsOf<typeof v1DevicesPages> = {};
