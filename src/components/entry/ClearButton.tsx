import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { ink } from '@/theme/ink';

/** Empties a field. The Tab key passes it by and leads from field to field: whoever types needs no button for it. */
export function ClearButton({ onPress }: { onPress: () => void }) {
  const { t } = useI18nFormat();
  return (
    <PressArea tabIndex={-1} aria-label={t('base.clear')} onPress={onPress} hitSlop={12} shade="icon">
      <CustomIcon name="icon_app_clear_24" size={20} color={ink.weak} />
    </PressArea>
  );
}
