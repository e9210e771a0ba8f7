import { useRef } from 'react';
import { View } from 'react-native';
import { useChangeOnce } from '@/api/changeOnce';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate, resetTo } from '@/core/navigation/rootNavigation';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { passwordFormat } from '@/core/session/passwordCodec';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { checkCode, register } from '@/v1/api/touristApiV1';
import { themeV1 } from '@/v1/brand/themeV1';
import { fieldRules } from '@/v1/core/fieldRules';
import { asyncLogin, canLogInV1 } from '@/v1/core/loginActionsV1';
import { useForm } from '@/v1/core/useForm';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { MarkedText } from '@/v1/kit/MarkedText';
import { askConsent } from '@/v1/kit/questions';
import { SendCode } from '@/v1/kit/SendCode';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { nameRules } from './nameRules';

const fields = ['username', 'firstName', 'lastName', 'email', 'code', 'password', 'repeated'] as const;
const policies = ['/pages/about/termsOfUse', '/pages/about/privacyPolicy'] as const;

/** An account for an owner, who is logged in with it at once. */
export default function Register() {
  const { t } = useI18nFormat();
  const form = useForm(fields, ({ password }) => ({
    ...nameRules,
    ...fieldRules,
    repeated: fieldRules.repeated(password),
  }));
  const agreeTime = useRef<string>(undefined);
  const [isBusy, submit] = useSubmit();
  const change = useChangeOnce();
  // The new account is logged in, which must not surprise on another page.
  useLeaveGuard(isBusy, async () => false);

  const send = () =>
    submit(async () => {
      agreeTime.current ??= await askConsent();
      const policyAgreeTime = agreeTime.current;
      if (!policyAgreeTime) return;
      const { username = '', firstName = '', lastName = null, email = '', code = '', password = '' } = form.values;
      const account = {
        username,
        email,
        firstName,
        lastName,
        password: passwordFormat(password),
        code,
        policyAgreeTime,
      };
      await change(
        async () => {
          await checkCode({ email, code }, true);
          await register(account);
        },
        () => canLogInV1(email, password),
      );
      showToast({ title: t('registerSuccess'), type: 'success', duration: 2000 });
      // The account is there all the same.
      await asyncLogin({ username: email, password }).catch(() => resetTo('/pages/login'));
    });

  const field = (name: (typeof fields)[number]) => ({ ...form.input(name), clearable: true });
  return (
    <FormPageV1
      isBusy={isBusy}
      foot={<TButtonV1 title={t('register')} loading={isBusy} disabled={!form.isReady} onPress={send} />}
    >
      <View>
        <FormInput {...field('username')} placeholder={t('username')} />
        <View style={styles.names}>
          <View style={styles.name}>
            <FormInput {...field('firstName')} placeholder={t('firstName')} />
          </View>
          <View style={styles.name}>
            <FormInput {...field('lastName')} placeholder={t('lastName')} />
          </View>
        </View>
        <FormInput {...field('email')} placeholder={t('email')} keyboardType="email-address" />
        <FormInput
          {...field('code')}
          placeholder={t('verificationCode')}
          type="number"
          rightIcon={() => <SendCode email={form.values.email} emailType={2} />}
        />
        <FormInput {...field('password')} placeholder={t('password')} type="password" />
        <FormInput {...field('repeated')} placeholder={t('passwordSecond')} type="password" />
      </View>
      <MarkedText
        text={t('agreeTermsText2')}
        onPress={(link) => !isBusy && navigate(policies[link])}
        style={styles.consent}
      />
    </FormPageV1>
  );
}

const styles = myStyleSheet.create({
  names: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  consent: { fontSize: 13, lineHeight: 20, color: themeV1.fontSecondary },
});
