import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { EntryHead } from '@/components/entry/EntryHead';
import { EntryLine } from '@/components/entry/EntryLine';
import { EntryPage } from '@/components/entry/EntryPage';
import { LinkText } from '@/components/entry/LinkText';
import { Card } from '@/components/kit/Card';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { themeV1 } from '@/v1/brand/themeV1';
import { demoLogin } from '@/v1/core/loginActionsV1';

/** How to get an account in the edition that lets nobody register by himself. */
export default function VornRegisterSelect() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const locale = useStore(({ app }) => app.locale);
  const [, submit] = useSubmit();
  const goBack = () => navigation.goBack();

  return (
    <EntryPage>
      <EntryHead title={t('createAccount')} onBack={goBack} />
      <Card contentStyle={styles.card}>
        <EntryLine>
          <Text style={styles.text}>{t('haveAccount')}</Text>
          <LinkText text={t('login')} isUnderlined onPress={goBack} />
        </EntryLine>
        {has('demo') && (
          <>
            <Text style={[styles.text, styles.or]}>{t('orText')}</Text>
            <EntryLine>
              <Text style={[styles.text, styles.strong]}>{t('loginDemo')}</Text>
              <LinkText text={t('sampleUser')} hasArrow onPress={() => submit(demoLogin)} />
            </EntryLine>
          </>
        )}
      </Card>
      <View style={styles.information}>
        <Text style={[styles.text, styles.strong]}>{t('noAccountInfo1')}</Text>
        <Text style={styles.text}>{t('noAccountInfo2')}</Text>
        <Text style={styles.text}>{t('noAccountInfo3')}</Text>
      </View>
      <View style={styles.foot}>
        <EntryLine>
          <Text style={styles.text}>{t('languageSelection')}</Text>
          <LinkText
            text={appTheme.languageList.find(({ value }) => value === locale)?.name ?? '--'}
            hasArrow
            onPress={() => navigate('/pages/settings/languageSetting')}
          />
        </EntryLine>
      </View>
    </EntryPage>
  );
}

const styles = myStyleSheet.create({
  card: { paddingVertical: 8 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 20, color: themeV1.fontSecondary },
  strong: { fontWeight: 'bold', color: themeV1.fontPrimary },
  or: { marginVertical: 8, textAlign: 'center' },
  information: { gap: 8, paddingVertical: 24 },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
