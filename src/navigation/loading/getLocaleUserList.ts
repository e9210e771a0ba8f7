import { SiteValue } from '@/api/apiConstants';
import { getLegacyLogin } from '@/core/session/legacyLogin';
import { getRememberedAccounts, hideReadablePasswords, setRememberedAccounts } from '@/core/session/rememberedAccounts';
import { StorageUtils, TOKEN, userPwd } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';

const log = createLog('getLocaleUserList');

/** What earlier versions have left, and what this one must not send or leave readable. */
async function tidyUp(): Promise<void> {
  const token = await StorageUtils.get(TOKEN);
  // A token that the legacy interface stored is no text, and must not be sent by this one.
  if (token?.rawData !== undefined) await StorageUtils.remove(TOKEN);

  // Older versions kept the last password where it can be read.
  await StorageUtils.remove(userPwd);
  for (const { code } of Object.values(SiteValue)) await hideReadablePasswords(code);
}

/** The legacy interface's remembered account, taken over into the account lists of both sites. */
async function takeOver(): Promise<void> {
  const login = await getLegacyLogin();
  if (!login) return;
  for (const { code } of [SiteValue.CN, SiteValue.EU]) {
    const copy = { ...login, isRemember: true, isTakenOver: true };
    await setRememberedAccounts(code, [...(await getRememberedAccounts(code)), copy]);
  }
}

export async function getLocaleUserList(): Promise<void> {
  await tidyUp().catch(() => log.warn('What earlier versions have left could not be tidied up.'));
  await takeOver().catch(() => log.warn('The account of the legacy interface could not be taken over.'));
}
