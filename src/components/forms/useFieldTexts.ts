import { useI18nFormat } from '@/core/i18n/useI18nFormat';

/** What forms say of a field that is empty or holds no number. */
export function useFieldTexts() {
  const { t, i18n } = useI18nFormat();
  const blank = i18n.language === 'zh' ? '' : ' ';
  return {
    required: (title = '') => `${title}${blank}${t('base.cannotEmpty')}`,
    noNumber: t('base.noNumber'),
  };
}

export type FieldTexts = ReturnType<typeof useFieldTexts>;
