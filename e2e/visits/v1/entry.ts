import type { v1EntryPages } from '../../../src/navigation/pages/v1/entry';
import type { VisitsOf } from '../VisitsOf';

export const v1EntryVisits: VisitsOf<typeof v1EntryPages> = {};
