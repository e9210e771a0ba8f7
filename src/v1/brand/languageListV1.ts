import appTheme from '@/theme/appTheme';
import { languageMapV1 } from '../core/languageMapV1';

/** The edition's languages that the legacy server speaks. */
export const languageListV1 = appTheme.languageList.filter(({ value }) => value in languageMapV1);
