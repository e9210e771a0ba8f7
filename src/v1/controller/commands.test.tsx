import { switchLanguage } from '@/core/i18n/i18nCore';
import { afterChange, type CommandRules, type CommandState, factsOf, getEditCommandList } from './commands';
import type { SettingConfigItem } from './types';
import { checkedValue, dealIntOrFloatData, formatValueMethod } from './valueRules';

beforeAll(() => switchLanguage('en'));

const rule = (fields: object) => JSON.stringify(fields);
const range = (desc: string) => `Value range: ${desc}`;
const whole = 'Enter a whole number';
const upTo100 = rule({ min: 0, max: 100, desc: '[0-100]' });
const multi = rule({
  desc: 'two',
  multiRule: [{ min: 0, max: 10 }, { min: 20, max: 30, minReach: true }, { max: 50 }],
});

test.each<[SettingConfigItem['settingValueType'], string | null, unknown, string]>([
  ['float', null, '', ''],
  ['float', upTo100, 100, ''],
  ['float', upTo100, '100.5', range('[0-100]')],
  ['float', upTo100, -1, range('[0-100]')],
  ['float', upTo100, '', range('[0-100]')],
  ['float', upTo100, 'abc', range('[0-100]')],
  ['float', rule({ desc: '>= 0' }), -0.1, range('>= 0')],
  ['int', upTo100, '5.0', whole],
  ['int', upTo100, '500.5', whole],
  ['float', multi, 0, range('two')],
  ['float', multi, 0.1, ''],
  ['float', multi, 10, ''],
  ['float', multi, 15, range('two')],
  ['float', multi, 20, ''],
  ['float', multi, 30, ''],
  ['float', multi, 45, range('two')],
])('%s with the rule %s: %s', (settingValueType, settingValueRule, value, message) => {
  expect(checkedValue({ settingValueType, settingValueRule, value })).toBe(message);
});

test.each([
  [2, '3', '3.00'],
  [2, '2.345', '2.35'],
  [2, '1,005', '1.01'],
  [0, '2.345', '2.345'],
  [1, 'abc', 'abc'],
  [1, '', ''],
])('with %s decimals "%s" becomes "%s"', (presion, typed, text) => {
  expect(formatValueMethod(rule({ presion }), typed)).toBe(text);
});

test.each<[SettingConfigItem['settingValueType'], unknown, string, number, string]>([
  ['int', 65535, '1', 0, ''],
  ['int', 65534, '1', 0, '65534'],
  ['int', 1234, '10', 0, '123'],
  ['int', 255, '10', 0, '26'],
  ['int', -255, '10', 0, '-26'],
  ['float', 1234, '10', 0, '123.4'],
  ['float', 65535, '10', 0, '6553.5'],
  ['BigDecimal', 255, '10', 2, '25.50'],
  ['float', null, '10', 1, ''],
  ['float', undefined, '10', 1, ''],
])(
  '%s: the device holds %s, divided by %s with %s decimals',
  (settingValueType, raw, settingShowCoeff, presion, value) => {
    const item = { settingValueType, settingShowCoeff, settingValueRule: rule({ presion, min: -100 }) };
    expect(dealIntOrFloatData(raw, item).value).toBe(value);
  },
);

const item = (settingCode: string, fields: Partial<SettingConfigItem> = {}): SettingConfigItem => ({
  settingCode,
  settingValueType: 'float',
  settingShowCoeff: '10',
  settable: true,
  ...fields,
});
const select = { settingValueType: 'select', settingValueDesc: 'list' } as const;
const items = [
  item('enable', { settingValueType: 'boolean' }),
  item('limit', { preJudgment: 'enable', settingValueRule: rule({ min: 0, max: 90, presion: 1, desc: '[0-90]' }) }),
  item('delay', { preJudgment: 'limit', settingValueType: 'int', settingShowCoeff: '1' }),
  item('count', { settingValueType: 'int', settingValueRule: rule({ max: 90 }) }),
  item('free'),
  item('broken', { settingValueRule: '{min: 1' }),
  item('mode', select),
  item('onoffsetting', select),
  item('qureactive1', { preJudgment: 'mode' }),
  item('autoTest', { settingValueType: 'custom' }),
  item('gridmaximumcapacityset', { preJudgment: 'hybirdworkmode' }),
];
const catalogue = {
  settingMap: Object.fromEntries(items.map((each) => [each.settingCode, each])),
  list: [
    { code: 3, name: 'Curve' },
    { code: 4, name: 'Q(U)' },
  ],
};
const held = { enable: 1, limit: 500, delay: 60, free: 125, broken: 10, mode: 3, qureactive1: 5 };

function work(rules: Partial<CommandRules> = {}, values: object = held) {
  const all = { codes: [], ...rules };
  let state: CommandState = { catalogue, values: values as CommandState['values'], edits: {} };
  return {
    change: (code: string, value: string) => {
      state = { ...state, edits: afterChange(state, all, code, value) };
    },
    facts: (code: string) => factsOf(state, all, code),
    sent: () =>
      getEditCommandList(state, all).map(({ settingCode, value, valueName }) => [settingCode, value, valueName]),
  };
}

