import { use, useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageSourcePropType, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { LEAVE_MS } from '@/platform/FadingLayer';
import { fromCamera, fromLibrary } from '@/platform/pictures';
import { themeV1 } from '../brand/themeV1';
import { applyForPermission } from '../core/applyForPermission';
import { ImgPreview } from './ImgPreview';
import { LockedFields } from './LockedFields';
import { chooseEntry } from './questions';
import { useUpload } from './useUpload';

interface UploadImageProps {
  /** Shown until a picture is taken, and again when it changes. */
  defaultImg?: ImageSourcePropType;
  /** Small, round and always there; stored even if the page is left meanwhile. */
  isAvatar?: boolean;
  /** For a form, which must not be saved without its picture. */
  onBusyChange?: (isUploading: boolean) => void;
  uploadSuccessCallback: (stored: { path: string }) => void;
  removeCallback?: () => void;
}

/** A picture from the camera or the library, which is stored with the service at once. */
export function UploadImage({
  defaultImg,
  isAvatar = false,
  onBusyChange,
  uploadSuccessCallback,
  removeCallback,
}: UploadImageProps) {
  const { t } = useI18nFormat();
  const { picture, state, send, clear } = useUpload(uploadSuccessCallback, isAvatar);
  const [isPreviewed, setPreviewed] = useState(false);
  const [removed, setRemoved] = useState<string>();
  const given = JSON.stringify(defaultImg);
  const shown = picture ?? (given === removed ? undefined : defaultImg);
  const isLocked = use(LockedFields);
  const canRemove = !isAvatar && !isLocked && state === 'uploaded';

  const isUploading = state === 'uploading';
  const tellBusy = useEffectEvent(() => onBusyChange?.(isUploading));
  // biome-ignore lint/correctness/useExhaustiveDependencies: told whenever it changes
  useEffect(() => tellBusy(), [isUploading]);

  const pick = async () => {
    const source = await chooseEntry([
      { id: 'album', name: t('album') },
      { id: 'camera', name: t('camera') },
    ]);
    if (!source) return;
    const isCamera = source.id === 'camera';
    const permission = await applyForPermission(isCamera ? 'camera' : 'photo');
    if (permission === 0 || permission === -1) {
      return showToast(t(isCamera ? 'tip.permission.camera' : 'tip.permission.album'));
    }
    // On iOS the menu has to be gone before the system's own page can open.
    await new Promise((resolve) => setTimeout(resolve, LEAVE_MS));
    const take = isCamera ? fromCamera : fromLibrary;
    const taken = await take({ crop: true, aspect: isAvatar ? [1, 1] : [4, 3], quality: 0.5 });
    if (taken) await send(taken);
  };

  const remove = () => {
    setRemoved(given);
    clear();
    removeCallback?.();
  };

  return (
    <View style={isAvatar ? styles.avatar : styles.frame}>
      {shown ? (
        <PressArea
          aria-label={t('uploadImg')}
          disabled={isLocked}
          onPress={canRemove ? () => setPreviewed(true) : pick}
          style={styles.content}
        >
          <Image source={shown} style={styles.content} />
        </PressArea>
      ) : (
        <PressArea disabled={isLocked} onPress={pick} style={[styles.content, styles.empty]}>
          <CustomIcon name="icon_app_add_24" size={24} color={themeV1.fontSecondary} />
          <Text maxFontSizeMultiplier={isAvatar ? 1.2 : undefined} style={styles.invitation}>
            {t('uploadImg')}
          </Text>
        </PressArea>
      )}
      {isUploading && (
        <View style={[styles.band, isAvatar && styles.avatarBand, styles.busy]}>
          <Text style={styles.bandText}>{t('imgUploading')}</Text>
        </View>
      )}
      {picture && state === 'failed' && (
        <PressArea
          disabled={isLocked}
          onPress={() => send(picture)}
          style={[styles.band, isAvatar && styles.avatarBand, styles.failed]}
        >
          <Text style={styles.bandText}>{t('uploadAgain')}</Text>
        </PressArea>
      )}
      {canRemove && (
        <View style={styles.remove}>
          <CustomIcon
            name="icon_app_close_16"
            size={16}
            color={themeV1.whiteColor}
            aria-label={t('delete')}
            onPress={remove}
          />
        </View>
      )}
      <ImgPreview visible={isPreviewed} imgUrl={shown} onBackdropPress={() => setPreviewed(false)} />
    </View>
  );
}

const styles = myStyleSheet.create({
  frame: { height: 233, borderRadius: 6, overflow: 'hidden' },
  avatar: { width: 120, height: 120, borderRadius: 60, overflow: 'hidden' },
  content: { width: '100%', height: '100%' },
  empty: { alignItems: 'center', justifyContent: 'center', gap: 8, backgroundColor: themeV1.whiteColor },
  invitation: {
    paddingHorizontal: 16,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: themeV1.fontSecondary,
  },
  band: { position: 'absolute', bottom: 0, width: '100%', height: 30, alignItems: 'center', justifyContent: 'center' },
  // Where the circle is widest, with room for a second line.
  avatarBand: { bottom: 40, height: 40, paddingHorizontal: 8 },
  busy: { backgroundColor: themeV1.successColor },
  failed: { backgroundColor: themeV1.errTipsColor },
  bandText: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: themeV1.whiteColor },
  remove: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 4,
    borderRadius: 12,
    backgroundColor: themeV1.errTipsColor,
  },
});
