import { useState } from 'react';
import { Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { TickLine } from '@/components/kit/TickLine';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { replacePage } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { passwordFormat, passwordFormatOld } from '@/core/session/passwordCodec';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { accountValid } from '@/v1/api/userApiV1';
import { themeV1 } from '@/v1/brand/themeV1';
import { saveUser } from '@/v1/core/ownRecords';
import { useSessionV1 } from '@/v1/core/session';
import { useForm } from '@/v1/core/useForm';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

const rules = { password: [{ required: true, message: 'passwordNotEmpty' }] } as const;

/** Asks for the password of the account before the parameters of a device open. */
export default function PasswordValid() {
  const { t } = useI18nFormat();
  const { deviceInfo, isEditable } = usePageParams('/pages/controller/passwordValid');
  const { email, needPasswordValidation = false } = useSessionV1().user;
  const form = useForm(['password'], () => rules);
  const [isRemembered, setRemembered] = useState(false);
  const [isBusy, submit] = useSubmit();

  const enter = async () => {
    const { password = '' } = form.values;
    const check = { email, password: passwordFormat(password), salt: passwordFormatOld(password) };
    if (!(await submit(() => accountValid(check, true)))) return;
    const isAsked = !isRemembered;
    // Where this is not saved, the password is asked for again next time.
    if (isAsked !== needPasswordValidation) saveUser({ needPasswordValidation: isAsked }).catch(() => {});
    replacePage('/pages/controller/index', { deviceInfo, isEditable });
  };

  return (
    <FormPageV1
      foot={<TButtonV1 title={t('enter')} disabled={!form.isReady} loading={isBusy} onPress={() => void enter()} />}
    >
      <Card contentStyle={styles.card}>
        <Text role="heading" style={styles.title}>
          {t('remind')}
        </Text>
        <Text style={styles.text}>{t('remindDesc')}</Text>
      </Card>
      <View>
        <FormInput
          {...form.input('password')}
          labelText={t('controlPassword')}
          type="password"
          autoComplete="current-password"
          onSubmitEditing={() => form.isReady && void enter()}
        />
        <TickLine text={t('rememberVerification')} isChecked={isRemembered} onChange={setRemembered} />
      </View>
    </FormPageV1>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 8 },
  title: { fontSize: themeV1.lFontSize, lineHeight: 24, fontWeight: 'bold', color: themeV1.fontPrimary },
  text: { fontSize: themeV1.mFontSize, lineHeight: 20, color: themeV1.fontSecondary },
});
