import type { v1WizardPages } from '../../../src/navigation/pages/v1/wizard';
import type { VisitsOf } from '../VisitsOf';

export const v1WizardVisits: VisitsOf<typeof v1WizardPages> = {
  'pages/station/components/OrgListSelect': { as: 'installer', params: { distributorCode: 'EX02' } },
};
