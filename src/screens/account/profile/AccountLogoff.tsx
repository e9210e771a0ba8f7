import { useState } from 'react';
import { deleteAccount, validOldAccount } from '@/api/accountApi';
import { useAccountDeletion } from '@/api/useAccountDeletion';
import { checkToken } from '@/api/userApi';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { endSession } from '@/core/session/endSession';
import { passwordFormat } from '@/core/session/passwordCodec';
import { StorageUtils, userAccount, userPwd } from '@/core/session/sessionGlobals';
import { showToast } from '@/core/toast/Toast';
import { createLog } from '@/platform/log';
import * as secureStorage from '@/platform/secureStorage';
import { mailCodeField } from '../mail/mailFields';
import { moveRememberedLogin } from './moveRememberedLogin';
import { TwoStepForm } from './TwoStepForm';

const log = createLog('AccountLogoff');

/** Nothing on the phone may lead back into an account that is no more. */
const forgetAccount = (account: string) =>
  Promise.all([moveRememberedLogin(account), StorageUtils.remove(userAccount), secureStorage.remove(userPwd)]);

/** Deletes the user's account, once password and mailed code have shown that it is theirs. */
export default function AccountLogoff() {
  const { t } = useI18nFormat();
  const { account = '' } = usePageParams('/setting/mine/logoff');
  const [value, setValue] = useState<FormRecord>({ account, password: '', code: '' });
  const [step, setStep] = useState(0);
  const [isBusy, run] = useSubmit();
  const remove = useAccountDeletion(checkToken);

  const options: FormFieldOption[] = [
    { key: 'account', title: t('login.email'), isShown: true, readOnly: true, requiredWidth: 0 },
    {
      key: 'password',
      title: t('login.password'),
      type: 'password',
      isShown: step === 0,
      isRequired: true,
      showRequired: false,
      requiredWidth: 0,
    },
    { ...mailCodeField('code', account, 'UNREGISTER_USER', t), isShown: step === 1 },
  ];

  const next = async () => {
    await run(async () => {
      if (step === 0) {
        await validOldAccount({ pwd: passwordFormat(value.password) });
        setStep(1);
      } else {
        await remove(() => deleteAccount({ mailCode: value.code }));
        await forgetAccount(account).catch(() => log.warn('The account could not be forgotten.'));
        endSession();
        showToast({ title: t('cancelSuccess'), type: 'success' });
      }
    });
  };

  return (
    <TwoStepForm
      step={step}
      icon={step === 0 ? 'icon_app_lock_22' : 'icon_app_delete_24'}
      heading={t(step === 0 ? 'setting.verifyIdentity' : 'setting.logoffConfirm')}
      options={options}
      value={value}
      onChange={setValue}
      onNext={next}
      isBusy={isBusy}
    />
  );
}
