import { navigate } from '@/core/navigation/rootNavigation';
import { directSession } from '@/device/link/directSession';

/** Ends the session with the device and goes back to where the way to one is chosen. */
export function leaveDevice(): void {
  void directSession.end();
  navigate('directConnection/login');
}
