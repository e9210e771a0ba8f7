import { useState } from 'react';
import { Text, View } from 'react-native';
import { modifyAccountImage } from '@/api/accountApi';
import { UserRole } from '@/api/apiConstants';
import { getUserDetail } from '@/api/thunks/userThunks';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { ImageUploadModal } from '@/components/forms/ImageUploadModal';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { NextArrow } from '@/components/kit/rowParts';
import { TouchRow } from '@/components/kit/TouchRow';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { ViewWithRoleControl } from '@/components/role/ViewWithRoleControl';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { RouteName } from '@/core/navigation/RouteParams';
import { navigate } from '@/core/navigation/rootNavigation';
import { endSession } from '@/core/session/endSession';
import { store, useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { Avatar } from './Avatar';
import { shownUserName } from './shownUserName';

/** The user's own account: picture, name, settings, language, and the ways out of it. */
export default function AccountPage() {
  const { t } = useI18nFormat();
  const { appUserInfo: user, locale } = useStore(({ app }) => app);
  const [isChoosingPicture, setChoosingPicture] = useState(false);
  const [isAskingToDelete, setAskingToDelete] = useState(false);
  const bottomHeight = useSafeBottomHeight();
  const [isBusy, run] = useSubmit();
  // A name, picture or address whose answer was lost may be the new one.
  useFetched('user', () => store.dispatch(getUserDetail()));
  const isDemo = user.roleType === UserRole.demo;
  /** Leads nowhere for a demo user. */
  const opens = (route: RouteName) => (isDemo ? { showNext: false } : { onPress: () => navigate(route) });

  const changePicture = async ({ path }: { path: string }) => {
    setChoosingPicture(false);
    await run(async () => {
      await modifyAccountImage({ accountImage: path });
      showToast(t('setting.editAccountImageSuccess'));
      await store.dispatch(getUserDetail());
    });
  };

  const openDeletion = () => {
    setAskingToDelete(false);
    navigate('/setting/mine/logoff', { account: user.account ?? '' });
  };

  return (
    <BodyWithFooter
      footer={
        <Button
          title={t('setting.logout')}
          isBorder
          onPress={endSession}
          containerStyle={[styles.logOut, { marginBottom: bottomHeight }]}
        />
      }
    >
      <Card
        containerStyle={layoutStyles.container}
        contentStyle={styles.picture}
        aria-label={t('setting.avatar')}
        onPress={isDemo || isBusy ? undefined : () => setChoosingPicture(true)}
      >
        <Text style={styles.label}>{t('setting.avatar')}</Text>
        <Avatar signSize={40} />
        {!isDemo && <NextArrow />}
      </Card>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
        <TouchRow
          title={t('setting.username')}
          value={shownUserName(user)}
          borderBottom
          {...opens('/setting/mine/username')}
        />
        <TouchRow title={t('account.common')} borderBottom {...opens('/setting/mine/custom')} />
        <TouchRow title={t('notice.accountsafe')} {...opens('/setting/mine/account')} />
      </Card>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
        <TouchRow
          title={t('languageCode')}
          value={appTheme.languageList.find(({ value }) => value === locale)?.name}
          onPress={() => navigate('login/language')}
        />
      </Card>
      <ViewWithRoleControl action="account_logoff">
        <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
          <TouchRow title={t('setting.accountLogoff')} onPress={() => setAskingToDelete(true)} />
        </Card>
      </ViewWithRoleControl>
      <View style={styles.gap} />

      <ImageUploadModal
        visible={isChoosingPicture}
        isCompress
        width={500}
        height={500}
        uploadSuccessCallback={changePicture}
        uploadFailCallback={() => setChoosingPicture(false)}
      />
      <ConfirmModal
        visible={isAskingToDelete}
        title={t('setting.logoffTittle')}
        content={t('setting.logoffTip')}
        confirmText={t('setting.logoff.confirm')}
        isSensitive
        cancel={() => setAskingToDelete(false)}
        confirm={openDeletion}
      />
    </BodyWithFooter>
  );
}

const styles = myStyleSheet.create({
  picture: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  label: { flex: 1, fontSize: 14, color: ink.strong },
  gap: { height: 24 },
  logOut: { marginHorizontal: 16 },
});
