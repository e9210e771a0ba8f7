import { loadAsync } from 'expo-font';

import { iconFontProject } from './iconFontProject';

export const iconFontFile: number = require('@/generated/iconfont.ttf');

/** Loads what the first page draws. The weather font loads itself when the first weather icon appears. */
export const loadFonts = () => loadAsync({ [iconFontProject.font_family]: iconFontFile });
