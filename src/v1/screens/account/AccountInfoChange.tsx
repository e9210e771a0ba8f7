import { Text, View } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { LiveText } from '@/components/kit/LiveText';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { saveAvatar } from '@/v1/api/userApiV1';
import { themeV1 } from '@/v1/brand/themeV1';
import { commonV1Thunks } from '@/v1/core/commonV1Thunks';
import { useSessionV1 } from '@/v1/core/session';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { UploadImage } from '@/v1/kit/UploadImage';
import { useOwnNames } from './useOwnNames';

/** The user's picture and names, which save themselves, and the ways to another address and password. */
export default function AccountInfoChange() {
  const { t } = useI18nFormat();
  const { avatarPath, email } = useSessionV1().user;
  const { input, isSaving, isSaved } = useOwnNames();

  const keepPicture = async ({ path }: { path: string }) => {
    // What got no answer may have been saved all the same, so the record is read anew in any case.
    await saveAvatar({ avatarPath: path }).then(
      () => showToast(t('saveSuccess')),
      () => {},
    );
    void store.dispatch(commonV1Thunks.dispatchSetUserInfo());
  };

  return (
    <FormPageV1>
      <View style={styles.picture}>
        <UploadImage
          isAvatar
          defaultImg={avatarPath ? { uri: avatarPath } : undefined}
          uploadSuccessCallback={keepPicture}
        />
      </View>
      <View>
        <FormInput {...input('username')} labelText={t('username')} />
        <FormInput {...input('firstName')} labelText={t('firstName')} />
        <FormInput {...input('lastName')} labelText={t('lastName')} />
        <FormInput
          labelText={t('email')}
          value={email}
          disabled
          rightIcon={() => <EditLink of={t('email')} open={() => navigate('/pages/userCenter/emailChange')} />}
        />
        <FormInput
          labelText={t('password')}
          value="*********"
          disabled
          rightIcon={() => <EditLink of={t('password')} open={() => navigate('/pages/userCenter/passwordChange')} />}
        />
      </View>
      <LiveText role="status" style={styles.status}>
        {isSaving && t('savingText')}
        {isSaved && t('savedText')}
      </LiveText>
    </FormPageV1>
  );
}

function EditLink({ of, open }: { of: string; open: () => void }) {
  const { t } = useI18nFormat();
  const { linkColor } = useAccent();
  const title = t('editText');
  return (
    <PressArea aria-label={`${of}: ${title}`} hitSlop={12} onPress={open}>
      <Text style={[styles.link, { color: linkColor }]}>{title}</Text>
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  picture: { alignItems: 'center', paddingVertical: 12 },
  link: { fontSize: 13, lineHeight: 20 },
  status: {
    minHeight: 18,
    fontSize: themeV1.sFontSize,
    lineHeight: 18,
    textAlign: 'center',
    color: themeV1.fontSecondary,
  },
});
