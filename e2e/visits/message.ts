import type { messagePages } from '../../src/navigation/pages/message';
import type { VisitsOf } from './VisitsOf';

export const messageVisits: VisitsOf<typeof messagePages> = {};
