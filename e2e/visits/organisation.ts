import type { organisationPages } from '../../src/navigation/pages/organisation';
import type { VisitsOf } from './VisitsOf';

export const organisationVisits: VisitsOf<typeof organisationPages> = {};
