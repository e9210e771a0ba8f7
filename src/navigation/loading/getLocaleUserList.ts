import { SiteValue } from '@/api/apiConstants';
import { base64Decode } from '@/core/session/passwordCodec';
import { getRememberedAccounts, setRememberedAccounts } from '@/core/session/rememberedAccounts';
import { StorageUtils, TOKEN } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';

const log = createLog('getLocaleUserList');

/** The legacy interface's remembered account, taken over into the account lists of both sites. */
async function takeOver(): Promise<void> {
  const token = await StorageUtils.get(TOKEN);
  // A token that the legacy interface stored is no text, and must not be sent by this one.
  if (token?.rawData !== undefined) await StorageUtils.remove(TOKEN);

  const remembered = await StorageUtils.get('rememberAccount');
  const { username, password } = remembered?.rawData ?? {};
  if (!username && !password) return;
  const entry = { account: base64Decode(username ?? ''), pwd: base64Decode(password ?? ''), isRemember: true };
  for (const { code } of [SiteValue.CN, SiteValue.EU]) {
    await setRememberedAccounts(code, [...(await getRememberedAccounts(code)), entry]);
  }
}

export function getLocaleUserList(): void {
  takeOver().catch(() => log.warn('The account of the legacy interface could not be taken over.'));
}
