import { queryFirmwareHistory } from '@/v1/api/firmware';
import { upgradeQuery } from './upgradeQuery';

/** Whether an upgrade of the device waits or runs. */
export async function isUpgradingV1(sn: string): Promise<boolean> {
  const upgrades = await queryFirmwareHistory(upgradeQuery({ upgradeStatus: [0, 1, 2] }, sn));
  return upgrades.some(({ deviceSn, upgradeStatus }) => deviceSn === sn && upgradeStatus < 3);
}
