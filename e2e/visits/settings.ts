/*
 * Lists visits to the settings routes. None names a visitor, and just two carry params: logoff
 * takes the owner's address from the simulator's own emails, so both agree on the account, and
 * html-view gets an address, title and style.
 */
import { emails } from '../../simulator/plant/emails';
import type { settingsPages } from '../../src/navigation/pages/settings';
import type { VisitsOf } from './VisitsOf';

export const settingsVisits: VisitsOf<typeof settingsPages> = {
  '/setting/mine': {},
  '/setting/mine/username': {},
  '/setting/mine/password': {},
  '/setting/mine/email': {},
  '/setting/mine/account': {},
  '/setting/mine/custom': {},
  '/setting/mine/logoff': { params: { account: emails.owner } },
  '/setting/more': {},
  '/setting/share': {},
  '/setting/feedback': {},
  '/login/terms': {},
  '/login/privacyPolicy': {},
  '/setting/help-center': {},
  '/setting/export-record': {},
  'html-view': { params: { uri: 'https://portal.example/help', title: 'Help', uiStyle: 'card' } },
};
