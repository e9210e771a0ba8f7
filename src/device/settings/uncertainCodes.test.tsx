import type { WriteOutcomes } from '../link/directFields';
import { uncertainCodes, writeCommands } from './uncertainCodes';

const write = (code: 'LoadControlMode' | 'quickSwitch', output: 'written' | 'refused') =>
  writeCommands(
    {
      key: 'device',
      read: async () => ({ values: {} }),
      write: async () => ({ [code]: 'written', Do1Value: output }) as WriteOutcomes,
    },
    [
      { field: code, value: 1, lines: [{ code, title: code, value: '1' }] },
      { field: 'Do1Value', value: 1 },
    ],
    new AbortController().signal,
  );

test('an output that went to another use is not fetched back for what was not put into force', async () => {
  await write('LoadControlMode', 'refused');
  expect(uncertainCodes({ key: 'device' })).toEqual(['LoadControlMode']);
  await write('quickSwitch', 'written');
  expect(uncertainCodes({ key: 'device' })).toEqual([]);
});
