import { i18nFormat } from '@/core/i18n/i18nCore';
import type { TextKey } from '@/i18n/dictionary';

/** The name of a `ChartSeries`; commas part it. `signs` tell what a positive and a negative value mean. */
export const seriesName = (caption: string, unit: string, signs?: readonly [positive: TextKey, negative: TextKey]) =>
  [caption.replace(/,\s*/g, ' '), unit, ...(signs?.map((text) => ` ${i18nFormat(text)}`) ?? ['', ''])].join(',');
