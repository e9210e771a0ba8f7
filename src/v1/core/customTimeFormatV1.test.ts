import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { customTimeFormatV1 } from './customTimeFormatV1';

const time = '2024-05-07 08:09:10';

test.each([
  ['HH:mm:ss dd.MM.yyyy', ['08:09:10 07.05.2024', '07.05.2024', '08:09 07.05.2024', '05.2024', '2024']],
  ['yyyy-MM-dd HH:mm:ss', ['08:09:10 2024-05-07', '2024-05-07', '08:09 2024-05-07', '2024-05', '2024']],
  ['HH:mm:ss MM/dd/yyyy', ['08:09:10 05/07/2024', '05/07/2024', '08:09 05/07/2024', '05/2024', '2024']],
  ['HH:mm:ss dd.MM.yy', ['08:09:10 07.05.2024', '07.05.2024', '08:09 07.05.2024', '05.2024', '2024']],
  [null, ['08:09:10 07.05.2024', '07.05.2024', '08:09 07.05.2024', '05.2024', '2024']],
])('times are written as in %s', (timeFormat, texts) => {
  store.dispatch(caseReducer.updateState({ orgInfo: { timeFormat: timeFormat ?? (null as never) } }));
  const written = [
    customTimeFormatV1(time),
    customTimeFormatV1(time, 'day'),
    customTimeFormatV1(Date.parse(time), 'minutes'),
    customTimeFormatV1('2024-05', 'month'),
    customTimeFormatV1('2024', 'year'),
  ];
  expect(written).toEqual(texts);
});

test.each(['', 'soon', '12345678', '0000-00-00 00:00:00', '2025-02-30', '2024-05-07 25:00:00'])(
  '"%s" is no date and comes back as it is',
  (text) => {
    store.dispatch(caseReducer.updateState({ orgInfo: {} }));
    expect(customTimeFormatV1(text, 'day')).toBe(text);
  },
);
