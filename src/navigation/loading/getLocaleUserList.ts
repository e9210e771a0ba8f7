import { SiteValue } from '@/api/apiConstants';
import { getLegacyLogin } from '@/core/session/legacyLogin';
import { getRememberedAccounts, setRememberedAccounts } from '@/core/session/rememberedAccounts';
import { StorageUtils, TOKEN, userPwd } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';

const log = createLog('getLocaleUserList');

/** The legacy interface's remembered account, taken over into the account lists of both sites. */
async function takeOver(): Promise<void> {
  const token = await StorageUtils.get(TOKEN);
  // A token that the legacy interface stored is no text, and must not be sent by this one.
  if (token?.rawData !== undefined) await StorageUtils.remove(TOKEN);

  // Older versions kept the last password where it can be read.
  await StorageUtils.remove(userPwd);

  const login = await getLegacyLogin();
  if (!login) return;
  for (const { code } of [SiteValue.CN, SiteValue.EU]) {
    await setRememberedAccounts(code, [...(await getRememberedAccounts(code)), { ...login, isRemember: true }]);
  }
}

export function getLocaleUserList(): void {
  takeOver().catch(() => log.warn('The account of the legacy interface could not be taken over.'));
}
