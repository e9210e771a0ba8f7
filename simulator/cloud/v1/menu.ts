import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { emails } from '../../plant/emails';
import type { Account } from '../../plant/facts';

type Row = [menuId: string, parentId: string | null, name: string, url: string, icon?: string, componentId?: number];

const rows: Row[] = [
  ['301', null, 'Overview', '/pages/statistics/overview', 'icon-zhuye_moren'],
  ['302', null, 'Stations', '/pages/station', 'icon-dianzhan_moren'],
  ['303', null, 'Alarms', '/pages/warn', 'icon-gaojing_moren'],
  ['304', null, 'Me', '/pages/userCenter', 'icon-wode_moren'],
  ['305', '304', 'Add station', '/pages/siteWizard/addStation', 'icon-tianjiashebei1', 1],
  ['306', '304', 'Server region', '/pages/settings/siteSelect', 'icon-zhandian', 1],
  ['307', '304', 'Download', '/pages/about/download', 'icon-yunxiazai', 1],
  ['308', '304', 'Settings', '/pages/settings', 'icon-shezhi'],
  ['320', '308', 'Language', '/pages/settings/languageSetting'],
  ['321', '308', 'Revenue per kWh', '/pages/settings/incomeSetting'],
  ['322', '308', 'Time zone', '/pages/settings/timeZoneSetting'],
  ['323', '308', 'Date format', '/pages/settings/dateSetting'],
  ['309', '304', 'Account and security', '/pages/userCenter/accountSafe', 'icon-gerenzhongxin'],
  ['324', '309', 'Delete account', '/pages/userCenter/accountCancel'],
  ['310', '304', 'Company', '/pages/userCenter/corporateInfo', 'icon-qiyexinxi'],
  ['311', '304', 'Alarm messages', '/pages/warn/warnSetting', 'icon-tixingshixin'],
  ['313', '304', 'Customer service', '/pages/afterSale', 'icon-shouhou'],
  ['312', '304', 'About', '/pages/about', 'icon-guanyuwomen'],
  ['314', '312', 'Terms of use', '/pages/about/termsOfUse'],
  ['315', '312', 'Privacy policy', '/pages/about/privacyPolicy'],
  ['316', '312', 'FAQ', '/pages/FAQs/index'],
];

/** What owners have no use for: figures and alarms of many stations, and a company. */
const forInstallers = ['301', '303', '310'];

/** The entries that the server lists for an account; the client makes the tree. */
export const menuOf = ({ email, userType }: Account): MenuItemV1[] =>
  rows
    .filter(() => email !== emails.menuless)
    .filter(([menuId]) => userType !== 'OWNER' || !forInstallers.includes(menuId))
    .map(([menuId, parentId, name, url, icon = '', componentId = 0], index) => ({
      menuId,
      parentId,
      name,
      url,
      sortNo: String(10 * (index + 1)),
      icon,
      componentId,
    }));
