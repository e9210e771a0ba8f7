import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useChangeOnce } from '@/api/changeOnce';
import { useHeader } from '@/components/header/useHeader';
import { useWayBack } from '@/components/header/useWayBack';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Step } from '@/components/kit/Step';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { usePageParams } from '@/core/navigation/usePageParams';
import { passwordFormat, passwordFormatOld } from '@/core/session/passwordCodec';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { changePassword } from '@/v1/api/loginApiV1';
import { themeV1 } from '@/v1/brand/themeV1';
import { fieldRules } from '@/v1/core/fieldRules';
import { LoginAgain } from '@/v1/core/LoginAgain';
import { canLogInV1 } from '@/v1/core/loginActionsV1';
import { openHomeV1, useSessionV1 } from '@/v1/core/session';
import { tellFailure } from '@/v1/core/tellFailure';
import { useForm } from '@/v1/core/useForm';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { StepTitle } from '@/v1/kit/StepTitle';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** Another password; for a new user in place of the one that he was given, which he may put off. */
export default function PasswordChange() {
  const { t } = useI18nFormat();
  const { isNewUser = false, isShowStep = false } = usePageParams('/pages/userCenter/passwordChange');
  const { email = '' } = useSessionV1().user;
  const form = useForm(['current', 'password', 'repeated'], ({ password }) => ({
    current: [{ required: true, message: 'currentPasswordNotEmpty' }],
    password: fieldRules.password,
    repeated: fieldRules.repeated(password),
  }));
  const [isDone, setDone] = useState(false);
  const [isBusy, submit] = useSubmit();
  const change = useChangeOnce();
  // The change ends the session, which must not go on unnoticed.
  useLeaveGuard(isBusy, async () => false);
  useHeader({ title: isNewUser ? t('revertPassword') : undefined });
  useWayBack(!isNewUser);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, when the page opens
  useEffect(() => {
    if (isNewUser) showToast(t('revertPasswordRemind'));
  }, []);

  if (isDone) return <LoginAgain title={t('passwordSetSuccess')} />;

  const { current = '', password = '' } = form.values;
  const newPassword = form.input('password');
  const isRight = password !== '' && !newPassword.errMessage;
  const send = () =>
    submit(async () => {
      const passwords = {
        oldPassword: passwordFormat(current),
        salt: passwordFormatOld(current),
        newPassword: passwordFormat(password),
      };
      await change(
        () => changePassword({ email, ...passwords }, false),
        () => canLogInV1(email, password),
      ).catch(tellFailure);
      setDone(true);
    });

  const isStep = isShowStep && isNewUser;
  return (
    <FormPageV1
      isBusy={isBusy}
      foot={
        <>
          {isStep && <Step stepNum={2} current={2} />}
          <TButtonV1 title={t('sure')} loading={isBusy} disabled={!form.isReady} onPress={send} />
          {isNewUser && <TButtonV1 title={t('skip')} isBorder disabled={isBusy} onPress={() => openHomeV1()} />}
        </>
      }
    >
      {isStep && <StepTitle step={2} title={t('revertPassword')} />}
      <View>
        <FormInput {...form.input('current')} labelText={t('currentPassword')} type="password" />
        <FormInput {...newPassword} errMessage="" labelText={t('newPassword')} type="password" />
        <FormInput {...form.input('repeated')} labelText={t('passwordSecond')} type="password" />
      </View>
      <View style={styles.rule}>
        <CustomIcon
          name="icon_app_checked-circle_24"
          size={16}
          color={isRight ? themeV1.successColor : themeV1.iconInactive}
        />
        <Text style={styles.ruleText}>{t('passwordRuleNew')}</Text>
      </View>
    </FormPageV1>
  );
}

const styles = myStyleSheet.create({
  rule: { flexDirection: 'row', gap: 8 },
  ruleText: { flex: 1, fontSize: themeV1.sFontSize, lineHeight: 18, color: themeV1.fontSecondary },
});
