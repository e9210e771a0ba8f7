import { showAlert } from '@/platform/alert';
import { onReturn } from '@/platform/appState';
import { openAppSettings } from '@/platform/links';
import { ask, check } from '@/platform/permissions';
import type { PermissionAnswer } from '@/platform/permissions.types';
import { i18nFormat } from '../i18n/i18nCore';

const kinds = { location: 'location', camera: 'camera', photo: 'photos', notify: 'notifications' } as const;
export type HelperKind = keyof typeof kinds;

const noAnswer = () => undefined;
const checkFn = (kind: HelperKind) => check(kinds[kind]).catch(noAnswer);
const requestFn = (kind: HelperKind) => ask(kinds[kind]).catch(noAnswer);

/** 1 when it may be used, 0 when not, -1 when only the phone's settings can change that. The user is asked once at most. */
async function handReslult(
  status: PermissionAnswer | undefined,
  kind: HelperKind,
  retried = false,
): Promise<1 | 0 | -1> {
  if (status === 'denied' && !retried) return handReslult(await requestFn(kind), kind, true);
  if (status === 'granted' || status === 'limited') return 1;
  return status === 'blocked' ? -1 : 0;
}

interface Options {
  /** Offers the way to the phone's settings, once, when nothing else helps. */
  openAppSettings?: boolean;
  onSuccess?: () => void;
  onReject?: () => void;
}

async function applyForPermission(
  kind: HelperKind,
  { openAppSettings: mayOpen = false, onSuccess, onReject }: Options = {},
): Promise<void> {
  if (!Object.hasOwn(kinds, kind)) return;
  const result = await handReslult(await checkFn(kind), kind);
  if (result === 1) return onSuccess?.();
  const isLeaving =
    result === -1 &&
    mayOpen &&
    (await showAlert({
      title: i18nFormat('applyPermission'),
      text: i18nFormat('toAppSetting'),
      buttons: [
        { text: i18nFormat('cancel'), answer: false },
        { text: i18nFormat('toSetting'), answer: true },
      ],
    }));
  if (!isLeaving) return onReject?.();
  const stop = onReturn(() => {
    stop();
    void applyForPermission(kind, { onSuccess, onReject });
  });
  await openAppSettings();
}

/** Run-time permissions for pages that go on by a callback. */
export const permissionHelper = { checkFn, requestFn, handReslult, applyForPermission };
