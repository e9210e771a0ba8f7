import type { RouteNode } from '../routeNode';
import { screenV1, tabPageV1 } from '../routeNode';

export const v1StationsRoutes: RouteNode[] = [
  screenV1('/pages/siteWizard/stationSelect', 'selectStation'),
  screenV1('/pages/siteWizard/addStation', 'adStationTitle'),
  screenV1('/pages/siteWizard/batchAddDevices', 'toBeAdded'),
  screenV1('/pages/siteWizard/deviceListAdded', 'deviceListAdded'),
  screenV1('/pages/siteWizard/firmwareRemind', 'firmwareUpdate'),
  screenV1('/pages/siteWizard/selectStation', 'selectStation'),
  screenV1('/pages/siteWizard/addDevice', 'addDevice'),
  screenV1('/pages/siteWizard/qrcode', 'scan'),
  screenV1('/pages/station/edit/editDevice', 'editDevice'),
  screenV1('/pages/station/stationDetails/stationInfoEdit', ''),
  screenV1('pages/station/components/OrgListSelect', ''),
  screenV1('pages/station/stationDetails/shareForm', 'newShare'),
  {
    name: '/pages/station/stationDetails',
    type: 'tab',
    getId: ({ params }) => params?.stationInfo && String(params.stationInfo.stationId),
    options: { headerShown: false },
    children: [
      tabPageV1('/pages/station/stationDetails/overview', 'overview', 'icon-gailan'),
      tabPageV1('/pages/station/stationDetails/deviceList', 'device', 'icon-shebei'),
      tabPageV1('/pages/station/stationDetails/stationInfo', 'baseInfo', 'icon-xiangqing'),
    ],
  },
];
