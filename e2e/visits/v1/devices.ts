import { stationIds } from '../../../simulator/plant/seedStations';
import type { v1DevicesPages } from '../../../src/navigation/pages/v1/devices';
import type { VisitsOf } from '../VisitsOf';

export const v1DevicesVisits: VisitsOf<typeof v1DevicesPages> = {
  '/pages/station/stationDetails/deviceList': {
    params: { stationInfo: { stationId: stationIds.farm, stationName: 'Hill Farm' } },
  },
  '/pages/station/edit/editDevice': {
    params: {
      deviceInfo: { id: 'dev-1002', deviceSn: 'A1M0240000231006', deviceName: 'Grid meter', installPosition: 2 },
    },
  },
  '/pages/filter/index': {
    params: {
      title: 'Filter',
      dataSource: [
        {
          typeId: 'warnStatus',
          typeName: 'State',
          type: 'radio',
          dataList: [
            { id: 1, name: 'Open' },
            { id: 2, name: 'Recovered' },
          ],
        },
        { typeId: 'time', typeName: 'Date', type: 'timeSelect', placeholder: ['From', 'To'] },
        { typeId: 'station', typeName: 'Station', type: 'select', dataList: [{ id: '7', name: 'Lane' }] },
        { typeId: 'name', typeName: 'Name', type: 'input', placeholder: ['Name'] },
      ],
      defaultSelectIds: { warnStatus: 1, time: ['2025-06-10', undefined] },
    },
  },
};
