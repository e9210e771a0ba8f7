import { Text, View } from 'react-native';
import { ChipButton } from '@/components/entry/ChipButton';
import { EntryGap } from '@/components/entry/EntryGap';
import { EntryLine } from '@/components/entry/EntryLine';
import { EntryPage } from '@/components/entry/EntryPage';
import { LinkText } from '@/components/entry/LinkText';
import { LoginForm } from '@/components/entry/LoginForm';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate, resetTo } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { hasSites } from '../../brand/appConfig';
import { themeV1 } from '../../brand/themeV1';
import { useSessionV1 } from '../../core/session';
import { TButtonV1 } from '../../kit/TButtonV1';
import { useLoginV1 } from './useLoginV1';

const toRegistration = () =>
  navigate(has('partnerRegistration') ? '/pages/register/vorn/registerSelect' : '/pages/register/registerSelect');

/** The login page of the legacy interface. */
export default function Login() {
  const { t } = useI18nFormat();
  const { isFull } = useSessionV1();
  const locale = useStore(({ app }) => app.locale);
  const login = useLoginV1();

  return (
    <EntryPage>
      <EntryLine>
        <ChipButton
          text={appTheme.languageList.find(({ value }) => value === locale)?.name ?? '--'}
          label={t('languageSelection')}
          onPress={() => navigate('/pages/settings/languageSetting')}
        />
      </EntryLine>
      <EntryGap contentHeight={590} />
      <View style={styles.card}>
        <EntryLine>
          <Text role="heading" style={styles.title}>
            {t('login')}
          </Text>
          {has('demo') && <LinkText text={t('sampleUser')} hasArrow onPress={login.enterDemo} />}
        </EntryLine>
        <LoginForm
          labels={{ account: t('email'), password: t('password'), remember: t('remember') }}
          account={login.account}
          password={login.password}
          isRemember={login.isRemember}
          accounts={login.account ? [] : login.accounts}
          onChange={login.change}
          onChoose={({ account }) => login.change('account', account)}
          onToggleRemember={login.toggleRemember}
          onSubmit={login.logIn}
        >
          {isFull && (
            <LinkText
              text={t('forget')}
              onPress={() => navigate('/pages/forgetPassword', { username: login.account })}
            />
          )}
        </LoginForm>
        <TButtonV1 title={t('login')} disabled={!login.isReady} loading={login.isBusy} onPress={login.logIn} />
      </View>
      <EntryLine>
        <LinkText text={t('wifiConfig')} hasArrow onPress={() => navigate('/pages/wifi')} />
        {hasSites && (
          <LinkText text={t('selectService')} hasArrow onPress={() => navigate('/pages/settings/siteSelect')} />
        )}
      </EntryLine>
      <View style={styles.foot}>
        {isFull ? (
          <EntryLine>
            <Text style={styles.small}>{t('newUserText')}</Text>
            <LinkText text={t('createAccount')} isUnderlined onPress={toRegistration} />
          </EntryLine>
        ) : (
          <TButtonV1 title={t('goToNewVersion')} height={40} width={250} onPress={() => resetTo('login')} />
        )}
      </View>
    </EntryPage>
  );
}

const styles = myStyleSheet.create({
  card: { padding: 16, paddingTop: 8, borderRadius: 12, backgroundColor: themeV1.whiteColor },
  title: { flexShrink: 1, fontSize: 22, lineHeight: 50, fontWeight: 'bold', color: themeV1.fontPrimary },
  small: { fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
