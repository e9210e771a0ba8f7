import { BurnChip } from '@/components/firmware/BurnChip';
import { StatusChip } from '@/components/firmware/StatusChip';
import { themeV1 } from '@/v1/brand/themeV1';
import { burnStatusOf } from './burnStatusOf';

/** The state of an upgrade in a word. */
export function UpgradeChip({ status }: { status: number }) {
  const burnStatus = burnStatusOf(status);
  return burnStatus ? <BurnChip status={burnStatus} /> : <StatusChip text="--" color={themeV1.tagColor} />;
}
