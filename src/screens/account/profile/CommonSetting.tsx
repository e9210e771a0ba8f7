import { useNavigation } from '@react-navigation/native';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { Empty } from '@/components/kit/Empty';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { useUserSetting } from '../useUserSetting';

/** The user's country, time zone and date format. */
export default function CommonSetting() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { state, reload, value, options, change, save, isBusy } = useUserSetting();

  const confirm = async () => {
    if (!(await save())) return;
    showToast({ title: t('setting.success'), duration: 2000 });
    navigation.goBack();
  };

  if (state === 'loading') return <LoadingAnimation loadStyle={{ width: 24, height: 24 }} style={{ flex: 1 }} />;
  if (state === 'problem') {
    return <Empty text={t('base.loadFailed')} buttonText={t('base.tryAgain')} onPress={reload} />;
  }
  return (
    <OptionsForm
      layout="full-page"
      mode="edit"
      itemLayout="compact"
      showAllLines
      options={options}
      value={value}
      onChange={change}
      onConfirm={confirm}
      disabled={isBusy}
      loading={isBusy}
    />
  );
}
