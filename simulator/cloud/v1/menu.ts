/*
 * Builds the flat list of menu entries for an account. A fixed table holds the id, parent, text
 * key, page and icon of each entry; menuOf drops what the account is not shown, words the names in
 * the caller's language and numbers what is left. An account with the menuless address gets an
 * empty list.
 */
import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import type { TextKey } from '@/i18n/dictionary';
import { emails } from '../../plant/emails';
import type { Account } from '../../plant/facts';
import type { Call } from '../router';
import { wordsFor } from './language';

/**
 * A parentId of null marks an entry of the top level. Icon and componentId may be left out; menuOf
 * then tells '' and 0.
 */
type Row = [menuId: string, parentId: string | null, name: TextKey, url: string, icon?: string, componentId?: number];

/**
 * The order of the rows is the order of the menu, not that of the ids: sortNo is counted after
 * filtering, so 302 has "20" for an installer but "10" for an owner, who does not get 301. A
 * parentId must be the menuId of another row. The entries withheld from owners have no children,
 * else these would be left without a parent.
 */
const rows: Row[] = [
  ['301', null, 'overview', '/pages/statistics/overview', 'icon-zhuye_moren'],
  ['302', null, 'station', '/pages/station', 'icon-dianzhan_moren'],
  ['303', null, 'warn', '/pages/warn', 'icon-gaojing_moren'],
  ['304', null, 'myself', '/pages/userCenter', 'icon-wode_moren'],
  ['305', '304', 'adStationTitle', '/pages/siteWizard/addStation', 'icon-tianjiashebei1', 1],
  ['306', '304', 'selectService', '/pages/settings/siteSelect', 'icon-zhandian', 1],
  ['307', '304', 'downloadText', '/pages/about/download', 'icon-yunxiazai', 1],
  ['308', '304', 'setting', '/pages/settings', 'icon-shezhi'],
  ['320', '308', 'languageSelection', '/pages/settings/languageSetting'],
  ['321', '308', 'unitIncome', '/pages/settings/incomeSetting'],
  ['322', '308', 'timeZoneSetting', '/pages/settings/timeZoneSetting'],
  ['323', '308', 'timeFormat', '/pages/settings/dateSetting'],
  ['309', '304', 'accountSecurity', '/pages/userCenter/accountSafe', 'icon-gerenzhongxin'],
  ['324', '309', 'accountCancellation', '/pages/userCenter/accountCancel'],
  ['310', '304', 'corporateInfo', '/pages/userCenter/corporateInfo', 'icon-qiyexinxi'],
  ['311', '304', 'notice.alarmMessage', '/pages/warn/warnSetting', 'icon-tixingshixin'],
  ['313', '304', 'afterSale', '/pages/afterSale', 'icon-shouhou'],
  ['312', '304', 'about', '/pages/about', 'icon-guanyuwomen'],
  ['314', '312', 'setting.terms', '/pages/about/termsOfUse'],
  ['315', '312', 'privacyPolicy', '/pages/about/privacyPolicy'],
  ['316', '312', 'commonProblem', '/pages/FAQs/index'],
];

/** What owners have no use for: figures and alarms of many stations, and a company. */
const forInstallers = ['301', '303', '310'];

/** The entries that the server lists for an account; the client makes the tree. */
export const menuOf = (call: Call, { email, userType }: Account): MenuItemV1[] =>
  rows
    .filter(() => email !== emails.menuless)
    .filter(([menuId]) => userType !== 'OWNER' || !forInstallers.includes(menuId))
    .map(([menuId, parentId, name, url, icon = '', componentId = 0], index) => ({
      menuId,
      parentId,
      name: wordsFor(call)(name),
      url,
      sortNo: String(10 * (index + 1)),
      icon,
      componentId,
    }));
