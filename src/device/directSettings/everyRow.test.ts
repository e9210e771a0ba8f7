import { directConnect } from '@/core/session/sessionGlobals';
import { ModbusDevice } from '../../../simulator/inverter/ModbusDevice';
import { RegisterBank, type RegisterSeeds } from '../../../simulator/inverter/registerBank';
import { inverterSettings } from '../../../simulator/plant/inverterSettings';
import { families } from '../identity/families';
import { modelBlocks } from '../identity/modelBlocks';
import { replyTo as mockReplyTo } from '../link/replyTo';
import type { RegisterField } from '../protocol/registerAddressMap';
import { parseProtocol, registerAt } from '../protocol/registerModel';
import { directChargePeriods } from '../settings/chargePeriods';
import { checkSetting } from '../settings/checkSetting';
import { commandsOf, refusalOf } from '../settings/commandsOf';
import { usedSwitchBits } from '../settings/customSwitchWord';
import { isSameInput } from '../settings/isSameInput';
import { sendCommands } from '../settings/sendCommands';
import { afterChange, afterReading, afterSending, noChanges, readSettings, viewOfWork } from '../settings/settingsWork';
import { settingTexts } from '../settings/settingTexts';
import type { CurrentValue, RangeText, SettingContext, SettingSection, SwitchBit } from '../settings/settingTypes';
import { timeGroupCommands } from '../settings/timeGroupForm';
import { groupFields, groupsOf } from '../settings/timeGroups';
import { valueRange } from '../settings/valueRange';
import { directSource } from './directSource';
import { groupConfig } from './groupConfig';
import { type DirectSettingCode, settingMap } from './settingMap';

/** What happens to a write: nothing, or from the given frame on it is refused, not heard, or taken without an answer. */
type Fault = 'none' | 'refused' | 'unheard' | 'unanswered';

const mockInverter = { device: undefined as unknown as ModbusDevice, fault: 'none' as Fault, goodFrames: 0 };

jest.mock('../link/cloudRelay', () => ({}));
jest.mock('@/core/fetch/pause', () => ({ pause: async () => {} }));
jest.mock('../link/askRegisters', () => ({
  async askRegisters(frame: Uint8Array) {
    let answer = new Uint8Array();
    const isFaulty = mockInverter.fault !== 'none' && frame[1] === 0x10 && mockInverter.goodFrames-- <= 0;
    if (isFaulty && mockInverter.fault === 'refused') return { refused: 4 };
    if (isFaulty && mockInverter.fault === 'unheard') throw new Error('no answer');
    const send = (bytes: Uint8Array) => {
      answer = Uint8Array.from(bytes);
    };
    mockInverter.device.listen({ send, cut() {} })(frame);
    if (isFaulty) throw new Error('no answer');
    return mockReplyTo(frame)(answer);
  },
}));

const { gridControll, ...groups } = groupConfig;
const { wifiControll, dieselParams, ...pages } = { ...groups, ...gridControll };
type Sections = readonly SettingSection<DirectSettingCode>[];

/** Another device than the simulator's: values that an inverter came with from the field. */
const fromTheField: RegisterSeeds = {
  20004: 0,
  20012: 1,
  20014: 1,
  20085: 1,
  21028: [0, 0],
  21400: 0,
  21410: [0, 1000, 600, 300, 0, 0],
  25000: 10,
  25005: [0, 0, 129],
  25010: 100,
  25014: [0, 0, 0],
  25020: 3,
  25023: [0, 100],
  25100: 1,
  25103: 1000,
  25121: 0,
  25124: 1,
  28004: [1840, 75, 2530, 5, 1035, 10, 2760, 5, 4750, 5, 5150, 5, 4700, 5, 5200, 5],
  28101: [1, 2530],
  28108: [1000, 0, 800, 50],
  28025: [2070, 440, 2200, 0, 2400, 0, 2530, 65096],
  28035: [500, 700, 1000, 1000, 950, 900],
  50000: [257, 1],
  50003: 60,
  50006: [0, 0],
  50009: [100, 0, 0, 0],
  50013: [2, 1],
  52500: [1, 2, 1, 200, 1, 200, 1000],
};

