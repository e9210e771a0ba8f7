import { upgradeQuery } from './upgradeQuery';

test.each([
  [{}, { upgradeStatus: [], deviceType: [], createTime: '', endTime: '' }],
  [
    { upgradeStatus: [0, 1, 2, 4], time: [undefined, '2025-06-10'] },
    { upgradeStatus: [0, 1, 2, 4], createTime: '', endTime: '2025-06-10' },
  ],
])('%j', (choice, query) => {
  expect(upgradeQuery(choice, 'A1')).toMatchObject({ ...query, snOrName: 'A1' });
});
