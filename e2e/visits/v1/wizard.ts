/*
 * Lists visits to the v1 site wizard routes and two station routes, all as installer and most
 * without params. The lane station is passed in two forms: stationSelect takes its id as
 * stationId, stationInfoEdit as the id inside stationInfo. The distributor code EX02 is the one
 * org/new uses for its parent.
 */
import { stationIds } from '../../../simulator/plant/seedStations';
import type { v1WizardPages } from '../../../src/navigation/pages/v1/wizard';
import type { VisitsOf } from '../VisitsOf';

export const v1WizardVisits: VisitsOf<typeof v1WizardPages> = {
  '/pages/siteWizard/addStation': { as: 'installer' },
  '/pages/siteWizard/addDevice': { as: 'installer' },
  '/pages/siteWizard/qrcode': { as: 'installer' },
  '/pages/siteWizard/batchAddDevices': { as: 'installer', params: { querySn: 'A1L02501001000A2' } },
  '/pages/siteWizard/selectStation': { as: 'installer' },
  '/pages/siteWizard/stationSelect': { as: 'installer', params: { stationId: stationIds.lane } },
  '/pages/siteWizard/deviceListAdded': { as: 'installer' },
  '/pages/siteWizard/firmwareRemind': { as: 'installer' },
  '/pages/station/stationDetails/stationInfoEdit': {
    as: 'installer',
    params: { stationInfo: { id: stationIds.lane } },
  },
  'pages/station/components/OrgListSelect': { as: 'installer', params: { distributorCode: 'EX02' } },
};
