import { groupConfig } from '@/device/directSettings/groupConfig';
import { slaveCanSettingCodes } from '@/device/settings/settingCodes';
import { DirectSettings } from './DirectSettings';

/** What a storage inverter does besides: parallel systems, PV inputs, off-grid operation. */
export default function FeatureControll() {
  return <DirectSettings sections={groupConfig.featureControll} slaveCan={slaveCanSettingCodes} />;
}
