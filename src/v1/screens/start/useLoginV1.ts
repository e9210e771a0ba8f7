import { useEffect, useState } from 'react';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useAnswer } from '@/core/navigation/answers';
import { getLegacyLogin } from '@/core/session/legacyLogin';
import { dismiss } from '@/platform/keyboard';
import { asyncLogin, demoLogin } from '../../core/loginActionsV1';
import { earlierAccounts } from '../../core/rememberLoginV1';

const nothing = { username: '', password: '', isRemember: false };

/** What stands on the login page, and the ways from there into the legacy interface. */
export function useLoginV1() {
  const [login, setLogin] = useState(nothing);
  const [accounts, setAccounts] = useState<{ account: string }[]>([]);
  const [isLoggingIn, runLogin] = useSubmit();
  const [isEnteringDemo, runDemo] = useSubmit();
  const change = (fields: Partial<typeof login>) => setLogin((before) => ({ ...before, ...fields }));

  useEffect(() => {
    void earlierAccounts().then((list) => setAccounts(list.map((account) => ({ account }))));
    void getLegacyLogin()
      .catch(() => undefined)
      .then((known) => {
        if (!known) return;
        const remembered = { username: known.account, password: known.pwd, isRemember: true };
        setLogin((typed) => (typed.username ? typed : remembered));
      });
  }, []);

  // An account belongs to the region that it was made in.
  useAnswer<boolean>('isSiteChanged', (isChanged) => isChanged && setLogin(nothing));

  return {
    ...login,
    accounts,
    /** Without its account a password would stay behind unseen. */
    changeAccount: (username: string) => change(username ? { username } : { username, password: '' }),
    changePassword: (password: string) => change({ password }),
    toggleRemember: () => change({ isRemember: !login.isRemember }),
    isReady: !!login.username && !!login.password,
    isLoggingIn,
    logIn: () => {
      dismiss();
      void runLogin(() => asyncLogin(login));
    },
    isEnteringDemo,
    enterDemo: () => void runDemo(demoLogin),
  };
}
