import { forgetLegacyLogin } from '@/core/session/legacyLogin';
import { getRememberedAccounts, setRememberedAccounts } from '@/core/session/rememberedAccounts';
import { store } from '@/core/store/store';

/** Gives the remembered login of an account its new address; without one it is forgotten. */
export async function moveRememberedLogin(account: string, newAccount?: string): Promise<void> {
  await forgetLegacyLogin(account);
  const { defaultSite } = store.getState().app;
  if (!defaultSite) return;
  const logins = await getRememberedAccounts(defaultSite.code);
  await setRememberedAccounts(
    defaultSite.code,
    logins.flatMap((login) => {
      if (login.account.toLowerCase() !== account.toLowerCase()) return [login];
      return newAccount ? [{ ...login, account: newAccount }] : [];
    }),
  );
}
