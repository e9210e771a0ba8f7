/*
 * Lists visits to the message routes; the list gets a sample message type and lanselect a language
 * wrapped in an object.
 */
import type { messagePages } from '../../src/navigation/pages/message';
import type { VisitsOf } from './VisitsOf';

export const messageVisits: VisitsOf<typeof messagePages> = {
  'message/center': {},
  'message/list': { params: { messageType: 1 } },
  'message/setting': { as: 'installer' },
  'message/lanselect': { params: { language: { value: 'en' } } },
};
