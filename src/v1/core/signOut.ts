import { resetTo } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { commonV1Thunks } from './commonV1Thunks';

/** Ends the session and shows the login page in place of everything. */
export function signOut(): void {
  void store.dispatch(commonV1Thunks.logOut());
  resetTo('/pages/login');
}
