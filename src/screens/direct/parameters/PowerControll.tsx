import { groupConfig } from '@/device/directSettings/groupConfig';
import { DirectSettings } from './DirectSettings';

/** Export limit, output power, and what the inputs do. */
export default function PowerControll() {
  return <DirectSettings sections={groupConfig.powerControll} />;
}
