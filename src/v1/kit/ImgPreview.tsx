import { Image, type ImageSourcePropType } from 'react-native';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

interface ImgPreviewProps {
  visible: boolean;
  /** An address, or a picture. */
  imgUrl: string | ImageSourcePropType | undefined;
  /** Called by every press: the page hides it. */
  onBackdropPress: () => void;
}

/** One picture over the whole screen. */
export function ImgPreview({ visible, imgUrl, onBackdropPress }: ImgPreviewProps) {
  const { t } = useI18nFormat();
  return (
    <ModalWindow visible={visible} onClose={onBackdropPress}>
      <PressArea aria-label={t('base.close')} onPress={onBackdropPress} style={styles.ground}>
        <Image
          source={typeof imgUrl === 'string' ? { uri: imgUrl } : imgUrl}
          resizeMode="contain"
          style={styles.picture}
        />
      </PressArea>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: themeV1.blackColor },
  picture: { width: 300, height: 300, backgroundColor: themeV1.whiteColor },
});
