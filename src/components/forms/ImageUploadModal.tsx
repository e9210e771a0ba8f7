import { useState } from 'react';
import { Text } from 'react-native';
import { uploadFile } from '@/api/commonApi';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { createLog } from '@/platform/log';
import { mimeType } from '@/platform/mimeType';
import { ask } from '@/platform/permissions';
import { resize } from '@/platform/pictureFile';
import { fromCamera, fromLibrary, type Picture } from '@/platform/pictures';
import { toPart } from '@/platform/upload';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { LoadingOverlay } from '../kit/LoadingOverlay';
import { PressArea } from '../kit/PressArea';
import { BottomSheet } from '../kit/pickers/BottomSheet';

interface ImageUploadModalProps {
  visible: boolean;
  /** Makes a JPEG of `width` x `height` of the picture. */
  isCompress?: boolean;
  width?: number;
  height?: number;
  /** Lets the user cut a picture out of the library. */
  isCrop?: boolean;
  aspect?: [width: number, height: number];
  /** Stores the picture with the service and gives its path there; else the file on the phone. */
  isNeedBeforeUpload?: boolean;
  uploadSuccessCallback?: (picture: { path: string }) => void;
  /** The user has left the sheet without a picture. */
  uploadFailCallback?: () => void;
}

const log = createLog('pictures');

/** Gets a picture from the camera or the library. The owner hides the sheet in both callbacks. */
export function ImageUploadModal({
  visible,
  isCompress = false,
  width = 0,
  height = 0,
  isCrop = true,
  aspect = [1, 1],
  isNeedBeforeUpload = true,
  uploadSuccessCallback,
  uploadFailCallback,
}: ImageUploadModalProps) {
  const { t } = useI18nFormat();
  const [isUploading, run] = useSubmit();
  const [isPicking, setIsPicking] = useState(false);

  const store = async (picture: Picture): Promise<string> => {
    const form = new FormData();
    form.append('file', await toPart(picture));
    return uploadFile(form);
  };

  const handOn = (picture: Picture) =>
    run(async (signal) => {
      const path = isNeedBeforeUpload ? await store(picture).catch(() => '') : picture.uri;
      if (path) uploadSuccessCallback?.({ path });
      else if (!signal.aborted) showToast(t('picture.uploadImgFailed'));
    });

  const take = async (picture: Picture | null) => {
    if (!picture) return;
    if (!isCompress) {
      await handOn(picture);
      return;
    }
    try {
      const uri = await resize(picture.uri, width, height, 0.5);
      const name = uri.slice(uri.lastIndexOf('/') + 1);
      await handOn({ ...picture, uri, name, type: mimeType(name), width, height });
    } catch (problem) {
      log.error(`the picture could not be made smaller: ${problem}`);
    }
  };

  /** On iOS the sheet lies above all of the system's own pages, so it makes way for them. */
  const pick = async (ask: () => Promise<Picture | null>) => {
    setIsPicking(true);
    return ask().finally(() => setIsPicking(false));
  };

  const isAllowed = async (kind: 'camera' | 'photos') => ['granted', 'limited'].includes(await ask(kind));
  const photograph = async () =>
    (await isAllowed('camera')) ? take(await pick(fromCamera)) : showToast(t('tip.permission.camera'));
  const choose = async () =>
    (await isAllowed('photos'))
      ? take(await pick(() => fromLibrary({ crop: isCrop, aspect, quality: 0.5 })))
      : showToast(t('tip.permission.album'));

  return (
    <BottomSheet visible={visible && !isPicking} onBackdropPress={uploadFailCallback} color={appTheme.whiteColor}>
      <SheetRow text={t('picture.camera')} onPress={photograph} />
      <SheetRow text={t('picture.album')} onPress={choose} />
      <SheetRow text={t('cancel')} color={appTheme.buttonColor} onPress={uploadFailCallback} />
      <LoadingOverlay visible={isUploading} />
    </BottomSheet>
  );
}

interface SheetRowProps {
  text: string;
  color?: string;
  onPress?: () => void;
}

const SheetRow = ({ text, color = ink.strong, onPress }: SheetRowProps) => (
  <PressArea shade="area" onPress={onPress} style={styles.row}>
    <Text style={[styles.text, { color }]}>{text}</Text>
  </PressArea>
);

const styles = myStyleSheet.create({
  row: { minHeight: 50, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 1, borderColor: ink.line },
  text: { fontSize: 16, lineHeight: 22 },
});
