import { currentStation } from './currentStation';

const home = { _id: 'a', stationName: 'Home' };
const barn = { _id: 'b', stationName: 'Barn' };

test.each([
  ['stays under its new name', [home, barn], { id: 'b', name: 'Old barn' }, { id: 'b', name: 'Barn' }],
  ['is the first when none is chosen', [home, barn], {}, { id: 'a', name: 'Home' }],
  ['is the first when the chosen one is gone', [home, barn], { id: 'c', name: 'Sold' }, { id: 'a', name: 'Home' }],
  ['is none when the owner has none', [], { id: 'c', name: 'Sold' }, {}],
])("the owner's station %s", (_, stations, present, expected) => {
  expect(currentStation(stations, present)).toEqual(expected);
});
