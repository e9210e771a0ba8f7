import type { TabsParams } from './TabsParams';

export interface OwnerParams {
  owner: TabsParams<{ owner: TabsParams<Pick<OwnerParams, 'owner/overview' | 'owner/device' | 'owner/settings'>> }>;
  'owner/overview': undefined;
  'owner/device': undefined;
  'owner/settings': undefined;
  'owner/station/manage': undefined;
  'owner/device/setting': undefined;
}
