import { forgetLegacyLogin } from '@/core/session/legacyLogin';
import { getRememberedAccounts, setRememberedAccounts } from '@/core/session/rememberedAccounts';
import { StorageUtils, userAccount } from '@/core/session/sessionGlobals';
import { store } from '@/core/store/store';

/** Gives the remembered login of the user's account its new address; without one it is forgotten. */
export async function moveRememberedLogin(account: string, newAccount?: string): Promise<void> {
  // Where the address was changed on another phone, the user has logged in here with the one before.
  const typed = await StorageUtils.get<string>(userAccount);
  const isMeant = (other: string) => [account, typed].some((each) => each?.toLowerCase() === other.toLowerCase());
  for (const each of [account, typed]) if (each) await forgetLegacyLogin(each);
  const { defaultSite } = store.getState().app;
  if (!defaultSite) return;
  const logins = await getRememberedAccounts(defaultSite.code);
  await setRememberedAccounts(
    defaultSite.code,
    logins.flatMap((login) => {
      if (!isMeant(login.account)) return [login];
      return newAccount ? [{ ...login, account: newAccount }] : [];
    }),
  );
}
