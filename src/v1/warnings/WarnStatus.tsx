import { StatusChip } from '@/components/firmware/StatusChip';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { groundForWhiteText } from '@/theme/pictures/shades';
import { themeV1 } from '../brand/themeV1';

const activeColor = groundForWhiteText(themeV1.statusColor4);
const clearedColor = groundForWhiteText(themeV1.statusColor1);

/** Whether a warning still holds. */
export function WarnStatus({ status }: { status?: number }) {
  const { t } = useI18nFormat();
  return status === 1 ? (
    <StatusChip text={t('unrepaired')} color={activeColor} />
  ) : (
    <StatusChip text={t('recovered')} color={clearedColor} />
  );
}
