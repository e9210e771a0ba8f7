import spinner from './animations/spinner.json';
import { recolour } from './recolour';

it('colours a copy and leaves the shared animation as it is', () => {
  const before = JSON.stringify(spinner);
  const red = JSON.stringify(recolour(spinner, [1, 0, 0, 1]));
  const white = JSON.stringify(recolour(spinner, [1, 1, 1, 1]));
  expect(red).toContain('"k":[1,0,0,1]');
  expect(white).toContain('"k":[1,1,1,1]');
  expect(JSON.stringify(spinner)).toBe(before);
});
