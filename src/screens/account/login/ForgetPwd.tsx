import { useState } from 'react';
import { useChangeOnce } from '@/api/changeOnce';
import { canLogIn, userResetPwd } from '@/api/userApi';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { passwordFormat } from '@/core/session/passwordCodec';
import { showToast } from '@/core/toast/Toast';
import { keepNewPassword } from '../keepNewPassword';
import { emailField, mailCodeField } from '../mail/mailFields';
import { useNewPassword } from '../useNewPassword';

/** Sets a new password with the help of a code that comes by e-mail. */
export default function ForgetPwd() {
  const { t } = useI18nFormat();
  const { account = '' } = usePageParams('login/forgetPwd');
  const [value, setValue] = useState<FormRecord>({ account });
  const [isBusy, run] = useSubmit();
  const change = useChangeOnce();
  const password = useNewPassword(
    value,
    { key: 'pwd', title: t('login.newPassword') },
    { key: 'confirmPwd', title: t('login.confirmNewPassword') },
  );

  const reset = async ({ account, verifyCode, pwd, confirmPwd }: FormRecord) => {
    const isDone = await run(async () => {
      const password = passwordFormat(pwd);
      await change(
        () => userResetPwd({ account, mailCode: verifyCode, password, repeatPassword: passwordFormat(confirmPwd) }),
        () => canLogIn(account, password),
      );
      await keepNewPassword(account, pwd);
      showToast({ title: t('passwordSetSuccess'), type: 'success' });
    });
    if (isDone) navigate('login', { isPasswordChanged: true });
  };

  return (
    <OptionsForm
      mode="edit"
      showAllLines
      options={[
        emailField('account', t('login.account'), t),
        mailCodeField('verifyCode', value.account, 'RESET_PWD', t),
        ...password.options,
      ]}
      value={value}
      onChange={setValue}
      error={password.error}
      loading={isBusy}
      disabled={isBusy}
      onConfirm={reset}
    />
  );
}