const noBattery: [number, number] = [52500, 53069];

/** In kW, of a parallel system. */
const systemPower = 40;

/** Makes this the device in session. */
function connect(sn: string, seeds: RegisterSeeds = inverterSettings, deviceRole = 0): RegisterBank {
  Object.assign(directConnect, { sn, armVer: 6.17, dspVer: 5.32, deviceRole, httpLogin: false });
  const bank = new RegisterBank(sn, { ...seeds, 50010: deviceRole, 31320: 1000 * systemPower });
  if (sn[2] === '0') bank.refuse(...noBattery);
  mockInverter.device = new ModbusDevice(bank);
  return bank;
}

const signal = new AbortController().signal;

const read = (sections: Sections) => readSettings(directSource(), sections, signal);

/** The choices, or both ends of a range. */
function valuesOf(code: DirectSettingCode, context: SettingContext): (string | number)[] {
  const { options, placeholder } = settingTexts(settingMap[code], context);
  const choices = options.map(({ value }) => value);
  if (choices.length) return choices.length > 8 ? [choices[0], choices.at(-1)!] : choices;
  if (!placeholder) return [];
  const range = valueRange(placeholder as RangeText);
  const [low, high] = placeholder.slice(1, -1).split(',').map(Number);
  const first = range.holds(low) ? low : low + 10 ** -range.decimals;
  return [first, high].map((value) => value.toFixed(range.decimals));
}

/** What the register has to hold for a value as it is shown, by what is known of the register itself. */
function wordOf(
  code: DirectSettingCode,
  shown: string | number,
  { deviceRole, ratedPower = 0 }: SettingContext,
): number {
  const address = Number(parseProtocol(code));
  if (code === 'upPowerPct') return Math.round((Number(shown) / (deviceRole === 2 ? systemPower : ratedPower)) * 1000);
  if (code.toLowerCase().endsWith('time') && address >= 28004 && address < 28020) return Math.round(Number(shown) / 20);
  return Math.round(Number(shown) * Number(registerAt(address)?.gain ?? 1));
}

/** Changes each row of a page to each of its values, also the rows that appear by that, and puts choices back again. */
async function tryRows(sections: Sections, bank: RegisterBank): Promise<{ rows: Set<string>; faults: string[] }> {
  const source = directSource();
  const rows = new Set<string>();
  const faults: string[] = [];
  let reading = await read(sections);

  async function change(code: DirectSettingCode, value: string | number): Promise<boolean> {
    const work = afterChange(source, sections, afterReading(source, reading), code, value);
    const { codes, context, edits } = viewOfWork(source, sections, work);
    if (refusalOf(edits, context)) return false;
    const message = checkSetting(settingMap[code], String(value), context);
    const failed = await sendCommands(source, commandsOf(codes, edits, settingMap, context), signal);
    reading = await read(sections);
    const shown = reading.values[code] as CurrentValue;
    const bit = usedSwitchBits.indexOf(code as SwitchBit);
    const held = bit < 0 ? bank.value(Number(parseProtocol(code))) : (bank.value(25006) >> bit) & 1;
    const isRight = isSameInput(String(value), shown) && held === wordOf(code, value, context);
    if (message || failed.length || !isRight) faults.push(`${code} ${value}: ${shown}, ${held} ${failed} ${message}`);
    return true;
  }

  async function tryNewRows(): Promise<void> {
    const { codes, context } = viewOfWork(source, sections, afterReading(source, reading));
    for (const code of codes.filter((each) => !rows.has(each))) {
      rows.add(code);
      const first = reading.values[code] as string | number;
      // A page asks for what has to be entered first.
      const isUnset = first === '--';
      if (parseProtocol(code) && !isUnset && checkSetting(settingMap[code], String(first ?? ''), context, false)) {
        faults.push(`${code} shows ${first}`);
      }
      const values = valuesOf(code, context);
      for (const value of values) {
        if ((await change(code, value)) && typeof value === 'number') await tryNewRows();
      }
      if (typeof values[0] === 'number') await change(code, first);
    }
  }
  await tryNewRows();
  return { rows, faults };
}

