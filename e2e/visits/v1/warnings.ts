/*
 * Lists visits to the v1 warning routes, all as installer; only warnDetail gets params, an alarm
 * id and isShow.
 */
import type { v1WarningsPages } from '../../../src/navigation/pages/v1/warnings';
import type { VisitsOf } from '../VisitsOf';

export const v1WarningsVisits: VisitsOf<typeof v1WarningsPages> = {
  '/pages/warn': { as: 'installer' },
  '/pages/warn/warnDetail': { as: 'installer', params: { id: 'alarm-1', isShow: true } },
  '/pages/warn/warnSetting': { as: 'installer' },
};
