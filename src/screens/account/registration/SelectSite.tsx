import { ScrollView, Text, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';
import { chooseSite } from '../chooseSite';

const kinds: { isOwner: boolean; title: TextKey; hint: TextKey; isOffered: boolean }[] = [
  { isOwner: true, title: 'login.owner', hint: 'login.site.ownerDesc', isOffered: true },
  {
    isOwner: false,
    title: 'login.site.distributor',
    hint: 'login.site.distributorDesc',
    isOffered: has('installerRegistration'),
  },
];

/** Chooses what kind of account to register. */
export default function SelectSite() {
  const { t } = useI18nFormat();
  const site = useStore(({ app }) => app.defaultSite);

  const open = (isOwner: boolean) => {
    // The account is made at the server that the login page shows.
    if (site && appTheme.haveSite && site.backend_addr) chooseSite(site);
    navigate('login/register', { isOwner });
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Card contentStyle={styles.card}>
        {kinds.map(({ isOwner, title, hint, isOffered }) => (
          <View key={title}>
            <Button
              title={t(title)}
              height={48}
              textStyle={styles.title}
              disabled={!isOffered}
              disabledColor={ink.disabled}
              onPress={() => open(isOwner)}
            />
            <Text style={styles.hint}>{t(hint)}</Text>
          </View>
        ))}
      </Card>
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { padding: appTheme.pagePadding },
  card: { gap: 24, paddingVertical: 24 },
  title: { fontSize: 16 },
  hint: { marginTop: 8, fontSize: 12, lineHeight: 18, color: ink.hint, textAlign: 'center' },
});