/** One of each family, and what else has pages of its own. */
const inverters: Record<string, string> = {
  'series 20 Plus': 'A100240200520015',
  'second generation': '5110240000130045',
};
for (const [, brand, series, models] of modelBlocks) {
  const type = /hybrid$/i.test(families[series].kind) ? 1 : 0;
  inverters[`series ${series}`] ??= `${brand[0]}1${type}02400001${series}${brand[1]}${Object.keys(models).at(-1)}5`;
}

/** What was asked for and written since the last time: "address/count", and what was written there. */
function frames(): string {
  const asked = mockInverter.device.requests.splice(0).map((request) => {
    const [, code, ...rest] = (request.match(/[0-9a-f]{2}/gi) ?? []).map((byte) => Number.parseInt(byte, 16));
    const word = (at: number) => rest[at] * 256 + rest[at + 1];
    const words = Array.from({ length: word(2) }, (_, i) => word(5 + 2 * i));
    return code === 3 ? `${word(0)}/${word(2)}` : `${word(0)}=${words}`;
  });
  return asked.join(' ');
}

const { 'series 30': storage, 'series 20 Plus': plus } = inverters;

test.each([
  ['basicControll', storage, '25000/1 25005/1 25124/1 50000/1 50010/1 52500/7'],
  ['communication', plus, '20012/1 20014/1'],
  ['powerControllQ7ZDPlus', plus, '25010/1 25100/1 25103/1 31320/2 50010/1'],
  ['featureControllQ7ZDPlus', plus, '20085/1 21028/1'],
  ['featureControllGrid', plus, '21028/1'],
  ['customSwitch', storage, '25006/2 25024/1'],
  ['powerControll', storage, '21029/1 21203/1 21400/1 21410/6 25010/1 25015/2 25100/1 25103/1 31320/2 50007/1 50009/2'],
  ['protection', storage, '25000/1 28004/16 28101/2'],
  ['controller', storage, '25000/1 25121/1 28025/8 28035/6 28108/4'],
  ['featureControll', storage, '20085/1 21028/1 25014/1 25020/1 25023/1 50001/1 50003/1 50006/1 50010/2 50013/2'],
  ['paramControll', storage, '25100/1 25103/1 25124/1 31320/2 50000/1 50007/1 50009/2 52500/7'],
] as const)('%s asks only for what it needs, in few frames', async (page, sn, expected) => {
  connect(sn);
  await read(pages[page]);
  expect(frames()).toBe(expected);
});

test('a charge period is read with all others and written as a whole, without its switch', async () => {
  connect(storage);
  const source = directSource();
  const { values } = await source.read(groupFields(directChargePeriods), signal);
  expect(frames()).toBe('53006/43');
  const shown = { chargeType3: 2, chargePowerLimit3: 600, startTime3: 3072, endTime3: 3584 };
  const changed = Object.entries(shown).map(([field, value]) => ({ field: field as RegisterField, value }));
  const groups = groupsOf(directChargePeriods, { ...values, daySelection3: 127 });
  expect(await sendCommands(source, timeGroupCommands(directChargePeriods, 3, changed, groups), signal)).toEqual([]);
  expect(frames()).toBe('53021=2,0,65535,600,127,3072,3584');
});

const covered = new Set<string>();

test.each(Object.entries(inverters))('each row of %s takes and shows each of its values', async (_name, sn) => {
  const faults: string[] = [];
  const roles = sn[2] === '1' ? [0, 1, 2] : [0];
  for (const [name, sections] of Object.entries(pages)) {
    for (const role of roles) {
      const result = await tryRows(sections, connect(sn, role ? inverterSettings : fromTheField, role));
      for (const row of result.rows) covered.add(row);
      faults.push(...result.faults.map((fault) => `${name}, role ${role}: ${fault}`));
    }
  }
  expect(faults).toEqual([]);
});

