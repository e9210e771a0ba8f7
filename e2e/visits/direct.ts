import type { directPages } from '../../src/navigation/pages/direct';
import type { VisitsOf } from './VisitsOf';

export const directVisits: VisitsOf<typeof directPages> = {
  'directConnection/paramSetting/basicControll': { as: 'atInverter' },
};
