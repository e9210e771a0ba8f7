import { useNavigation } from '@react-navigation/native';
import { ScrollView, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import type { SiteRecord } from '@/core/store/types';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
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
      {sites.map((site) => {
        const isChosen = site.area === present;
        const colour = isChosen && { color: appTheme.buttonColor };
        return (
          <Card
            key={site.area}
            onPress={() => choose(site)}
            containerStyle={isChosen && { backgroundColor: appTheme.selectSiteBgColor }}
            contentStyle={styles.card}
          >
            <View style={styles.texts}>
              <Text style={[styles.title, colour]}>{t(textKey(site.title))}</Text>
              <Text style={[styles.description, colour]}>{t(textKey(site.desc))}</Text>
            </View>
            {isChosen && <CustomIcon name="icon_app_checked-symbol_24" size={22} color={appTheme.buttonColor} />}
          </Card>
        );
      })}
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: appTheme.pagePadding },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 5 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  description: { fontSize: 12, lineHeight: 18, color: ink.normal },
});
