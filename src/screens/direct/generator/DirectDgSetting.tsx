import { groupConfig } from '@/device/directSettings/groupConfig';
import { DirectSettings } from '../parameters/DirectSettings';

/** How the generator behind the inverter in session is wired and run. */
export default function DirectDgSetting() {
  return <DirectSettings sections={groupConfig.dieselParams} />;
}
