import { i18nFormat } from '@/core/i18n/i18nCore';
import type { HelperKind } from '@/core/session/permissionHelper';
import { onReturn } from '@/platform/appState';
import { openAppSettings } from '@/platform/links';
import { applyForPermission } from '../core/applyForPermission';
import { ask } from './questions';

interface Options {
  /** Offers the way to the phone's settings when only they can give the permission. */
  showDialog?: boolean;
  /** "cancel": the user declined that. "active": he is back from there, and the page can ask anew. */
  onChange?: (report: { type: 'cancel' | 'active'; code: HelperKind }) => void;
}

async function leadToSettings(code: HelperKind, onChange: Options['onChange']): Promise<void> {
  const isLeaving = await ask({
    title: i18nFormat('applyPermission'),
    text: i18nFormat('toAppSetting'),
    yes: i18nFormat('toSetting'),
  });
  if (!isLeaving) return onChange?.({ type: 'cancel', code });
  const stop = onReturn(() => {
    stop();
    onChange?.({ type: 'active', code });
  });
  await openAppSettings();
}

/**
 * For a page that goes on by the answer: asks for a permission and gives 1 when it is there, 0 when not, -1 when only the
 * phone's settings can give it.
 */
export async function askPermission(kind: HelperKind, { showDialog = false, onChange }: Options = {}) {
  const result = await applyForPermission(kind);
  if (result === -1 && showDialog) void leadToSettings(kind, onChange);
  return result;
}
