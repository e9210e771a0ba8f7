import { useRef, useState } from 'react';
import { View } from 'react-native';
import { isPassword, modifyPwdFirst } from '@/api/accountApi';
import { useChangeOnce } from '@/api/changeOnce';
import { LinkText } from '@/components/entry/LinkText';
import type { FormRecord } from '@/components/forms/formFieldOption';
import { OptionsForm, type OptionsFormHandle } from '@/components/forms/OptionsForm';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { endSession } from '@/core/session/endSession';
import { passwordFormat } from '@/core/session/passwordCodec';
import { StorageUtils, userAccount } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { keepNewPassword } from '../keepNewPassword';
import { useNewPassword } from '../useNewPassword';

/** The second step: a password of the user's own in place of the first one. */
export function FirstPassword({ onBack }: { onBack?: () => void }) {
  const { t } = useI18nFormat();
  const form = useRef<OptionsFormHandle>(null);
  const [value, setValue] = useState<FormRecord>({});
  const [isBusy, run] = useSubmit();
  const change = useChangeOnce();
  const { options, error } = useNewPassword(
    value,
    { key: 'newPassword', title: t('login.newPassword') },
    { key: 'repeatPassword', title: t('login.confirmNewPassword') },
  );

  const confirm = async () => {
    if (form.current?.verifyForm() !== false) return;
    const { newPassword, repeatPassword } = value;
    const isDone = await run(async () => {
      const passwords = {
        newPassword: passwordFormat(newPassword),
        repeatPassword: passwordFormat(repeatPassword),
      };
      await change(
        () => modifyPwdFirst(passwords),
        () => isPassword(passwords.newPassword),
      );
      const account = await StorageUtils.get(userAccount).catch(() => null);
      await keepNewPassword(account ?? '', newPassword);
    });
    if (isDone) endSession();
  };

  return (
    <Card>
      <OptionsForm
        ref={form}
        pure
        showAllLines
        mode="edit"
        options={options}
        value={value}
        onChange={setValue}
        error={error}
        disabled={isBusy}
      />
      <Button title={t('base.okTxt')} height={48} loading={isBusy} onPress={confirm} />
      {onBack && (
        <View style={styles.back}>
          <LinkText text={t('directConnection.quickSetting.back')} isUnderlined onPress={onBack} />
        </View>
      )}
    </Card>
  );
}

const styles = myStyleSheet.create({ back: { alignItems: 'flex-end' } });
