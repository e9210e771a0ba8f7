import type { v1ControllerPages } from '../../../src/navigation/pages/v1/controller';
import { serials } from '../serials';
import type { VisitsOf } from '../VisitsOf';

const deviceInfo = { id: 'cellar', deviceSn: serials.hybrid, deviceName: 'Cellar', deviceType: 2 };

export const v1ControllerVisits: VisitsOf<typeof v1ControllerPages> = {
  '/pages/controller/parameterSettings': {
    as: 'installer',
    params: {
      deviceInfo,
      title: 'Battery',
      parameterKeyList: ['batteryModel', 'hybirdworkmode', 'peakloadshiftswitch', 'gridconnecteddischargedepth'],
    },
  },
};
