/*
 * Lists visits to the v1 entry routes. Loading, login and serverError go as nobody, the others
 * name no visitor; the params are sample texts, a question key and a time to show.
 */
import type { v1EntryPages } from '../../../src/navigation/pages/v1/entry';
import type { VisitsOf } from '../VisitsOf';

export const v1EntryVisits: VisitsOf<typeof v1EntryPages> = {
  '/pages/loading/index': { as: 'nobody' },
  '/pages/login': { as: 'nobody' },
  '/pages/serverError': { as: 'nobody', params: { msg: 'We are back at 18:00.' } },
  '/pages/settings/languageSetting': {},
  '/pages/FAQs/index': {},
  '/pages/FAQs/details': { params: { key: 'register' } },
  '/pages/afterSale': {},
  '/pages/about/privacyPolicy': { params: { showTime: 'show', time: '2025-01-05 09:30:00' } },
};