test.each([
  ['limit', '50,04', []],
  ['limit', '50.06', [['limit', '50.1']]],
  ['limit', '90.1', []],
  ['limit', '1,000', []],
  ['limit', '', []],
  ['limit', '1e1', []],
  ['free', '12.50', []],
  ['free', '', []],
  ['free', 'abc', []],
  ['free', '13,25', [['free', '13.25']]],
  ['free', '13,255', [['free', '13.255']]],
  ['free', '+5', [['free', '5']]],
  ['free', '5.', [['free', '5']]],
  ['free', '.5', [['free', '0.5']]],
  ['free', '-0.0', [['free', '0']]],
  ['limit', '-0.04', [['limit', '0.0']]],
  ['delay', '007', [['delay', '7']]],
  ['count', '7.', []],
  ['count', '+7', [['count', '7']]],
  ['delay', '1.000', []],
  ['delay', '60', []],
  ['delay', '61', [['delay', '61']]],
  ['enable', '0', [['enable', 0]]],
  ['mode', '3', []],
  ['mode', '4', [['mode', 4, 'Q(U)']]],
])('"%s" typed as "%s" sends %j', (code, typed, sent) => {
  const { change, sent: list } = work();
  change(code, typed);
  expect(list()).toEqual(sent.map(([name, value, valueName]) => [name, value, valueName]));
});

test('a wrong value takes the place of a right one; what is hidden is never sent and comes back as the device has it', () => {
  const { change, facts, sent } = work();
  change('limit', '60');
  change('free', '1');
  change('limit', '600');
  expect(facts('limit')).toMatchObject({ value: '600', message: range('[0-90]') });
  expect(sent()).toEqual([['free', '1', undefined]]);

  change('limit', '60');
  change('delay', '5');
  change('enable', '0');
  expect([facts('limit'), facts('delay')]).toEqual([undefined, undefined]);
  expect(sent()).toEqual([
    ['free', '1', undefined],
    ['enable', 0, undefined],
  ]);
  change('enable', '1');
  expect(facts('limit')?.value).toBe('50.0');
});

test('a switch is on whether the device tells a number or a text', () => {
  const shown = [1, '1', 0, '0', null, undefined].map((enable) => work({}, { enable }).facts('enable')?.value);
  expect(shown).toEqual(['1', '1', '0', '0', '0', '']);
});

test('what may be meant for a thousand is told so, whatever range the setting has', () => {
  const { change, facts } = work();
  change('limit', '1,000');
  change('delay', '1.000');
  expect(['limit', 'delay'].map((code) => facts(code)?.message)).toEqual(['Decimal places: at most 1', whole]);
});

test('where hidden changes are kept they are not sent, and come back with their setting', () => {
  const { change, facts, sent } = work({ keepsHidden: true });
  change('limit', '60');
  change('enable', '0');
  expect([facts('limit'), sent()]).toEqual([undefined, [['enable', 0, undefined]]]);
  change('enable', '1');
  expect([facts('limit')?.value, sent()]).toEqual(['60', [['limit', '60.0', undefined]]]);
});

test('a setting that is not known can be written in any case, one with a rule that cannot be read in none', () => {
  const { change, facts, sent } = work({}, { ...held, enable: undefined, free: undefined });
  change('enable', '0');
  expect(sent()).toEqual([['enable', 0, undefined]]);
  expect(facts('free')?.value).toBe('');
  expect(facts('broken')).toMatchObject({ value: '1', isFixed: true, message: '' });
});

test('a setting with a page of its own is not changed in a row', () => {
  const { facts } = work();
  expect([facts('onoffsetting')?.isFixed, facts('mode')?.isFixed]).toEqual([true, false]);
});

test('what shows a setting: the value of another one, the wizard, the device itself', () => {
  const { change, facts } = work();
  expect(facts('qureactive1')).toBeUndefined();
  change('mode', '4');
  expect(facts('qureactive1')).toBeDefined();

  const isTested = (more: object) =>
    !!work({}, { deviceType: 2, safetycountry: 24, supportAutoTest: true, ...more }).facts('autoTest');
  expect([isTested({}), isTested({ safetycountry: 16 }), isTested({ deviceType: 1 })]).toEqual([true, false, false]);

  const isOffered = (hybirdworkmode: string, peakloadshiftswitch: number) =>
    !!work({ isWizard: true }, { hybirdworkmode, peakloadshiftswitch }).facts('gridmaximumcapacityset');
  expect([isOffered('1#1', 1), isOffered('1#1', 0), isOffered('2', 1)]).toEqual([true, false, false]);
});

test('a page may couple settings and judge them together', () => {
  const { change, facts, sent } = work({
    couple: (code, value) => (code === 'enable' && value === '0' ? { free: '0' } : undefined),
    check: (code, textOf) =>
      code === 'free' && Number(textOf('free')) > Number(textOf('limit')) ? 'sixMax' : undefined,
  });
  change('free', '51');
  expect(facts('free')?.message).toContain('6');
  expect(sent()).toEqual([]);
  change('enable', '0');
  expect(sent()).toEqual([
    ['free', '0', undefined],
    ['enable', 0, undefined],
  ]);
});
