import type { IdV1 } from './records';

export interface V1WarningsParams {
  '/pages/warn': undefined;
  /** `isShow` adds the ways to the station and the device. */
  '/pages/warn/warnDetail': { id: IdV1; isShow?: boolean };
  '/pages/warn/warnSetting': { locale?: string } | undefined;
}
