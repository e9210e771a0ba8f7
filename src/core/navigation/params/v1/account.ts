import type { TabsParams } from '../TabsParams';
import type { V1MonitorParams } from './monitor';
import type { IdV1 } from './records';
import type { V1WarningsParams } from './warnings';

/** The entry of the server's menu whose entries the page lists. */
type MenuParams = { menuId?: string } | undefined;

interface UserCenterParams {
  '/pages/userCenter': undefined;
}

type StationLists = Pick<V1MonitorParams, '/pages/station'>;
type OwnerHome = StationLists & UserCenterParams;
type Home = OwnerHome & Pick<V1MonitorParams, '/pages/statistics/overview'> & Pick<V1WarningsParams, '/pages/warn'>;

export interface V1AccountParams extends UserCenterParams {
  '/pages/loading/index': undefined;
  '/pages/serverError': { msg?: string } | undefined;
  '/pages/login': { isSiteChanged?: boolean; newPasswordOf?: string } | undefined;
  '/pages/forgetPassword': { username?: string } | undefined;
  '/pages/register': undefined;
  '/pages/register/registerSelect': undefined;
  '/pages/register/vorn/registerSelect': undefined;
  '/pages/tabbar': TabsParams<Home> | undefined;
  '/pages/tabbar-owner': TabsParams<OwnerHome> | undefined;
  '/pages/FAQs/index': undefined;
  '/pages/FAQs/details': { key: string };
  '/pages/afterSale': undefined;
  '/pages/about': MenuParams;
  '/pages/about/termsOfUse': undefined;
  '/pages/about/privacyPolicy': { showTime?: 'show' | 'hide'; time?: string } | undefined;
  '/pages/about/officialWebsite': undefined;
  '/pages/settings': MenuParams;
  '/pages/settings/siteSelect': undefined;
  '/pages/settings/languageSetting': { language?: string } | undefined;
  '/pages/settings/countrySelect': { countryId?: IdV1 } | undefined;
  /** With `isSetting` the choice is saved as a setting of the organisation, here and below. */
  '/pages/settings/timeZoneSetting': { timeZoneId?: IdV1; isSetting?: boolean } | undefined;
  '/pages/settings/incomeSetting':
    | { income?: IdV1 | null; currencyId?: IdV1; currency?: string; isSetting?: boolean }
    | undefined;
  '/pages/settings/addressSelect': { longitude?: IdV1; latitude?: IdV1; placeText?: string } | undefined;
  '/pages/settings/systemSetting': { isNeedRevertPassword?: boolean } | undefined;
  '/pages/userCenter/accountSafe': MenuParams;
  '/pages/userCenter/accountCancel': undefined;
  '/pages/userCenter/accountInfoChange': undefined;
  '/pages/userCenter/emailChange': undefined;
  '/pages/userCenter/passwordChange': { isShowStep?: boolean; isNewUser?: boolean } | undefined;
  '/pages/userCenter/corporateInfo': undefined;
  '/pages/wifi': undefined;
  '/pages/wifi/helper': undefined;
  '/pages/weather/index': undefined;
  '/pages/example/ovk': undefined;
  '/pages/warn/warnTest': undefined;
  '/pages/warn/Test': undefined;
}
