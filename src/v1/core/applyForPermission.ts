import { Platform } from 'react-native';
import { ask, check } from '@/platform/permissions';
import type { PermissionAnswer, PermissionKind } from '@/platform/permissions.types';

const kinds = { location: 'location', camera: 'camera', photo: 'photos', notify: 'notifications' } as const;

interface Options {
  /** Has no effect here: the page that needs the permission offers the way to the phone's settings. */
  openAppSettings?: boolean;
  onSuccess?: () => void;
  onReject?: () => void;
}

const noAnswer = () => undefined;

async function answerOf(kind: PermissionKind): Promise<PermissionAnswer | undefined> {
  const answer = await check(kind).catch(noAnswer);
  return answer === 'denied' ? ask(kind).catch(noAnswer) : answer;
}

/** Makes sure of a permission: 1 when it is there, 0 when it was refused, -1 when only the phone's settings can give it. */
export async function applyForPermission(
  kind: keyof typeof kinds,
  { onSuccess, onReject }: Options = {},
): Promise<1 | 0 | -1 | undefined> {
  // Android's own picker shows the photos.
  if (kind === 'photo' && Platform.OS === 'android') {
    onSuccess?.();
    return;
  }
  const answer = await answerOf(kinds[kind]);
  const isAllowed = answer === 'granted' || answer === 'limited';
  (isAllowed ? onSuccess : onReject)?.();
  if (isAllowed) return 1;
  return answer === 'blocked' ? -1 : 0;
}
