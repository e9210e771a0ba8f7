import { build } from '@/core/config/build';
import { pause } from '@/core/fetch/pause';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { loadTexts } from '@/i18n/textFiles';
import appTheme from '@/theme/appTheme';
import type { LanguageOption } from '@/theme/editionTheme';

/** Without its texts there is no page to show, and nothing to press that would fetch them again. */
async function untilTextsHaveCome(language: string): Promise<void> {
  while (
    !(await loadTexts(language).then(
      () => true,
      () => false,
    ))
  )
    await pause(1000);
}

/** Switches to the stored language, else to the build's, else to the first that the edition offers. */
export async function chooseLanguage(): Promise<void> {
  const { languageList } = appTheme;
  const stored = await StorageUtils.get<LanguageOption>('language').catch(() => null);
  const language =
    languageList.find(({ value }) => value === stored?.value) ??
    languageList.find(({ value }) => value === build.DEFAULT_LANGUAGE) ??
    languageList[0];
  store.dispatch(simpleActions.setLocale(language.value));
  await untilTextsHaveCome(language.value);
  await switchLanguage(language.value);
  await StorageUtils.add('language', language);
}
