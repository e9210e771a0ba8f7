import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Text, type TextInput, View } from 'react-native';
import { AccountList } from '@/components/entry/AccountList';
import { ChipButton } from '@/components/entry/ChipButton';
import { EntryGap } from '@/components/entry/EntryGap';
import { EntryPage } from '@/components/entry/EntryPage';
import { LinkText } from '@/components/entry/LinkText';
import { LoginField } from '@/components/entry/LoginField';
import { Button } from '@/components/kit/Button';
import { onDemand } from '@/components/kit/onDemand';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { build } from '@/core/config/build';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useAnswer } from '@/core/navigation/answers';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { exitApp, useBackKey } from '@/platform/backKey';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';
import isTestBuild from '@/theme/isTestBuild';
import { AgreementLine } from '../entry/AgreementLine';
import { useLogin } from './useLogin';
import { useScriptUpdate } from './useScriptUpdate';

const PrivacyModal = onDemand(() => (require('./PrivacyModal') as typeof import('./PrivacyModal')).PrivacyModal);
const UpdateDialog = onDemand(() => (require('./UpdateDialog') as typeof import('./UpdateDialog')).UpdateDialog);
const LoadingOverlay = onDemand(
  () => (require('@/components/kit/LoadingOverlay') as typeof import('@/components/kit/LoadingOverlay')).LoadingOverlay,
);

const { languageList } = appTheme;
const hasSites = isTestBuild && has('testSites');
const hasDemo = has('demo');

/** The page on which every session without a token begins. */
export default function Login() {
  const { t } = useI18nFormat();
  const login = useLogin();
  const update = useScriptUpdate();
  const passwordInput = useRef<TextInput>(null);
  const [isListOpen, setListOpen] = useState(false);

  useBackKey(exitApp, useIsFocused());
  // The terms and the privacy policy come back to the dialog from which they were opened.
  useAnswer<boolean>('showPrivacyModal', login.setAsking);
  useAnswer<boolean>('isPasswordChanged', login.takeNewPassword);

  const toPassword = () => passwordInput.current?.focus();
  const typeAccount = (text: string) => {
    setListOpen(text === '');
    login.change('account')(text);
  };

  return (
    <EntryPage>
      <Chips />
      <EntryGap contentHeight={590} />
      <View style={styles.card}>
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {t('login.login')}
          </Text>
          {hasDemo && login.enterDemo && (
            <LinkText text={t('login.experienceSite')} hasArrow onPress={login.enterDemo} />
          )}
        </View>
        <View style={styles.accountField}>
          <LoginField
            label={t('login.account')}
            value={login.account}
            onChange={typeAccount}
            error={login.problems.account && t(login.problems.account)}
            inputMode="email"
            autoComplete="username"
            returnKeyType="next"
            onSubmitEditing={toPassword}
            onFocusChange={(isFocused) => {
              setListOpen(isFocused);
              if (!isFocused) login.check('account');
            }}
          >
            {isListOpen && login.accounts.length > 0 && (
              <AccountList
                accounts={login.accounts}
                onChoose={(account) => {
                  login.choose(account);
                  toPassword();
                }}
              />
            )}
          </LoginField>
        </View>
        <LoginField
          ref={passwordInput}
          label={t('login.password')}
          value={login.password}
          onChange={login.change('password')}
          error={login.problems.password && t(login.problems.password)}
          isPassword
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={login.submit}
          onFocusChange={(isFocused) => !isFocused && login.check('password')}
        />
        <View style={styles.line}>
          <PressArea
            role="checkbox"
            aria-checked={login.isRemember}
            onPress={() => login.setRemember(!login.isRemember)}
            style={styles.remember}
          >
            <TickBox isChecked={login.isRemember} />
            <Text style={styles.small}>{t('login.rememberMe')}</Text>
          </PressArea>
          <LinkText
            text={t('login.forgetPwd')}
            onPress={() => navigate('login/forgetPwd', { account: login.account })}
          />
        </View>
        <Button
          title={t('login.login')}
          height={48}
          textStyle={styles.button}
          loading={login.busyWith === 'login'}
          onPress={login.submit}
        />
        <AgreementLine isChecked={login.isAgreed} onCheckChange={login.setAgreed} />
      </View>
      <View style={styles.local}>
        <LinkText text={t('login.localConfig')} hasArrow onPress={() => navigate('directConnection/login')} />
      </View>
      <View style={styles.foot}>
        <LinkText text={t('login.signUp')} isUnderlined onPress={() => navigate('login/register/selectSite')} />
        <Text style={styles.version}>
          {t('login.version')} {build.VERSION_NAME}
        </Text>
      </View>
      <PrivacyModal
        visible={login.isAsking}
        title={t('base.tip')}
        setShowPrivacyModal={login.setAsking}
        handleConfirm={login.agree}
      />
      <UpdateDialog visible={update.state === 'offered'} onUpdate={update.update} onClose={update.dismiss} />
      <LoadingOverlay visible={login.busyWith === 'demo'} />
      {update.state === 'updating' && <LoadingOverlay visible maskStyle={styles.updating} loadColor={[1, 1, 1, 1]} />}
    </EntryPage>
  );
}

/** What is chosen before logging in: the language, in test builds also the server. */
function Chips() {
  const { t } = useI18nFormat();
  const locale = useStore(({ app }) => app.locale);
  const site = useStore(({ app }) => app.defaultSite);
  const language = languageList.find(({ value }) => value === locale)?.name ?? '';
  return (
    <View style={styles.line}>
      <ChipButton text={language} label={t('base.language')} onPress={() => navigate('login/language')} />
      {hasSites && site && (
        <ChipButton
          text={t(textKey(site.title)) || 'Test Site'}
          label={t('login.siteSelect')}
          onPress={() => navigate('login/siteSelect', { site: site.area })}
        />
      )}
    </View>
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
  card: { paddingHorizontal: 16, paddingTop: 8, borderRadius: 12, backgroundColor: appTheme['--color-inverse'] },
  head: { minHeight: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: appTheme.fontColor1 },
  // Its list hangs over the password.
  accountField: { zIndex: 1 },
  remember: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  small: { fontSize: 12, lineHeight: 18, color: ink.normal },
  button: { fontSize: 16 },
  local: { alignItems: 'flex-end', paddingHorizontal: 8 },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
  version: { fontSize: 10, lineHeight: 14, color: ink.hint },
  updating: { backgroundColor: `${ink.black}CC` },
});
