import { render, screen } from '@testing-library/react-native';
import { findingOf, type MeterFinding, type MeterRow } from '@/device/checks/meterCheck';
import { FindingView } from './FindingView';

const good = { inverterSide: 'L1', smartSide: 'L1', sensorAns: '0' };

/** The signs: how many phases are told to be right, wrong, and nothing. */
test.each<[string, MeterRow, RegExp, number[]]>([
  ['phases that look right', good, /^The phase order .* is wrong/, [1, 0, 0]],
  ['what the cloud says of it', { ...good, resultDescri: 'Turn L2' }, /^Turn L2$/, [1, 0, 0]],
  ['a transformer the wrong way round', { ...good, sensorAns: '1' }, /^The phase order/, [0, 1, 0]],
  ['a phase of which little is told', { inverterSide: 'L1', sensorAns: null }, /^The phase order/, [0, 0, 2]],
])('a wrong wiring is told above its phases: %s', (_, row, verdict, signs) => {
  const finding = findingOf({ bit0: 1, bit1: 0, bit2: 1, bit3: 1, meterCheckConfigVOS: [row] }) as MeterFinding;
  render(<FindingView finding={finding} />);
  expect(screen.getByText(verdict)).toBeOnTheScreen();
  const found = [screen.queryAllByLabelText('right'), screen.queryAllByLabelText('wrong'), screen.queryAllByText('--')];
  expect(found.map(({ length }) => length)).toEqual(signs);
});

test('the check on one page tells its finding in a word too, and directions in characters that it explains', () => {
  const rows = [good, { ...good, sensorAns: '1' }];
  render(<FindingView finding={{ kind: 'success', name: 'connectedCorrect', rows }} isPlain />);
  for (const text of [/correctly connected/, 'Inverter', 'Meter', 'CT', '+', '-', /\+ means right, - means wrong/]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});
