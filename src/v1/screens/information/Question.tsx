import { ScrollView } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { MenuCards } from '@/components/kit/MenuCards';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { questionTopics } from './questionTopics';

/** Frequent questions by what they are about. */
export default function Question() {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const entries = questionTopics.map(({ key, title, icon }) => ({
    key,
    title: t(title),
    icon: <CustomIcon name={icon} size={22} color={buttonColor} />,
    open: () => navigate('/pages/FAQs/details', { key }),
  }));
  return (
    <ScrollView>
      <MenuCards cards={[entries]} />
    </ScrollView>
  );
}
