import { build } from '@/core/config/build';
import { scriptVersion } from '@/core/format/scriptVersion';
import { StorageUtils, TOKEN } from '@/core/session/sessionGlobals';
import { timeUuid } from '@/platform/random';
import appTheme from '@/theme/appTheme';
import type { LanguageOption } from '@/theme/editionTheme';

export async function getLang(): Promise<string> {
  const language = await StorageUtils.get<LanguageOption>('language').catch(() => null);
  return language?.value || 'en';
}

/** The login token, empty when nobody is logged in. */
export async function storedToken(): Promise<string> {
  // A browser that refuses its storage has none from an earlier visit.
  const token = await StorageUtils.get(TOKEN).catch(() => null);
  return typeof token === 'string' ? token : '';
}

/** Made anew for every attempt, so that a changed language counts from the next one. */
export async function requestHeaders(token: string) {
  const lang = await getLang();
  return {
    offset: String(new Date().getTimezoneOffset()),
    token,
    lang,
    Var: `app_${build.BUNDLE_ID}`,
    ODM: appTheme.headerKey,
    version: scriptVersion,
    requestId: timeUuid(),
  };
}
