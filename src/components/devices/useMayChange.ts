import { useSendGuard } from '../role/useSendGuard';
import { useIsGuest } from './useIsGuest';

/** Whether the user may change something at the devices of a station: neither his role nor its owner lets him only look. */
export function useMayChange(stationId: string | undefined): boolean {
  const { isLocked } = useSendGuard();
  const isGuest = useIsGuest(stationId);
  return !isLocked && isGuest === false;
}
