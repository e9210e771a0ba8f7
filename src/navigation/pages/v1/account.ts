import type { PageTable } from '../PageTable';

export const v1AccountPages = {
  '/pages/forgetPassword': () => require('@/v1/screens/account/ForgotPassword').default,
  '/pages/register': () => require('@/v1/screens/account/Register').default,
  '/pages/register/vorn/registerSelect': () => require('@/v1/screens/account/VornRegisterSelect').default,
  '/pages/register/registerSelect': () => require('@/v1/screens/account/RegisterSelect').default,
  '/pages/userCenter/accountSafe': () => require('@/v1/screens/account/AccountSafe').default,
  '/pages/userCenter/accountCancel': () => require('@/v1/screens/account/AccountCancel').default,
  '/pages/userCenter/accountInfoChange': () => require('@/v1/screens/account/AccountInfoChange').default,
  '/pages/userCenter/emailChange': () => require('@/v1/screens/account/EmailChange').default,
  '/pages/userCenter/passwordChange': () => require('@/v1/screens/account/PasswordChange').default,
  '/pages/userCenter/corporateInfo': () => require('@/v1/screens/account/CorporateInfo').default,
  '/pages/weather/index': () => require('@/v1/screens/account/WeatherPage').default,
} satisfies PageTable;
