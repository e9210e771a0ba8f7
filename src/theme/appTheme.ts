import { build } from '@/core/config/build';
import { editionTheme } from './editionTheme';
import isTestBuild from './isTestBuild';

/** The record of the edition that this build is made for. */
const appTheme = editionTheme(build.HEADER_KEY, isTestBuild);

export default appTheme;
