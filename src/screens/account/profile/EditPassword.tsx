import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { isPassword, modifyPwd } from '@/api/accountApi';
import { useChangeOnce } from '@/api/changeOnce';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import type { FormFieldOption, FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { endSession } from '@/core/session/endSession';
import { passwordFormat } from '@/core/session/passwordCodec';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';
import { keepNewPassword } from '../keepNewPassword';
import { useNewPassword } from '../useNewPassword';

/** Changes the user's password; the user then logs in again. */
export default function EditPassword() {
  const { t } = useI18nFormat();
  const user = useStore(({ app }) => app.appUserInfo);
  const form = useRef<OptionsFormHandle>(null);
  const bottomHeight = useSafeBottomHeight();
  const [value, setValue] = useState<FormRecord>({ oldPassword: '', newPassword: '', repeatPassword: '' });
  const [isBusy, run] = useSubmit();
  const change = useChangeOnce();
  // The change ends the session, which must not go on unnoticed.
  useLeaveGuard(isBusy, async () => false);
  const { oldPassword, newPassword, repeatPassword } = value;
  const newFields = useNewPassword(
    value,
    { key: 'newPassword', title: t('login.newPassword') },
    { key: 'repeatPassword', title: t('login.confirmPassword') },
  );
  const options: FormFieldOption[] = [
    {
      key: 'oldPassword',
      title: t('setting.passwordNow'),
      type: 'password',
      isShown: true,
      isRequired: true,
      showRequired: false,
      requiredWidth: 0,
      verify: (text) => !text && t('login.pwdEmpty'),
    },
    ...newFields.options,
  ];

  const submit = async () => {
    if (form.current?.verifyForm() !== false) return;
    await run(async () => {
      const passwords = {
        newPassword: passwordFormat(newPassword),
        oldPassword: passwordFormat(oldPassword),
        repeatPassword: passwordFormat(repeatPassword),
      };
      await change(
        () => modifyPwd(passwords),
        () => isPassword(passwords.newPassword),
      );
      await keepNewPassword(user.account ?? '', newPassword);
      endSession();
      showToast({ title: t('passwordSetSuccess'), type: 'success' });
    });
  };

  return (
    <BodyWithFooter
      footer={
        <Button
          title={t('base.okTxt')}
          loading={isBusy}
          onPress={submit}
          containerStyle={{ marginHorizontal: 16, marginBottom: bottomHeight }}
        />
      }
    >
      <Card containerStyle={layoutStyles.root} contentStyle={{ paddingTop: 0 }}>
        <OptionsForm
          ref={form}
          pure
          showAllLines
          options={options}
          value={value}
          onChange={setValue}
          error={newFields.error}
          disabled={isBusy}
        />
        <Text style={styles.rule}>{t('login.newPwdErrorReg')}</Text>
      </Card>
    </BodyWithFooter>
  );
}

const styles = myStyleSheet.create({
  rule: { marginTop: 8, fontSize: 12, lineHeight: 18, color: ink.normal, textAlign: 'center' },
});
