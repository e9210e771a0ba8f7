import type { PageParams } from './PageParams';

export interface OwnerParams {
  owner: PageParams;
  'owner/overview': undefined;
  'owner/device': undefined;
  'owner/settings': PageParams;
  'owner/station/manage': undefined;
  'owner/device/setting': PageParams;
}
