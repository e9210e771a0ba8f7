import appTheme from '@/theme/appTheme';

/** The languages in which the download centre has a page of its own; all others are led to the international one. */
const translated = ['zh', 'es', 'pt', 'de', 'it', 'cs', 'hu'];

export function downloadCentreUrl(language: string): string {
  const site = appTheme.websiteUrl.officialWebsite;
  return translated.includes(language) ? `${site}/${language}/download` : `${site}/download`;
}
