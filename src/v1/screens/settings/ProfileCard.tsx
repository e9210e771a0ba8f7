import { useState } from 'react';
import { Image, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { themeV1 } from '@/v1/brand/themeV1';
import { useSessionV1 } from '@/v1/core/session';
import { ImgPreview } from '@/v1/kit/ImgPreview';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** The user's picture, name and address. */
export function ProfileCard({ edit }: { edit?: () => void }) {
  const { t } = useI18nFormat();
  const { avatarPath, firstName, username, email } = useSessionV1().user;
  const [failedPath, setFailedPath] = useState<string>();
  const [isPreviewed, setPreviewed] = useState(false);
  const picture = avatarPath !== failedPath && avatarPath;

  return (
    <View style={styles.place}>
      <Card contentStyle={styles.card}>
        <Text style={styles.name}>{firstName || username}</Text>
        <Text style={styles.email}>{email}</Text>
        {edit && (
          <TButtonV1 title={t('edit')} height={30} buttonStyle={styles.button} textStyle={styles.edit} onPress={edit} />
        )}
      </Card>
      <View style={styles.avatar}>
        {picture ? (
          <PressArea aria-label={firstName || username || email} onPress={() => setPreviewed(true)}>
            <Image source={{ uri: picture }} onError={() => setFailedPath(picture)} style={styles.picture} />
          </PressArea>
        ) : (
          <CustomIcon name="morentouxiang" size={92} color={ink.faint} />
        )}
      </View>
      <ImgPreview visible={isPreviewed} imgUrl={picture || undefined} onBackdropPress={() => setPreviewed(false)} />
    </View>
  );
}

const styles = myStyleSheet.create({
  place: { paddingTop: 66, paddingHorizontal: 16 },
  card: { alignItems: 'center', gap: 4, paddingTop: 62 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', textAlign: 'center', color: themeV1.fontPrimary },
  email: { marginBottom: 8, fontSize: 13, lineHeight: 18, color: themeV1.fontSecondary },
  button: { minWidth: 100, paddingHorizontal: 8 },
  edit: { fontSize: 13 },
  avatar: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    overflow: 'hidden',
    backgroundColor: themeV1.whiteColor,
  },
  picture: { width: 100, height: 100 },
});
