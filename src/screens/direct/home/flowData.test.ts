import { flowDataOf, flowFields } from './flowData';

const hybrid = { sn: 'A110240000130045', deviceRole: 0, antiRefluxState: 1 };
const master = { ...hybrid, deviceRole: 2 };
const gridTied = { sn: 'A100240000312045', deviceRole: 0, antiRefluxState: 1 };
const unlimited = { ...gridTied, antiRefluxState: 0 };

/** "pv 3.20 1, …": each node with its text and the sign of its direction. */
function flowOf(device: typeof hybrid, values: Record<string, string | number | null>) {
  const data = flowDataOf(device, values);
  return data?.showNodeArr
    .map((name) => `${name.replace('Node', '')} ${data[name]?.viewData} ${Math.sign(data[name]!.originData)}`)
    .join(', ');
}

test.each([
  [
    'a sunny day',
    hybrid,
    { PpvInput: '3.20', Battery_P: '-1.00', PmeterTotal: '0.70' },
    'pv 3.20 1, meter 0.70 1, load 1.50 1, battery 1.00 -1',
  ],
  [
    'exact sums',
    hybrid,
    { PpvInput: '0.10', Battery_P: '0.20', PmeterTotal: '0.30' },
    'pv 0.10 1, meter 0.30 1, load 0.00 0, battery 0.20 1',
  ],
  [
    'the sums of a parallel system',
    master,
    { PpvInput: '9', PpvInput_host: '0.00', Battery_P_host: '2.00', PmeterTotal: '-1.50' },
    'pv 0.00 0, meter 1.50 -1, load 3.50 1, battery 2.00 1',
  ],
  [
    'what is refused or missing',
    hybrid,
    { PpvInput: '3.20', PmeterTotal: null },
    'pv 3.20 1, meter null 0, load null 0, battery null 0',
  ],
  [
    'no battery',
    hybrid,
    { PpvInput: '3.20', Battery_P: '0.00', PmeterTotal: '0.70', batteryMode: 196608 },
    'pv 3.20 1, meter 0.70 1, load 2.50 1',
  ],
  ['an export limit', gridTied, { Pac: '5.00', PmeterTotal: '-0.25' }, 'pv 5.00 1, meter 0.25 -1, load 5.25 1'],
  ['no export limit', unlimited, { Pac: '5.00', PmeterTotal: '0.00' }, 'pv null 1, meter null 1'],
  ['night', unlimited, { Pac: '0.00' }, 'pv null 0, meter null 0'],
  ['a follower', { ...hybrid, deviceRole: 1 }, {}, undefined],
  ['no inverter', { ...hybrid, sn: 'A1L02401001000A6' }, {}, undefined],
])('%s', (_, device, values, flow) => {
  expect(flowOf(device, values)).toBe(flow);
});

test('an empty battery is no unknown one', () => {
  const socOf = (SOC?: string | null) => flowDataOf(hybrid, { SOC: SOC ?? null })?.soc;
  expect([socOf('0.00'), socOf('64.50'), socOf(null)]).toEqual([0, 64.5, null]);
});

test('only what is shown is asked for', () => {
  expect(flowFields(master)).toEqual(['PpvInput_host', 'PmeterTotal', 'Battery_P_host', 'SOC', 'batteryMode']);
  expect(flowFields(gridTied)).toEqual(['Pac', 'PmeterTotal']);
  expect(flowFields({ ...hybrid, deviceRole: 1 })).toEqual([]);
});
