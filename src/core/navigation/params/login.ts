import type { SiteRecord } from '@/core/store/types';

export interface LoginParams {
  loading: undefined;
  login:
    | {
        /** Opens the consent dialog. */
        showPrivacyModal?: boolean;
        /** The password on the page no longer counts. */
        isPasswordChanged?: boolean;
      }
    | undefined;
  'login/forgetPwd': { account?: string } | undefined;
  'login/register/selectSite': undefined;
  /** Goes back to the page that opened it. */
  'login/language': undefined;
  /** The site in use. */
  'login/siteSelect': { site: SiteRecord['area'] };
  /** For an owner, unless it says otherwise. */
  'login/register': { isOwner?: boolean } | undefined;
  systemBoot: {
    step: 1 | 2;
    /** Ends after the first step. */
    isOwner?: boolean;
  };
  rareziVE: undefined;
}
