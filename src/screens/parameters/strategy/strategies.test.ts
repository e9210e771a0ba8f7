import { strategiesFor } from './strategies';

test.each([
  [257, false, 'selfConsumption', 3],
  [1024, false, 'timeOfUse', 3],
  [258, false, 'selfDefined', 4],
  [258, true, 'intelligent', 4],
  [257, true, 'intelligent', 3],
])('work mode %j, intelligent %j: %s of %j', (workMode, isIntelligent, current, count) => {
  const found = strategiesFor(workMode, isIntelligent);
  expect([found.current, found.strategies.length]).toEqual([current, count]);
});
