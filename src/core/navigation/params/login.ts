import type { PageParams } from './PageParams';

export interface LoginParams {
  loading: PageParams;
  login: PageParams;
  'login/forgetPwd': PageParams;
  'login/register/selectSite': PageParams;
  'login/language': PageParams;
  'login/siteSelect': PageParams;
  'login/register': PageParams;
  systemBoot: PageParams;
  rareziVE: PageParams;
}
