import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { useChangeOnce } from '@/api/changeOnce';
import { canLogIn, registerByEmail, registerByOrg } from '@/api/userApi';
import { EntryHead } from '@/components/entry/EntryHead';
import { EntryPage } from '@/components/entry/EntryPage';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { passwordFormat } from '@/core/session/passwordCodec';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';
import { AgreementLine } from '../entry/AgreementLine';
import { emailField, mailCodeField } from '../mail/mailFields';
import { useNewPassword } from '../useNewPassword';
import { OrganisationFields } from './OrganisationFields';
import { mayRegister, registrationBody } from './registration';

/** Makes an account for an owner, or for an organisation that installs and sells. */
export default function RegisterPage() {
  const { t } = useI18nFormat();
  const { isOwner = true } = usePageParams('login/register');
  const form = useRef<OptionsFormHandle>(null);
  const [organisation, setOrganisation] = useState<FormRecord>({});
  const [login, setLogin] = useState<FormRecord>({ account: '' });
  const [isAgreed, setAgreed] = useState(false);
  const [isBusy, run] = useSubmit();
  const change = useChangeOnce();
  const password = useNewPassword(
    login,
    { key: 'pwd', title: t('login.enterPwd') },
    { key: 'repeatPassword', title: t('login.enterPwdAgain') },
  );

  const register = async () => {
    if (form.current?.verifyForm() !== false) return;
    const body = registrationBody({ ...organisation, ...login }, isOwner, dayjs().format('YYYY-MM-DD HH:mm:ss'));
    const isDone = await run(async () => {
      await change(
        () => (isOwner ? registerByEmail(body) : registerByOrg(body)),
        () => canLogIn(login.account, passwordFormat(login.pwd), isOwner),
      );
      showToast({ title: t('login.registerSuccess'), type: 'success', duration: 2000 });
    });
    if (isDone) navigate('login');
  };

  return (
    <EntryPage>
      <EntryHead title={t('login.register.welcome')} onBack={() => navigate('login')} />
      <Card>
        {!isOwner && (
          <OrganisationFields
            value={organisation}
            onChange={setOrganisation}
            isLast={mayRegister(login, true, isAgreed)}
            disabled={isBusy}
          />
        )}
        <OptionsForm
          ref={form}
          pure
          showAllLines
          mode="edit"
          options={[
            emailField('account', t('login.email'), t),
            mailCodeField('mailCode', login.account, isOwner ? 'REGISTER_USER' : 'REGISTER_DISTRIBUTOR', t),
            ...password.options,
          ]}
          value={login}
          onChange={setLogin}
          error={password.error}
          disabled={isBusy}
        />
        <AgreementLine isChecked={isAgreed} onCheckChange={setAgreed} />
        <Button
          title={t('login.registerText')}
          height={48}
          disabled={!mayRegister({ ...organisation, ...login }, isOwner, isAgreed)}
          disabledColor={ink.disabled}
          loading={isBusy}
          onPress={register}
        />
      </Card>
    </EntryPage>
  );
}
