import { useNavigation } from '@react-navigation/native';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { useIsLargeText } from '@/components/kit/useIsLargeText';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { useUserSetting } from '../useUserSetting';

/** The user's country, time zone and date format. */
export default function CommonSetting() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const isLarge = useIsLargeText();
  const { stored, value, options, change, save, isBusy } = useUserSetting();

  const confirm = async () => {
    if (!(await save())) return;
    showToast({ title: t('setting.success'), duration: 2000 });
    navigation.goBack();
  };

  return (
    <StateView of={stored}>
      {() => (
        <OptionsForm
          layout="full-page"
          mode="edit"
          itemLayout={isLarge ? undefined : 'compact'}
          showAllLines
          options={options}
          value={value}
          onChange={change}
          onConfirm={confirm}
          disabled={isBusy}
          loading={isBusy}
        />
      )}
    </StateView>
  );
}
