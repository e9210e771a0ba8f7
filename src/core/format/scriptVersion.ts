import { build } from '@/core/config/build';
import buildManifest from './buildManifest';

/** The running version with that of its scripts, such as "V1.0.0-(1)". */
export const scriptVersion = `V${build.VERSION_NAME}-(${buildManifest.updates.version})`;
