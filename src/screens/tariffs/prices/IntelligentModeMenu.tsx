import { HeaderMenu } from '@/components/header/HeaderMenu';
import { HeaderMenuItem } from '@/components/header/HeaderMenuItem';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';

interface IntelligentModeMenuProps {
  visible: boolean;
  onClose: () => void;
}

const entries = [
  { text: 'basic.configuration', page: '/screens/paramsController/IntelligentMode/BasicSetting' },
  { text: 'directConnection.params.advanced', page: '/screens/paramsController/IntelligentMode/AdvancedSetting' },
  { text: 'logText', page: '/screens/paramsController/IntelligentMode/ErrorLog' },
] as const;

/** Leads from the prices to the settings of the intelligent mode and to its log. */
export function IntelligentModeMenu({ visible, onClose }: IntelligentModeMenuProps) {
  const { t } = useI18nFormat();
  const params = usePageParams('/screens/paramsController/dynamicTime');
  return (
    <HeaderMenu visible={visible} onClose={onClose} side="right">
      {entries.map(({ text, page }, place) => (
        <HeaderMenuItem
          key={page}
          text={t(text)}
          hasLine={place > 0}
          onPress={() => {
            onClose();
            navigate(page, { ...params, showAllStep: true });
          }}
        />
      ))}
    </HeaderMenu>
  );
}
