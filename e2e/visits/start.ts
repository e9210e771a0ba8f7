/*
 * Lists the two start routes, loading and login, both visited as nobody.
 */
import type { startPages } from '../../src/navigation/pages/start';
import type { VisitsOf } from './VisitsOf';

export const startVisits: VisitsOf<typeof startPages> = {
  loading: { as: 'nobody' },
  login: { as: 'nobody' },
};
