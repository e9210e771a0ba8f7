/*
 * Lists visits to the v1 account routes. Only corporateInfo names a visitor, the installer. The
 * passwordChange visit sets both isNewUser and isShowStep, so it is that variant of the page which
 * gets opened.
 */
import type { v1AccountPages } from '../../../src/navigation/pages/v1/account';
import type { VisitsOf } from '../VisitsOf';

export const v1AccountVisits: VisitsOf<typeof v1AccountPages> = {
  '/pages/forgetPassword': { params: { username: 'olivia' } },
  '/pages/register': {},
  '/pages/register/vorn/registerSelect': {},
  '/pages/register/registerSelect': {},
  '/pages/userCenter/accountSafe': { params: { menuId: '309' } },
  '/pages/userCenter/accountCancel': {},
  '/pages/userCenter/accountInfoChange': {},
  '/pages/userCenter/emailChange': {},
  '/pages/userCenter/passwordChange': { params: { isNewUser: true, isShowStep: true } },
  '/pages/userCenter/corporateInfo': { as: 'installer' },
  '/pages/weather/index': {},
};
