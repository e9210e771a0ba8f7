/** One entry of the station-type, country, currency and time-zone lists. */
export interface OptionItem {
  value: string;
  text: string;
}

/** Names of actions whose controls are not drawn (deny) or do not act (readOnly). */
export interface UserPermissions {
  deny?: string[];
  readOnly?: string[];
}

export interface UserDetail {
  userId?: string;
  account?: string | null;
  userName?: string | null;
  image?: string | null;
  userType?: string;
  roleType?: string;
  dateType?: string | null;
  policyAgreeTime?: string | null;
  statementDeny?: boolean;
  /** Whether country, time zone and date format have been chosen. */
  systemSettings?: boolean;
  /** Whether the first password has been replaced. */
  password?: boolean;
}

export interface SiteRecord {
  area: 'DEV' | 'TEST' | 'CN' | 'EU';
  backend_addr: string;
  enable: boolean;
  code: string;
  title: string;
  desc: string;
  isMoreLang: boolean;
}

export interface AppVersionInfo {
  apkVersion?: string;
  ipaVersion?: string;
  aabVersion?: string;
  isForceUpadate?: boolean;
  appStoreUrl?: string;
  androidUrl?: string;
  googlePlayUrl?: string;
}
