import { useState } from 'react';
import { modifyAccount, validOldEmailCode } from '@/api/accountApi';
import { useChangeOnce } from '@/api/changeOnce';
import { getUserInfo } from '@/api/userApi';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openSession } from '@/core/navigation/rootNavigation';
import { StorageUtils, userAccount } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store, useStore } from '@/core/store/store';
import type { UserDetail } from '@/core/store/types';
import { showToast } from '@/core/toast/Toast';
import { createLog } from '@/platform/log';
import { emailField, mailCodeField } from '../mail/mailFields';
import { moveRememberedLogin } from './moveRememberedLogin';
import { TwoStepForm } from './TwoStepForm';

const log = createLog('UpdateEmail');

/** From now on the user logs in with the new address. */
async function keepNewAddress(user: UserDetail, account: string): Promise<void> {
  store.dispatch(simpleActions.setAppUserInfo({ ...user, account }));
  await Promise.all([
    moveRememberedLogin(user.account ?? '', account),
    StorageUtils.add('userDetail', { ...user, account }),
    StorageUtils.add(userAccount, account),
  ]);
}

/** Changes the address by which the user logs in, once a code mailed to the old one has shown that it is theirs. */
export default function UpdateEmail() {
  const { t } = useI18nFormat();
  const user = useStore(({ app }) => app.appUserInfo);
  const email = user.account ?? '';
  const [value, setValue] = useState<FormRecord>({ code: '', newMail: '', newMailRepeat: '' });
  const [step, setStep] = useState(0);
  const [isBusy, run] = useSubmit();
  const change = useChangeOnce();
  const { code, newMail, newMailRepeat } = value;

  const isSame = (text: string) => text.toUpperCase() === newMail.toUpperCase();

  const address = (key: string, title: string) => ({
    ...emailField(key, title, t),
    isShown: step === 1,
    placeholder: t('login.emailPlaceholder'),
    config: { alwaysShowText: true },
  });
  const repeated = address('newMailRepeat', t('login.newEmailAgain'));
  const options: FormFieldOption[] = [
    { key: 'email', title: t('login.email'), isShown: step === 0, readOnly: true, requiredWidth: 0 },
    { ...mailCodeField('code', email, 'RESET_ACCOUNT', t), isShown: step === 0 },
    address('newMail', t('login.newEmail')),
    { ...repeated, verify: (text) => (isSame(text) ? repeated.verify?.(text) : t('email.check.error')) },
  ];

  const next = async () => {
    // The fields let pass what differs in upper and lower case only.
    if (step === 1 && newMail !== newMailRepeat) {
      showToast(t('emailRepeatError'));
      return;
    }
    await run(async () => {
      if (step === 0) {
        await validOldEmailCode({ email, code });
        setStep(1);
      } else {
        await change(
          () => modifyAccount({ oldAccount: email, account: newMail, mailCode: code }),
          async () => (await getUserInfo())?.account?.toLowerCase() === newMail.toLowerCase(),
        );
        await keepNewAddress(user, newMail).catch(() => log.warn('The new address could not be stored.'));
        openSession('login');
        showToast({ title: t('emailSettingSuccess'), type: 'success' });
      }
    });
  };

  return (
    <TwoStepForm
      step={step}
      icon={step === 0 ? 'icon_app_lock_22' : 'icon_app_edit-primary_18'}
      heading={t(step === 0 ? 'setting.verifyIdentity' : 'setting.verifyNewEmail')}
      options={options}
      value={{ ...value, email }}
      onChange={setValue}
      onNext={next}
      isBusy={isBusy}
    />
  );
}
