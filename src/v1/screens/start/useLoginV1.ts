import { useEffect, useState } from 'react';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useAnswer } from '@/core/navigation/answers';
import { getLegacyLogin } from '@/core/session/legacyLogin';
import { dismiss } from '@/platform/keyboard';
import { asyncLogin, demoLogin } from '../../core/loginActionsV1';
import { earlierAccounts } from '../../core/rememberLoginV1';

const nothing = { account: '', password: '', isRemember: false };

/** What stands on the login page, and the ways from there into the legacy interface. */
export function useLoginV1() {
  const [login, setLogin] = useState(nothing);
  const [accounts, setAccounts] = useState<{ account: string }[]>([]);
  const [isBusy, run] = useSubmit();
  const isReady = !!login.account && !!login.password;

  useEffect(() => {
    void earlierAccounts().then((list) => setAccounts(list.map((account) => ({ account }))));
    void getLegacyLogin()
      .catch(() => undefined)
      .then((known) => {
        if (!known) return;
        const remembered = { account: known.account, password: known.pwd, isRemember: true };
        setLogin((typed) => (typed.account ? typed : remembered));
      });
  }, []);

  // An account belongs to the region that it was made in.
  useAnswer<boolean>('isSiteChanged', (isChanged) => isChanged && setLogin(nothing));
  useAnswer<string>('newPasswordOf', (email) =>
    setLogin((before) => (before.account.toLowerCase() === email.toLowerCase() ? { ...before, password: '' } : before)),
  );

  return {
    ...login,
    accounts,
    change: (field: 'account' | 'password', text: string) =>
      setLogin((before) => ({
        ...before,
        // Without its account a password would stay behind unseen.
        ...(field === 'account' && !text && { password: '' }),
        [field]: text,
      })),
    toggleRemember: () => setLogin((before) => ({ ...before, isRemember: !before.isRemember })),
    isReady,
    isBusy,
    logIn: () => {
      if (!isReady) return;
      dismiss();
      void run(() => asyncLogin({ ...login, username: login.account }));
    },
    enterDemo: () => void run(demoLogin),
  };
}
