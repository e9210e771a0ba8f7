import { useState } from 'react';
import { View } from 'react-native';
import { useAccountDeletion } from '@/api/useAccountDeletion';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { Step } from '@/components/kit/Step';
import { pause } from '@/core/fetch/pause';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { resetTo } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { checkTokenV1 } from '@/v1/api/loginApiV1';
import { checkCode } from '@/v1/api/touristApiV1';
import { deleteAccountV1 } from '@/v1/api/userApiV1';
import { failureText } from '@/v1/core/failureText';
import { fieldRules } from '@/v1/core/fieldRules';
import { isLoginExpired } from '@/v1/core/isLoginExpired';
import { LoginAgain } from '@/v1/core/LoginAgain';
import { forgetAccountV1 } from '@/v1/core/rememberLoginV1';
import { useSessionV1 } from '@/v1/core/session';
import { tellFailure } from '@/v1/core/tellFailure';
import { useForm } from '@/v1/core/useForm';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { ask } from '@/v1/kit/questions';
import { SendCode } from '@/v1/kit/SendCode';
import { StepTitle } from '@/v1/kit/StepTitle';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { CancelNotice } from './CancelNotice';

const isSessionOpen = () =>
  checkTokenV1({ token: store.getState().commonV1.token }, true).then(
    () => true,
    (failure) => {
      if (isLoginExpired(failure)) return false;
      throw failure;
    },
  );

/** Deletes the user's own account, after a code that went to its address. */
export default function AccountCancel() {
  const { t } = useI18nFormat();
  const [isDeleted, setDeleted] = useState(false);
  const [, run] = useSubmit();

  const leave = async () => {
    setDeleted(true);
    if (await run((signal) => pause(1500, signal))) resetTo('/pages/login');
  };
  return isDeleted ? <LoginAgain title={t('cancelSuccess')} /> : <CancelSteps onDeleted={leave} />;
}

function CancelSteps({ onDeleted }: { onDeleted: () => void }) {
  const { t } = useI18nFormat();
  const { user } = useSessionV1();
  const email = user.email ?? '';
  const form = useForm(['code'], () => fieldRules);
  const [step, setStep] = useState(1);
  const [isBusy, submit] = useSubmit();
  const deleteOnce = useAccountDeletion(isSessionOpen);
  const { code = '' } = form.values;
  useOnBackPress(step === 2 ? () => setStep(1) : undefined);

  const check = () =>
    submit(async () => {
      form.refuse('code', '');
      await checkCode({ email, code }).then(
        () => setStep(2),
        (failure) => form.refuse('code', failureText(failure)),
      );
    });

  const remove = () =>
    deleteOnce(() => deleteAccountV1({ userId: user.id, email, verifyCode: code })).catch(tellFailure);

  const confirm = async () => {
    const isDone = await ask({
      title: t('cancelConfirm'),
      text: t('cancelConfirmRemind'),
      yes: t('yes'),
      no: t('no'),
      isDestructive: true,
      work: remove,
    });
    if (!isDone) return;
    void forgetAccountV1(email);
    onDeleted();
  };

  const isFirst = step === 1;
  return (
    <FormPageV1
      foot={
        <>
          <Step stepNum={2} current={step} />
          <TButtonV1
            title={t(isFirst ? 'nextStep' : 'cancelConfirm')}
            loading={isBusy}
            disabled={isFirst && !form.isReady}
            onPress={isFirst ? check : confirm}
          />
        </>
      }
    >
      <StepTitle step={step} title={t(isFirst ? 'authentication' : 'accountCancellation')} />
      {isFirst ? (
        <View>
          <FormInput labelText={t('email')} value={email} disabled />
          <FormInput
            {...form.input('code')}
            labelText={t('verificationCode')}
            placeholder={t('inputVerifyCode')}
            type="number"
            rightIcon={() => <SendCode email={email} emailType={8} />}
          />
        </View>
      ) : (
        <CancelNotice />
      )}
    </FormPageV1>
  );
}
