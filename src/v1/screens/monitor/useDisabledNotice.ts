import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { simpleActions } from '@/core/store/slices/loginSlice';
import { store, useStore } from '@/core/store/store';
import { tell } from '@/v1/kit/questions';

/** Tells once after a login that these pages only show data, where that is so. */
export function useDisabledNotice(isWanted = true): void {
  const isDue = useStore(({ app, login }) => !app.resetToV1 && login.showFunctionDisabledModal);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isWanted || !isDue || !isFocused) return;
    store.dispatch(simpleActions.setShowFunctionDisabledModal(false));
    void tell(i18nFormat('officialNews'), i18nFormat('code.funtionDisabledInfo'));
  }, [isWanted, isDue, isFocused]);
}
