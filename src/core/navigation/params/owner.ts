import type { PageParams } from './PageParams';

export interface OwnerParams {
  owner: PageParams;
  'owner/overview': PageParams;
  'owner/device': PageParams;
  'owner/settings': PageParams;
  'owner/station/manage': PageParams;
  'owner/device/setting': PageParams;
}