test('every row is on some device', () => {
  const all = Object.values<Sections>(pages).flatMap((sections) => sections.flatMap(({ options }) => options));
  expect(all.filter((code) => !covered.has(code as string))).toEqual([]);
});

/** The same numbers in each run, from 0 to below the bound. */
function dice(seed: number) {
  let state = seed;
  return (bound: number) => {
    state = (state * 1103515245 + 12345) % 2 ** 31;
    return Math.floor((state / 2 ** 31) * bound);
  };
}

/**
 * Changes this and that, puts it back, and confirms, while writes are refused or answers lost. Whenever all is confirmed
 * or nothing is left to be, the device has to hold what the page shows.
 */
async function wander(sections: Sections, seed: number): Promise<string[]> {
  const source = directSource();
  const roll = dice(seed);
  const firstValues = (await read(sections)).values;
  let work = afterReading(source, await read(sections));
  const story: string[] = [];

  for (let step = 0; step < 60; step += 1) {
    const { codes, context, edits } = viewOfWork(source, sections, work);
    if (!codes.length) return [];
    const code = codes[roll(codes.length)];
    const typed = { wifiName: ['Home', 'Guest'], wifiPassword: [`for ${context.current('wifiName')}`] }[code as string];
    const first = firstValues[code] as string | number | null;
    const values = typed ?? [...valuesOf(code, context), ...(first === null || first === undefined ? [] : [first])];
    if (roll(3) && values.length) {
      const value = values[roll(values.length)];
      work = afterChange(source, sections, work, code, value);
      story.push(`${code} ${value}`);
      continue;
    }

    const isWrong = codes.some((each) => checkSetting(settingMap[each], String(context.current(each) ?? ''), context));
    if (refusalOf(edits, context) || isWrong) {
      work = { ...work, ...noChanges };
      story.push('dropped');
      continue;
    }
    const fault = (['none', 'none', 'refused', 'unheard', 'unanswered'] as const)[roll(5)];
    Object.assign(mockInverter, { fault, goodFrames: roll(3) });
    const commands = commandsOf(codes, edits, settingMap, context, work.unsure);
    const failed = commands.length ? await sendCommands(source, commands, signal) : [];
    mockInverter.fault = 'none';
    work = afterSending(work, edits, failed);
    story.push(`confirmed: ${fault} ${failed}`);

    const held = await read(sections);
    if (!failed.length) {
      const after = viewOfWork(source, sections, afterReading(source, held));
      const faults = after.codes.filter((each) => {
        const [shown, now] = [context.current(each), held.values[each] as CurrentValue];
        const { options, showOnly } = settingTexts(settingMap[each], after.context);
        const isChoice =
          settingMap[each].type !== 'picker' || options.some(({ value }) => isSameInput(String(value), now));
        return codes.includes(each) && !showOnly && (!isSameInput(String(shown ?? ''), now) || !isChoice);
      });
      const { wifiName, wifiPassword } = held.values;
      if (wifiPassword && wifiPassword !== `for ${wifiName}`) faults.push('wifiPassword');
      if (faults.length) return [`${faults}: ${story.join(', ')}`];
    }
    // Now and then somebody goes on before the device has been read again.
    if (roll(2)) work = afterReading(source, held, work);
  }
  return [];
}

test.each(Object.entries(inverters))('%s holds what the page shows, whatever was lost or taken back', async (_, sn) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const faults: string[] = [];
  for (const [name, sections] of Object.entries({ ...pages, wifiControll, dieselParams })) {
    for (let seed = 1; seed <= 5; seed += 1) {
      connect(sn);
      faults.push(...(await wander(sections, seed)).map((fault) => `${name}: ${fault}`));
    }
  }
  expect(faults).toEqual([]);
});
