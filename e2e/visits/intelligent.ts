import type { intelligentPages } from '../../src/navigation/pages/intelligent';
import type { VisitsOf } from './VisitsOf';

export const intelligentVisits: VisitsOf<typeof intelligentPages> = {};
