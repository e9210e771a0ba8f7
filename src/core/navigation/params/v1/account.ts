import type { PageParams } from '../PageParams';

export interface V1AccountParams {
  '/pages/loading/index': PageParams;
  '/pages/serverError': PageParams;
  '/pages/example/ovk': PageParams;
  '/pages/login': PageParams;
  '/pages/FAQs/index': PageParams;
  '/pages/FAQs/details': PageParams;
  '/pages/afterSale': PageParams;
  '/pages/about': PageParams;
  '/pages/userCenter/accountCancel': PageParams;
  '/pages/userCenter/accountInfoChange': PageParams;
  '/pages/userCenter/emailChange': PageParams;
  '/pages/settings/languageSetting': PageParams;
  '/pages/settings/incomeSetting': PageParams;
  '/pages/userCenter/corporateInfo': PageParams;
  '/pages/weather/index': PageParams;
  '/pages/wifi/helper': PageParams;
  '/pages/warn/warnTest': PageParams;
  '/pages/warn/Test': PageParams;
  '/pages/forgetPassword': PageParams;
  '/pages/wifi': PageParams;
  '/pages/settings/siteSelect': PageParams;
  '/pages/register': PageParams;
  '/pages/register/registerSelect': PageParams;
  '/pages/userCenter/accountSafe': PageParams;
  '/pages/register/vorn/registerSelect': PageParams;
  '/pages/about/termsOfUse': PageParams;
  '/pages/about/privacyPolicy': PageParams;
  '/pages/about/officialWebsite': PageParams;
  '/pages/settings/systemSetting': PageParams;
  '/pages/userCenter/passwordChange': PageParams;
  '/pages/settings': PageParams;
  '/pages/settings/timeZoneSetting': PageParams;
  '/pages/settings/addressSelect': PageParams;
  '/pages/settings/countrySelect': PageParams;
}
