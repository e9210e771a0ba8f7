import { useState } from 'react';
import { View } from 'react-native';
import { mayHaveArrived } from '@/api/CloudError';
import { useChangeOnce } from '@/api/changeOnce';
import { Step } from '@/components/kit/Step';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { passwordFormat, passwordFormatOld } from '@/core/session/passwordCodec';
import { showToast } from '@/core/toast/Toast';
import { checkCode } from '@/v1/api/touristApiV1';
import { accountValid, changeEmail, getUserInfoById } from '@/v1/api/userApiV1';
import { failureText } from '@/v1/core/failureText';
import { fieldRules } from '@/v1/core/fieldRules';
import { isLoginExpired } from '@/v1/core/isLoginExpired';
import { LoginAgain } from '@/v1/core/LoginAgain';
import { useSessionV1 } from '@/v1/core/session';
import { useForm } from '@/v1/core/useForm';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { tell } from '@/v1/kit/questions';
import { SendCode } from '@/v1/kit/SendCode';
import { StepTitle } from '@/v1/kit/StepTitle';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

function explainFailure(title: string, failure: unknown, otherwise = ''): void {
  if (!isLoginExpired(failure)) void tell(title, failureText(failure) || otherwise);
}

/** Moves the account to another address: the password proves the user, a code the address. */
export default function EmailChange() {
  const { t } = useI18nFormat();
  const { id, email: present = '' } = useSessionV1().user;
  const form = useForm(['password', 'email', 'code'], () => ({ email: fieldRules.email }));
  const [step, setStep] = useState<1 | 2 | 'done'>(1);
  const [isBusy, submit] = useSubmit();
  const changeAccount = useChangeOnce();
  // The change ends the session, which must not go on unnoticed.
  useLeaveGuard(isBusy && step === 2, async () => false);
  if (step === 'done') return <LoginAgain title={t('emailSettingSuccess')} />;

  const { password = '', email = '', code = '' } = form.values;
  const isFirst = step === 1;
  const isReady = isFirst ? password !== '' : form.isReady && email !== present && code !== '';

  const checkPassword = () =>
    submit((signal) =>
      accountValid({ email: present, password: passwordFormat(password), salt: passwordFormatOld(password) }).then(
        () => setStep(2),
        (failure) => {
          if (!signal.aborted) explainFailure(t('verifyFailed'), failure, t('passwordErrorRemind'));
        },
      ),
    );

  const change = () =>
    submit(async () => {
      let isCodeRight = false;
      const send = async () => {
        await checkCode({ email, code });
        isCodeRight = true;
        await changeEmail({ email });
      };
      const isChanged = async () => (await getUserInfoById({ id }))?.email?.toLowerCase() === email.toLowerCase();
      await changeAccount(send, isChanged).then(
        () => setStep('done'),
        (failure) => {
          if (isCodeRight) return explainFailure(t(mayHaveArrived(failure) ? 'remind' : 'changeFailed'), failure);
          if (isLoginExpired(failure)) return;
          // Without an answer the code may be right.
          if (!(failure instanceof Error)) form.change({ code: '' });
          showToast(failureText(failure) || t('verifyCodeWrong'));
        },
      );
    });

  return (
    <FormPageV1
      isBusy={isBusy}
      foot={
        <>
          <Step stepNum={2} current={step} />
          <TButtonV1
            title={t(isFirst ? 'nextStep' : 'sure')}
            loading={isBusy}
            disabled={!isReady}
            onPress={isFirst ? checkPassword : change}
          />
        </>
      }
    >
      <StepTitle step={step} title={t(isFirst ? 'authentication' : 'validNewEmail')} />
      {isFirst ? (
        <View key="identity">
          <FormInput labelText={t('email')} placeholder={t('inputEmail')} value={present} disabled />
          <FormInput {...form.input('password')} labelText={t('password')} type="password" />
        </View>
      ) : (
        <View key="address">
          <FormInput {...form.input('email')} labelText={t('newEmail')} keyboardType="email-address" />
          <FormInput
            {...form.input('code')}
            labelText={t('verificationCode')}
            type="number"
            rightIcon={() => <SendCode email={email === present ? '' : email} emailType={5} />}
          />
        </View>
      )}
    </FormPageV1>
  );
}
