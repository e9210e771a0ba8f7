import { StatusChip } from '@/components/firmware/StatusChip';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { themeV1 } from '@/v1/brand/themeV1';
import { upgradeStates } from './upgradeStates';

/** The state of an upgrade in a word. */
export function UpgradeChip({ status }: { status: number }) {
  const { t } = useI18nFormat();
  const state = upgradeStates.find(({ codes }) => codes.includes(status));
  return state ? (
    <StatusChip text={t(state.text)} color={state.color} />
  ) : (
    <StatusChip text="--" color={themeV1.tagColor} />
  );
}
