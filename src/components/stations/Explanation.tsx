import { MessagePressable } from '@/components/forms/MessagePressable';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { ink } from '@/theme/ink';

/** The sign beside a name that explains it when pressed. */
export function Explanation({ name, desc }: { name: string; desc: string }) {
  const { t } = useI18nFormat();
  return (
    <MessagePressable
      title={name}
      message={desc}
      textAlign="center"
      hideConfirm
      cancelText={t('base.close')}
      aria-label={name}
      hitSlop={14}
    >
      <CustomIcon name="icon_app_info_18" size={14} color={ink.weak} />
    </MessagePressable>
  );
}
