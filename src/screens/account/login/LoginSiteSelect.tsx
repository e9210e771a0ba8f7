import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { SiteCard } from '@/components/pickers/SiteCard';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import type { SiteRecord } from '@/core/store/types';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { chooseSite } from '../chooseSite';

/** Chooses the server site, in test builds. */
export default function LoginSiteSelect() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { site: present } = usePageParams('login/siteSelect');
  const sites = useStore(({ app }) => app.siteList);

  const choose = (site: SiteRecord) => {
    if (site.area === present) return;
    chooseSite(site);
    navigation.goBack();
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {sites.map((site) => (
        <SiteCard
          key={site.area}
          title={t(textKey(site.title))}
          description={t(textKey(site.desc))}
          isChosen={site.area === present}
          onPress={() => choose(site)}
        />
      ))}
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: appTheme.pagePadding },
});
