import { useRoute } from '@react-navigation/native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { isLegacyRoute } from '@/core/navigation/isLegacyRoute';
import { Drawing } from '@/platform/Drawing';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { HeaderButton } from './HeaderButton';

const arrow = [{ d: 'M15 4 7 12l8 8', stroke: ink.paper, strokeWidth: 2 }];
const legacyArrow = [{ d: 'M20 12H4m6-6-6 6 6 6', stroke: appTheme.fontPrimary, strokeWidth: 2 }];

/** The arrow at the left end of a page's header. */
export function BackButton({ onPress }: { onPress: () => void }) {
  const { t } = useI18nFormat();
  const isLegacy = isLegacyRoute(useRoute().name);
  return (
    <HeaderButton label={t('base.back')} onPress={onPress} isOnWhite={isLegacy}>
      <Drawing width={24} height={24} paths={isLegacy ? legacyArrow : arrow} style={{ width: 24, height: 24 }} />
    </HeaderButton>
  );
}
