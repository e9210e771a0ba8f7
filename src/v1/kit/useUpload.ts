import { useEffect, useRef, useState } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import type { Picture } from '@/platform/pictures';
import { uploadFileV1 } from '../api/userApiV1';
import { isLoginExpired } from '../core/isLoginExpired';

const MOST_BYTES = 10 * 1024 * 1024;
const types = ['image/jpeg', 'image/jpg', 'image/png', 'image/svg+xml', 'image/gif'];

/** Why the service doesn't take the picture. */
function refusalOf({ size = 0, type }: Picture) {
  if (size > MOST_BYTES) return 'imgSizeOver';
  return types.includes(type) ? undefined : 'imgTypeOver';
}

interface Upload {
  picture: Picture;
  state: 'uploading' | 'uploaded' | 'failed';
}

/** Stores the picture that was taken last, and tells its address: after the page was left only if it `goesOn`. */
export function useUpload(tellStored: (stored: { path: string }) => void, goesOn = false) {
  const { t } = useI18nFormat();
  const [upload, setUpload] = useState<Upload>();
  const latest = useRef<Picture>(undefined);
  // The page goes on while the picture is on its way.
  const tell = useRef(tellStored);
  useEffect(() => {
    tell.current = tellStored;
  });
  useEffect(
    () => () => {
      if (!goesOn) latest.current = undefined;
    },
    [goesOn],
  );

  const send = async (picture: Picture) => {
    latest.current = picture;
    const refusal = refusalOf(picture);
    setUpload({ picture, state: refusal ? 'failed' : 'uploading' });
    if (refusal) return showToast({ title: t(refusal), duration: 3000 });
    const { email = '' } = store.getState().commonV1.userInfo;
    const name = `station-photo-${email}${picture.uri.slice(-10)}`;
    const path = await uploadFileV1({ ...picture, name }).catch((failure) => {
      // Whoever is logged in by now has sent none.
      if (isLoginExpired(failure)) latest.current = undefined;
      return '';
    });
    if (latest.current !== picture) return;
    setUpload({ picture, state: path ? 'uploaded' : 'failed' });
    if (path) tell.current({ path });
    else showToast(t('uploadImgFailed'));
  };

  const clear = () => {
    latest.current = undefined;
    setUpload(undefined);
  };

  return { picture: upload?.picture, state: upload?.state, send, clear };
}
