import type { PageTable } from '../PageTable';

export const v1WizardPages = {
  '/pages/siteWizard/addStation': () => require('@/v1/screens/wizard/AddStation').default,
  '/pages/siteWizard/addDevice': () => require('@/v1/screens/wizard/AddDevice').default,
  '/pages/siteWizard/qrcode': () => require('@/v1/screens/wizard/QrCodeV1').default,
  '/pages/siteWizard/batchAddDevices': () => require('@/v1/screens/wizard/BatchAddDevices').default,
  '/pages/siteWizard/selectStation': () => require('@/v1/screens/wizard/SelectStation').default,
  '/pages/siteWizard/stationSelect': () => require('@/v1/screens/wizard/StationSelect').default,
  '/pages/siteWizard/deviceListAdded': () => require('@/v1/screens/wizard/DeviceListAdded').default,
  '/pages/siteWizard/firmwareRemind': () => require('@/v1/screens/wizard/AddDeviceSuccess').default,
  '/pages/station/stationDetails/stationInfoEdit': () => require('@/v1/screens/wizard/StationInfoEdit').default,
  'pages/station/components/OrgListSelect': () => require('@/v1/screens/wizard/OrgListSelect').default,
} satisfies PageTable;
