import type { BurnStatus } from '@/api/firmwareUpgradeApi';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { burnStatuses } from './burnStatuses';
import { StatusChip } from './StatusChip';

/** The state of an upgrade; nothing for one that the app doesn't know. */
export function BurnChip({ status }: { status: BurnStatus }) {
  const { t } = useI18nFormat();
  const { text, color } = burnStatuses[status] ?? {};
  return text ? <StatusChip text={t(text)} color={color} /> : null;
}
