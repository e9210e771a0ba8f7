/*
 * Maps each login route to the visitor who opens it and the params it gets; five go as nobody and
 * systemBoot as newcomer.
 */
import type { loginPages } from '../../src/navigation/pages/login';
import type { VisitsOf } from './VisitsOf';

export const loginVisits: VisitsOf<typeof loginPages> = {
  'login/forgetPwd': { as: 'nobody' },
  'login/register/selectSite': { as: 'nobody' },
  'login/language': { as: 'nobody' },
  'login/siteSelect': { as: 'nobody', params: { site: 'EU' } },
  'login/register': { as: 'nobody' },
  systemBoot: { as: 'newcomer', params: { step: 1 } },
  rareziVE: {},
};
