import { getStationTypeListData } from '@/api/thunks/commonThunks';
import { getMessageData } from '@/api/thunks/noticeThunks';
import { checkToken } from '@/api/userApi';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { simpleActions as legacyActions } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { createLog } from '@/platform/log';
import type { LanguageOption } from '@/theme/editionTheme';

const log = createLog('changeLanguage');

/** The latest message comes from the server in the user's language. */
async function reloadMessages(): Promise<void> {
  if (store.getState().app.token && (await checkToken())) await store.dispatch(getMessageData());
}

/** Switches all that depends on the language, now and for the next start. Rejects when its texts cannot be fetched. */
export async function changeLanguage(language: LanguageOption): Promise<void> {
  await switchLanguage(language.value);
  // The next request already asks in the new language.
  StorageUtils.add('language', language).catch(() => log.warn('The language holds for this session only.'));
  store.dispatch(legacyActions.setLocale(language.value));
  store.dispatch(simpleActions.setLocale(language.value));
  void store.dispatch(getStationTypeListData());
  reloadMessages().catch(() => {});
}
