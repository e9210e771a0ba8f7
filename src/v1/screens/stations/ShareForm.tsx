import { useNavigation } from '@react-navigation/native';
import { Text } from 'react-native';
import { useChangeOnce } from '@/api/changeOnce';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { newStationShare, queryShareTo } from '@/v1/api/station';
import { themeV1 } from '@/v1/brand/themeV1';
import { fieldRules } from '@/v1/core/fieldRules';
import { useSessionV1 } from '@/v1/core/session';
import { tellFailure } from '@/v1/core/tellFailure';
import { useForm } from '@/v1/core/useForm';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** Lets somebody else see a station, by the e-mail of his account. */
export default function ShareForm() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { stationId } = usePageParams('pages/station/stationDetails/shareForm');
  const { user } = useSessionV1();
  const form = useForm(['email'], () => ({ email: fieldRules.email }));
  const [isBusy, run] = useSubmit();
  const change = useChangeOnce();

  const share = async () => {
    const email = form.values.email!.trim();
    const isDone = await run(async () => {
      await change(
        () => newStationShare({ email, fromUserId: user.id, stationId }),
        async () =>
          (await queryShareTo({ stationId })).some((each) => each.email?.toLowerCase() === email.toLowerCase()),
      ).catch(tellFailure);
      showToast({ title: t('shareSuccess'), type: 'success' });
    });
    if (isDone) navigation.goBack();
  };

  return (
    <FormPageV1
      isBusy={isBusy}
      foot={<TButtonV1 title={t('sure')} disabled={!form.isReady} loading={isBusy} onPress={() => void share()} />}
    >
      <FormInput
        {...form.input('email')}
        labelText={t('visitorEmail')}
        isRequired
        clearable
        placeholder={t('inputGuestEmail')}
        keyboardType="email-address"
        autoComplete="email"
      />
      <Text style={styles.note}>{t('shareGuestEmailDesc')}</Text>
    </FormPageV1>
  );
}

const styles = myStyleSheet.create({
  note: { fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
});
