import type { directPages } from '../../src/navigation/pages/direct';
import type { VisitsOf } from './VisitsOf';

export const directVisits: VisitsOf<typeof directPages> = {
  'directConnection/home': { as: 'atInverter', params: { from: 'bluetooth' } },
  '/directConnection/userLogin': { as: 'nobody', params: { from: 'wifi' } },
  '/directConnection/wifiConnection': { as: 'nobody' },
  'directConnection/paramSetting/basicControll': { as: 'atInverter' },
};
