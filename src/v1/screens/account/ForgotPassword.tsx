import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useChangeOnce } from '@/api/changeOnce';
import { pause } from '@/core/fetch/pause';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { tellOpener } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { passwordFormat } from '@/core/session/passwordCodec';
import { showToast } from '@/core/toast/Toast';
import { recoverPassword } from '@/v1/api/loginApiV1';
import { checkCode } from '@/v1/api/touristApiV1';
import { failureText } from '@/v1/core/failureText';
import { fieldRules } from '@/v1/core/fieldRules';
import { canLogInV1 } from '@/v1/core/loginActionsV1';
import { forgetLoginV1 } from '@/v1/core/rememberLoginV1';
import { useForm } from '@/v1/core/useForm';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { SendCode } from '@/v1/kit/SendCode';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** A new password for whoever can't log in, after a code that went to the account's address. */
export default function ForgotPassword() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { username } = usePageParams('/pages/forgetPassword') ?? {};
  const form = useForm(
    ['email', 'code', 'password', 'repeated'],
    ({ password }) => ({ ...fieldRules, repeated: fieldRules.repeated(password) }),
    { email: username || undefined },
  );
  const [isBusy, submit] = useSubmit();
  const change = useChangeOnce();
  const { email = '', code = '', password = '' } = form.values;

  const send = async () => {
    const isDone = await submit(async (signal) => {
      await change(
        async () => {
          await checkCode({ email, code }).catch((failure) => {
            form.refuse('code', failureText(failure));
            throw failure;
          });
          await recoverPassword({ email, code, password: passwordFormat(password) });
        },
        () => canLogInV1(email, password),
      );
      // The login page offers the password that no longer holds.
      tellOpener({ newPasswordOf: email });
      void forgetLoginV1(email);
      showToast({ title: t('editSuccess'), type: 'success' });
      await pause(1500, signal);
    });
    if (isDone) navigation.goBack();
  };

  const field = (name: 'email' | 'code' | 'password' | 'repeated') => ({
    ...form.input(name),
    clearable: true,
  });
  return (
    <FormPageV1
      isBusy={isBusy}
      foot={<TButtonV1 title={t('sure')} loading={isBusy} disabled={!form.isReady} onPress={send} />}
    >
      <View>
        <FormInput {...field('email')} labelText={t('email')} keyboardType="email-address" />
        <FormInput
          {...field('code')}
          labelText={t('verificationCode')}
          type="number"
          rightIcon={() => <SendCode email={email} emailType={4} />}
        />
        <FormInput {...field('password')} labelText={t('newPassword')} type="password" />
        <FormInput {...field('repeated')} labelText={t('passwordSecond')} type="password" />
      </View>
    </FormPageV1>
  );
}
