import type { IdV1 } from './records';

export interface V1WizardParams {
  '/pages/siteWizard/addStation': undefined;
  '/pages/siteWizard/addDevice': { isRefresh?: boolean } | undefined;
  '/pages/siteWizard/batchAddDevices': { querySn: string };
  '/pages/siteWizard/deviceListAdded': undefined;
  '/pages/siteWizard/firmwareRemind': undefined;
  '/pages/siteWizard/selectStation': undefined;
  '/pages/siteWizard/stationSelect': { stationId?: IdV1 } | undefined;
  '/pages/siteWizard/qrcode': undefined;
  'pages/station/components/OrgListSelect': { distributorCode?: string; isSetting?: boolean } | undefined;
  '/pages/station/stationDetails/stationInfoEdit': {
    stationInfo: { id: IdV1 };
    previousRoute?: string;
    canSave?: boolean;
  };
}
