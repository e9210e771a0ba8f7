import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { modifyAccountName } from '@/api/accountApi';
import { getUserDetail } from '@/api/thunks/userThunks';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { TouchInput } from '@/components/kit/TouchInput';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { store, useStore } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { shownUserName } from './shownUserName';

/** Changes the name by which the user is called. */
export default function UserNameSetting() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const bottomHeight = useSafeBottomHeight();
  const user = useStore(({ app }) => app.appUserInfo);
  const [name, setName] = useState(() => shownUserName(user));
  const [isSending, run] = useSubmit();

  const isEmpty = (text: string) => !text.trim();

  const finish = async () => {
    if (isEmpty(name)) return;
    const isDone = await run(async () => {
      await modifyAccountName({ accountName: name });
      showToast(t('setting.editUserNameSuccess'));
      await store.dispatch(getUserDetail());
    });
    if (isDone) navigation.goBack();
  };

  return (
    <BodyWithFooter
      footer={
        <Button
          title={t('base.finish')}
          disabled={isEmpty(name)}
          onPress={finish}
          containerStyle={{ marginHorizontal: 16, marginBottom: bottomHeight }}
        />
      }
    >
      <Card containerStyle={layoutStyles.root} contentStyle={layoutStyles.content}>
        <TouchInput
          title={t('setting.username')}
          value={name}
          placeholder={t('enter.username.tips')}
          keyboardType="email-address"
          verify={(text) => isEmpty(text) && t('enter.username.tips')}
          onTextChange={setName}
          containerStyle={{ paddingBottom: 16 }}
        />
      </Card>
      <LoadingOverlay visible={isSending} />
    </BodyWithFooter>
  );
}
