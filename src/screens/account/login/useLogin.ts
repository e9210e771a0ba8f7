import { useEffect, useRef, useState } from 'react';
import { checkSteps } from '@/api/userApi';
import { checkEmail } from '@/components/forms/checkEmail';
import { settings } from '@/core/config/settings';
import { openSession } from '@/core/navigation/rootNavigation';
import { forgetSession } from '@/core/session/endSession';
import { getRememberedAccounts, type RememberedAccount } from '@/core/session/rememberedAccounts';
import { StorageUtils, userInfo, userRemember } from '@/core/session/sessionGlobals';
import { useStore } from '@/core/store/store';
import type { TextKey } from '@/i18n/dictionary';
import { dismiss } from '@/platform/keyboard';
import { createLog } from '@/platform/log';
import { enterHome } from '../enterHome';
import { wizardParams } from '../openHome';
import { rememberLogin } from '../rememberLogin';
import { startSession } from './startSession';
import { tellFailure } from './tellFailure';

const log = createLog('useLogin');

type Field = 'account' | 'password';

const problems: Record<Field, (text: string) => TextKey | undefined> = {
  account: checkEmail,
  password: (text) => (text ? undefined : 'login.pwdEmpty'),
};

/** "address:password" of the account that shows the demo station; without one there is no demo login. */
const [demoAccount, demoPassword] = settings.DEMO_OWNER.split(/:(.*)/s);

/** Always the same list, so that the page is not drawn again for it. */
const noAccounts: RememberedAccount[] = [];

/** What stands on the login page, and the way from there into the client. */
export function useLogin() {
  const site = useStore(({ app }) => app.defaultSite);
  const siteCode = site ? site.code : '';
  const [accounts, setAccounts] = useState(noAccounts);
  const [texts, setTexts] = useState({ account: '', password: '' });
  /** The fields whose problems are told: the message itself follows from text and language. */
  const [isChecked, setChecked] = useState({ account: false, password: false });
  const [isRemember, setRemember] = useState(true);
  const [isAgreed, setAgreed] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [busyWith, setBusyWith] = useState<'login' | 'demo'>();
  /** The login under way. Beside the state, because a key and a press may come before the next drawing. */
  const running = useRef<AbortController>(undefined);

  useEffect(() => {
    StorageUtils.get(userRemember).then(
      (stored) => setRemember(String(stored) !== 'false'),
      () => log.warn('Whether to remember the login could not be read.'),
    );
  }, []);

  useEffect(() => {
    if (!siteCode) return;
    let isCurrent = true;
    getRememberedAccounts(siteCode).then(
      (list) => {
        if (!isCurrent) return;
        const [latest] = list;
        setAccounts(latest ? list : noAccounts);
        if (latest) setTexts((typed) => (typed.account ? typed : { account: latest.account, password: latest.pwd }));
      },
      () => log.warn('The remembered logins could not be read.'),
    );
    return () => {
      isCurrent = false;
    };
  }, [siteCode]);

  const takeNewPassword = async () => {
    const list = await getRememberedAccounts(siteCode).catch(() => noAccounts);
    setAccounts(list);
    setChecked({ account: false, password: false });
    setTexts(({ account }) => ({ account, password: list.find((known) => known.account === account)?.pwd ?? '' }));
  };

  const check = (field: Field) => setChecked((before) => ({ ...before, [field]: true }));
  const change = (field: Field, text: string) => {
    check(field);
    setTexts((before) => ({
      ...before,
      // Without its account a password would stay behind unseen.
      ...(field === 'account' && !text && { password: '' }),
      [field]: text,
    }));
  };

  const run = async (kind: 'login' | 'demo', enter: (signal: AbortSignal) => Promise<void>) => {
    if (running.current) return;
    const mine = new AbortController();
    running.current = mine;
    setBusyWith(kind);
    await enter(mine.signal).catch(tellFailure);
    if (running.current !== mine) return;
    running.current = undefined;
    setBusyWith(undefined);
  };

  /** Whoever begins something else here is not to be taken away from it, and no other server may get this one's session. */
  const giveUp = () => {
    running.current?.abort();
    running.current = undefined;
    setBusyWith(undefined);
    if (userInfo.tokenVal) forgetSession();
  };

  const logIn = () =>
    run('login', async (signal) => {
      const { account, password } = texts;
      await startSession(account, password, signal);
      rememberLogin(siteCode, { account, pwd: password, isRemember })
        .then(async () => setAccounts(await getRememberedAccounts(siteCode)))
        .catch(() => log.warn('The login could not be remembered.'));
      const wizard = wizardParams(await checkSteps());
      if (wizard) openSession('systemBoot', wizard);
      else await enterHome(signal);
    });

  const submit = () => {
    dismiss();
    setChecked({ account: true, password: true });
    if (problems.account(texts.account) || problems.password(texts.password)) return;
    if (isAgreed) void logIn();
    else setAsking(true);
  };

  return {
    ...texts,
    problems: {
      account: isChecked.account ? problems.account(texts.account) : undefined,
      password: isChecked.password ? problems.password(texts.password) : undefined,
    },
    change,
    check,
    /** The password was changed on another page: the typed one no longer counts. */
    takeNewPassword,
    accounts,
    choose: ({ account, pwd, isRemember: wasRemembered }: RememberedAccount) => {
      setTexts({ account, password: pwd });
      setRemember(wasRemembered);
    },
    isRemember,
    setRemember,
    isAgreed,
    setAgreed,
    /** The consent dialog is open. */
    isAsking,
    setAsking,
    agree: () => {
      setAsking(false);
      setAgreed(true);
      void logIn();
    },
    submit,
    giveUp,
    busyWith,
    enterDemo: demoAccount
      ? () =>
          run('demo', async (signal) => {
            await startSession(demoAccount, demoPassword, signal);
            await enterHome(signal);
          })
      : undefined,
  };
}
