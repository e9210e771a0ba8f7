import { searchOrgs } from './searchOrgs';

const tree = {
  id: 'root',
  name: 'Installers',
  orgCode: 'AB1',
  children: [
    { id: 'north', name: 'NORTH Branch', orgCode: 'AB7', email: 'North@example.com', children: null },
    { id: 'south', name: 'South', orgCode: 'AB8', children: [{ id: 'far', name: 'Far north', orgCode: 'X' }] },
  ],
};

it.each([
  ['nor', ['north', 'far']],
  ['AB7', ['north']],
  ['ab7', []],
  ['north@EXAMPLE.com', ['north']],
  ['north@example', []],
])('%s finds %s', (text, ids) => {
  expect(searchOrgs([tree], text).map(({ id }) => id)).toEqual(ids);
});
