import { useEffect } from 'react';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { resetTo } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { ResultView } from '../kit/ResultView';
import { commonV1Thunks } from './commonV1Thunks';
import { forgetLoginV1 } from './rememberLoginV1';

const toLogin = () => resetTo('/pages/login');

/** What a page shows after a change that ends the session: it logs out, forgets the remembered login, and every way on leads to the login page. */
export function LoginAgain({ title }: { title: string }) {
  useOnBackPress(toLogin);
  useEffect(() => {
    const { email } = store.getState().commonV1.userInfo;
    if (email) void forgetLoginV1(email);
    void store.dispatch(commonV1Thunks.logOut());
  }, []);
  return <ResultView title={title} onPress={toLogin} />;
}
