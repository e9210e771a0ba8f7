import { offsetOf } from './ChartView';

test('a winter day that is looked at in summer is asked for with its own offset', () => {
  jest.useFakeTimers({ now: new Date('2027-07-01T12:00:00') });
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    return this.getMonth() === 6 ? -120 : -60;
  });
  expect(offsetOf({ tab: 0, date: '2027-01-15' })).toBe(60);
  expect(offsetOf({ tab: 0, date: '2027-07-01' })).toBe(120);
  expect(offsetOf({ tab: 2, date: '2027' })).toBe(120);
});
