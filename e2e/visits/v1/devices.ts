import type { v1DevicesPages } from '../../../src/navigation/pages/v1/devices';
import type { VisitsOf } from '../VisitsOf';

export const v1DevicesVisits: VisitsOf<typeof v1DevicesPages> = {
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
