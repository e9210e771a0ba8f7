import type { PageParams } from '../PageParams';

export interface V1StationsParams {
  '/pages/siteWizard/stationSelect': PageParams;
  '/pages/siteWizard/addStation': PageParams;
  '/pages/siteWizard/batchAddDevices': PageParams;
  '/pages/siteWizard/deviceListAdded': PageParams;
  '/pages/siteWizard/firmwareRemind': PageParams;
  '/pages/siteWizard/selectStation': PageParams;
  '/pages/siteWizard/addDevice': PageParams;
  '/pages/siteWizard/qrcode': PageParams;
  '/pages/station/edit/editDevice': PageParams;
  '/pages/station/stationDetails/stationInfoEdit': PageParams;
  'pages/station/components/OrgListSelect': PageParams;
  'pages/station/stationDetails/shareForm': PageParams;
  '/pages/station/stationDetails': PageParams;
  '/pages/station/stationDetails/overview': PageParams;
  '/pages/station/stationDetails/deviceList': PageParams;
  '/pages/station/stationDetails/stationInfo': PageParams;
}
