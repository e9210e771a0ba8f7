import type { IdV1 as Id } from '@/core/navigation/params/v1/records';
import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';

/** The legacy user. */
export interface SysUserVO {
  id?: Id;
  /** The account. */
  email?: string;
  username?: string;
  firstName?: string;
  lastName?: string;
  avatarPath?: string;
  roleId?: string;
  /** 1 platform, 2 distributor, 3 owner, 4 demo. */
  roleType?: number;
  orgId?: Id;
  distributorCode?: string;
  typeId?: string;
  /** "YYYY-MM-DD HH:mm:ss"; empty until the privacy policy is accepted. */
  policyAgreeTime?: string;
  /** Whether the system settings have been completed. */
  sysSetChanged?: boolean;
  /** Whether the first password has been replaced. */
  passwordChanged?: boolean;
  /** The statement before parameter settings is not shown any more. */
  noLongerRemind?: boolean;
  /** Parameter settings ask for the account's password first. */
  needPasswordValidation?: boolean;
}

/** The legacy user's organisation. */
export interface OrgVO {
  id?: Id;
  name?: string;
  distributorCode?: string;
  distributorName?: string;
  countryId?: Id;
  countryName?: string;
  currencyId?: Id;
  currencyName?: string;
  /** Income per kWh in that currency. */
  income?: string | number | null;
  timeZoneId?: Id;
  timeZoneName?: string;
  /** A time pattern and a date pattern, separated by a blank. */
  timeFormat?: string;
  timeFormatId?: Id;
  contactName?: string;
  contactEmail?: string;
  detailAddress?: string;
  longitude?: string | number;
  latitude?: string | number;
  position?: string;
  receiveAlarmEmail?: boolean;
}

/** Which alarms are pushed, and how. */
export interface WarnConfigV1 {
  enableSubscribeWarn?: boolean;
  /** Separated by commas: 1 to the app, 2 by e-mail. */
  pushTo?: string;
  /** Separated by commas: 1 faults, 2 protections. */
  warnLevel?: string;
  warnLanguage?: string;
  userId?: Id;
  email?: string;
  orgCode?: string;
  domain?: string;
}

/** What a login gives. */
export interface LoginResultV1 {
  token?: string;
  /** The user's right codes in one text. */
  rights?: string | null;
  linkedOrgCode?: string;
  sysUserVO?: SysUserVO | null;
  orgVO?: OrgVO | null;
  warnConfig?: WarnConfigV1 | null;
  roleMenuList?: MenuItemV1[] | null;
}

/** The maintenance notice. */
export interface AnnouncementV1 {
  existMaintenaceNotice?: boolean;
  maintenanceInfo?: string;
  /** Hours until a notice that the user has closed is shown again. */
  hourGap?: number;
}
