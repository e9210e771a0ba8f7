import type { parametersPages } from '../../src/navigation/pages/parameters';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

export const parametersVisits: VisitsOf<typeof parametersPages> = {
  '/screens/paramsController/paramsCategories': {
    as: 'installer',
    params: { sn: serials.hybrid, categoryKey: 'basicControll', ratedPower: 10 },
  },
};
