import type { BurnStatus } from '@/api/firmwareUpgradeApi';
import { StatusChip } from '@/components/firmware/StatusChip';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { burnStatuses } from './burnStatuses';

/** The state of an upgrade; nothing for one that the app doesn't know. */
export function BurnChip({ status }: { status: BurnStatus }) {
  const { t } = useI18nFormat();
  const { text, color } = burnStatuses[status] ?? {};
  return text ? <StatusChip text={t(text)} color={color} /> : null;
}
