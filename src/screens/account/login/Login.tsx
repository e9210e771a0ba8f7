import { useIsFocused } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { ChipButton } from '@/components/entry/ChipButton';
import { EntryGap } from '@/components/entry/EntryGap';
import { EntryLine } from '@/components/entry/EntryLine';
import { EntryPage } from '@/components/entry/EntryPage';
import { LinkText } from '@/components/entry/LinkText';
import { LoginForm } from '@/components/entry/LoginForm';
import { Button } from '@/components/kit/Button';
import { onDemand } from '@/components/kit/onDemand';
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

  useBackKey(exitApp, useIsFocused());
  // The terms and the privacy policy come back to the dialog from which they were opened.
  useAnswer<boolean>('showPrivacyModal', login.setAsking);
  useAnswer<boolean>('isPasswordChanged', login.takeNewPassword);

  const insteadOfLogin = (open: () => void) => () => {
    login.giveUp();
    open();
  };

  return (
    <EntryPage>
      <Chips insteadOfLogin={insteadOfLogin} />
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
        <LoginForm
          labels={{ account: t('login.account'), password: t('login.password'), remember: t('login.rememberMe') }}
          account={login.account}
          password={login.password}
          problems={{
            account: login.problems.account && t(login.problems.account),
            password: login.problems.password && t(login.problems.password),
          }}
          isRemember={login.isRemember}
          accounts={login.accounts}
          onChange={login.change}
          onChoose={login.choose}
          onToggleRemember={() => login.setRemember(!login.isRemember)}
          onLeave={login.check}
          onSubmit={login.submit}
        >
          <LinkText
            text={t('login.forgetPwd')}
            onPress={insteadOfLogin(() => navigate('login/forgetPwd', { account: login.account }))}
          />
        </LoginForm>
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
        <LinkText
          text={t('login.signUp')}
          isUnderlined
          onPress={insteadOfLogin(() => navigate('login/register/selectSite'))}
        />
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
function Chips({ insteadOfLogin }: { insteadOfLogin: (open: () => void) => () => void }) {
  const { t } = useI18nFormat();
  const locale = useStore(({ app }) => app.locale);
  const site = useStore(({ app }) => app.defaultSite);
  const language = languageList.find(({ value }) => value === locale)?.name ?? '';
  return (
    <EntryLine>
      <ChipButton text={language} label={t('base.language')} onPress={() => navigate('login/language')} />
      {hasSites && site && (
        <ChipButton
          text={t(textKey(site.title)) || 'Test Site'}
          label={t('login.siteSelect')}
          onPress={insteadOfLogin(() => navigate('login/siteSelect', { site: site.area }))}
        />
      )}
    </EntryLine>
  );
}

const styles = myStyleSheet.create({
  card: { paddingHorizontal: 16, paddingTop: 8, borderRadius: 12, backgroundColor: appTheme['--color-inverse'] },
  head: {
    minHeight: 50,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  title: { flexShrink: 1, fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: appTheme.fontColor1 },
  button: { fontSize: 16 },
  local: { alignItems: 'flex-end', paddingHorizontal: 8 },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
  version: { fontSize: 10, lineHeight: 14, color: ink.normal },
  updating: { backgroundColor: `${ink.black}CC` },
});
