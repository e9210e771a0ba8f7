import { Platform } from 'react-native';
import { type HelperKind, permissionHelper } from '@/core/session/permissionHelper';

interface Options {
  /** Has no effect here: the page that needs the permission offers the way to the phone's settings. */
  openAppSettings?: boolean;
  onSuccess?: () => void;
  onReject?: () => void;
}

/** Makes sure of a permission: 1 when it is there, 0 when it was refused, -1 when only the phone's settings can give it. */
export async function applyForPermission(
  kind: HelperKind,
  { onSuccess, onReject }: Options = {},
): Promise<1 | 0 | -1 | undefined> {
  // Android's own picker shows the photos.
  if (kind === 'photo' && Platform.OS === 'android') {
    onSuccess?.();
    return;
  }
  const result = await permissionHelper.handReslult(await permissionHelper.checkFn(kind), kind);
  (result === 1 ? onSuccess : onReject)?.();
  return result;
}
