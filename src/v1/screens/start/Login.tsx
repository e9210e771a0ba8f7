import { useRef, useState } from 'react';
import { Text, type TextInput, View } from 'react-native';
import { AccountList } from '@/components/entry/AccountList';
import { ChipButton } from '@/components/entry/ChipButton';
import { EntryGap } from '@/components/entry/EntryGap';
import { EntryPage } from '@/components/entry/EntryPage';
import { LinkText } from '@/components/entry/LinkText';
import { LoginField } from '@/components/entry/LoginField';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate, resetTo } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { has } from '@/theme/has';
import { appConfig } from '../../brand/appConfig';
import { languageListV1 } from '../../brand/languageListV1';
import { themeV1 } from '../../brand/themeV1';
import { useSessionV1 } from '../../core/session';
import { TButtonV1 } from '../../kit/TButtonV1';
import { useLoginV1 } from './useLoginV1';

const hasSites = Object.keys(appConfig.site).length > 0;
const toRegistration = () =>
  navigate(has('partnerRegistration') ? '/pages/register/vorn/registerSelect' : '/pages/register/registerSelect');

/** The login page of the legacy interface. */
export default function Login() {
  const { t } = useI18nFormat();
  const { isFull } = useSessionV1();
  const locale = useStore(({ app }) => app.locale);
  const login = useLoginV1();
  const passwordInput = useRef<TextInput>(null);
  const [isListOpen, setListOpen] = useState(false);
  const toPassword = () => passwordInput.current?.focus();

  return (
    <EntryPage>
      <View style={styles.line}>
        <ChipButton
          text={languageListV1.find(({ value }) => value === locale)?.name ?? '--'}
          label={t('languageSelection')}
          onPress={() => navigate('/pages/settings/languageSetting')}
        />
      </View>
      <EntryGap contentHeight={590} />
      <View style={styles.card}>
        <View style={styles.line}>
          <Text role="heading" style={styles.title}>
            {t('login')}
          </Text>
          {has('demo') && <LinkText text={t('sampleUser')} hasArrow onPress={login.enterDemo} />}
        </View>
        <View style={styles.account}>
          <LoginField
            label={t('email')}
            value={login.username}
            onChange={login.changeAccount}
            inputMode="email"
            autoComplete="username"
            returnKeyType="next"
            onSubmitEditing={toPassword}
            onFocusChange={setListOpen}
          >
            {isListOpen && !login.username && login.accounts.length > 0 && (
              <AccountList
                accounts={login.accounts}
                onChoose={({ account }) => {
                  login.changeAccount(account);
                  toPassword();
                }}
              />
            )}
          </LoginField>
        </View>
        <LoginField
          ref={passwordInput}
          label={t('password')}
          value={login.password}
          onChange={login.changePassword}
          isPassword
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={() => login.isReady && login.logIn()}
        />
        <View style={styles.line}>
          <PressArea
            role="checkbox"
            aria-checked={login.isRemember}
            onPress={login.toggleRemember}
            style={styles.remember}
          >
            <TickBox isChecked={login.isRemember} />
            <Text style={styles.small}>{t('remember')}</Text>
          </PressArea>
          {isFull && (
            <LinkText
              text={t('forget')}
              onPress={() => navigate('/pages/forgetPassword', { username: login.username })}
            />
          )}
        </View>
        <TButtonV1
          title={t('login')}
          disabled={!login.isReady}
          loading={login.isLoggingIn || login.isEnteringDemo}
          onPress={login.logIn}
        />
      </View>
      <View style={styles.line}>
        <LinkText text={t('wifiConfig')} hasArrow onPress={() => navigate('/pages/wifi')} />
        {hasSites && (
          <LinkText text={t('selectService')} hasArrow onPress={() => navigate('/pages/settings/siteSelect')} />
        )}
      </View>
      <View style={styles.foot}>
        {isFull ? (
          <View style={styles.line}>
            <Text style={styles.small}>{t('newUserText')}</Text>
            <LinkText text={t('createAccount')} isUnderlined onPress={toRegistration} />
          </View>
        ) : (
          <TButtonV1 title={t('goToNewVersion')} height={40} width={250} onPress={() => resetTo('login')} />
        )}
      </View>
    </EntryPage>
  );
}

const styles = myStyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  card: { padding: 16, paddingTop: 8, borderRadius: 12, backgroundColor: themeV1.whiteColor },
  title: { flexShrink: 1, fontSize: 22, lineHeight: 50, fontWeight: 'bold', color: themeV1.fontPrimary },
  // Its list hangs over the password.
  account: { zIndex: 1 },
  remember: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  small: { fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
