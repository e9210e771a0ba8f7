import { type ParamsOf, usePageParams } from '@/core/navigation/usePageParams';

/** The pages that tell a device its network stand on two routes: within a session, and on the way into a station. */
type NetworkPage = '/directConnection/captureRodsWiFiSetting' | '/station/device/captureRodsWiFiSetting';

export type NetworkPageParams = ParamsOf<NetworkPage>;

export const useNetworkPageParams = (): NetworkPageParams =>
  usePageParams<NetworkPage>('/station/device/captureRodsWiFiSetting');
