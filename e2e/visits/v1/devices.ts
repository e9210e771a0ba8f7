/*
 * Lists visits to the v1 device routes, plus one to the filter page with a sample of each field
 * type it is given. Two of the keys differ only in the case of one letter: realtime gets the
 * inverter and names no visitor, realTime gets the collector and runs as installer.
 */
import { stationIds } from '../../../simulator/plant/seedStations';
import type { v1DevicesPages } from '../../../src/navigation/pages/v1/devices';
import type { VisitsOf } from '../VisitsOf';

/**
 * Serves the realtime, history and warn visits.
 */
const inverter = { id: 'dev-1005', deviceSn: 'A110240000330045', deviceType: 2, masterOrSlave: 2 };
/**
 * Serves realTime and subDeviceList, both as installer.
 */
const collector = { id: 'dev-1016', deviceSn: 'A1L0240000400006', deviceType: 5 };

/**
 * In the filter visit, the keys of defaultSelectIds are typeIds from dataSource. So warnStatus 1
 * stands for the row 'Open', and time gives a first date and leaves the second unset. The station
 * and name fields have no default.
 */
export const v1DevicesVisits: VisitsOf<typeof v1DevicesPages> = {
  '/pages/station/stationDetails/deviceList': {
    params: { stationInfo: { stationId: stationIds.farm, stationName: 'Hill Farm' } },
  },
  '/pages/station/edit/editDevice': {
    params: {
      deviceInfo: { id: 'dev-1002', deviceSn: 'A1M0240000231006', deviceName: 'Grid meter', installPosition: 2 },
    },
  },
  '/pages/station/deviceDetails/realtime': { params: { deviceInfo: inverter } },
  '/pages/station/deviceDetails/realTime': { as: 'installer', params: { deviceInfo: collector } },
  '/pages/station/deviceDetails/history': { params: { deviceInfo: inverter } },
  '/pages/station/deviceDetails/warn': { params: { deviceInfo: inverter } },
  '/pages/station/deviceDetails/subDeviceList': { as: 'installer', params: { deviceInfo: collector } },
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
