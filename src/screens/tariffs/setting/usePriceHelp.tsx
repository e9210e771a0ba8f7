import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';

/** Puts the way to the explanation of the prices into the page's header. */
export function usePriceHelp(isShown = true) {
  const { t } = useI18nFormat();
  const open = () => navigate('/screens/paramsController/IntelligentMode/EletricPriceInstruct');
  useHeader({
    right: isShown && <HeaderButton icon="icon_app_info_18" label={t('AIMode.eletricPriceInstruct')} onPress={open} />,
  });
}
