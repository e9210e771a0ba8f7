import { groupConfig } from '@/device/directSettings/groupConfig';
import { DirectSettings } from './DirectSettings';

/** What the owner of the device in session can change. */
export default function OwnerControll() {
  return <DirectSettings sections={groupConfig.paramControll} />;
}
