import { navigationRef } from '@/core/navigation/rootNavigation';
import { useBackKey } from '@/platform/backKey';

/** The way to a device, and the session with it: everything above them belongs to it. */
const direct = ['directConnection/login', '/directConnection/BarcodeConnectWay', 'directConnection'];

const stay = () => {};

/** At a device the phone's back key does nothing: only the headers lead on and out. For what follows the route. */
export function useHeldBackKey(): void {
  const { routes = [] } = (navigationRef.isReady() && navigationRef.getRootState()) || {};
  useBackKey(
    stay,
    routes.some(({ name }) => direct.includes(name)),
  );
}
