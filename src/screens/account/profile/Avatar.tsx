import { useState } from 'react';
import { Image, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** The user's picture, or a sign in its place while there is none that can be shown. */
export function Avatar({ signSize }: { signSize: number }) {
  const image = useStore(({ app }) => app.appUserInfo.image);
  const [failedImage, setFailedImage] = useState<string>();

  return (
    <View style={styles.place} aria-hidden>
      {image && image !== failedImage ? (
        <Image
          source={{ uri: image, cache: 'force-cache' }}
          onError={() => setFailedImage(image)}
          style={styles.picture}
        />
      ) : (
        <CustomIcon name="morentouxiang" size={signSize} color={ink.faint} />
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  place: { width: 54, height: 54, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 54, height: 54, borderRadius: 27 },
});
