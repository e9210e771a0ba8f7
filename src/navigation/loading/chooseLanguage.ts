import { build } from '@/core/config/build';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import appTheme from '@/theme/appTheme';
import type { LanguageOption } from '@/theme/editionTheme';

/** Switches to the stored language, else to the build's, else to the first that the edition offers. */
export async function chooseLanguage(): Promise<void> {
  const { languageList } = appTheme;
  const stored = await StorageUtils.get<LanguageOption>('language').catch(() => null);
  const language =
    languageList.find(({ value }) => value === stored?.value) ??
    languageList.find(({ value }) => value === build.DEFAULT_LANGUAGE) ??
    languageList[0];
  store.dispatch(simpleActions.setLocale(language.value));
  await switchLanguage(language.value);
  await StorageUtils.add('language', language);
}
