import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { settingMap as directSettings } from '../directSettings/settingMap';
import { checkSetting } from './checkSetting';
import { settingMap as cloudSettings } from './settingMap';
import { forDevice } from './settingTexts';
import type { NumberSetting, SettingContext, SettingDefinition } from './settingTypes';
import { toRegister } from './toRegister';
import { toShown } from './toShown';

const read: Record<string, number | string> = {
  safetySetting: 12,
  cpmaxchargepower: 22,
  acchargerdevicesn: 'A1A0240000100051',
};

const contextOf = (link: SettingContext['link']): SettingContext => ({
  sn: 'A110240000130041',
  link,
  deviceType: InverterTypeEnum.STORAGE_INVERTER,
  deviceRole: 0,
  ratedPower: 10,
  capacity: 10000,
  arm: 6,
  dsp: 4,
  current: (code) => read[code],
  read: (code) => read[code],
});

type Row = [name: string, setting: NumberSetting, context: SettingContext];

const numbersOf = (link: SettingContext['link'], table: Record<string, SettingDefinition>): Row[] =>
  Object.entries(table).flatMap(([code, setting]): Row[] =>
    'settingValueCoeff' in setting && setting.settingValueDesc ? [[`${link} ${code}`, setting, contextOf(link)]] : [],
  );

const numbers = [...numbersOf('cloud', cloudSettings), ...numbersOf('direct', directSettings)];

/** Some 300 values from bound to bound, in the smallest steps that the range allows where there are fewer. */
function valuesOf(low: number, high: number, decimals: number, step: number): string[] {
  const unit = 10 ** -decimals;
  const steps = Math.round((high - low) / unit / step);
  const stride = Math.max(1, Math.floor(steps / 300));
  const values: string[] = [];
  for (let i = 0; i <= steps; i += stride) values.push((low + i * step * unit).toFixed(decimals));
  return [...values, high.toFixed(decimals)];
}

test('both tables are covered', () => {
  expect(numbers.length).toBeGreaterThan(150);
});

test.each(numbers)('%s comes back as it was written and refuses what does not fit', (_name, setting, context) => {
  const range = forDevice(setting.settingValueDesc, context);
  const [low, high] = range.slice(1, -1).split(',').map(Number);
  const decimals = range.slice(1).split(',')[0].split('.')[1]?.length ?? 0;
  const unit = 10 ** -decimals;
  const first = range.startsWith('(') ? low + unit : low;
  // The device counts trip times in periods of 20 ms.
  const step = setting.conversion === 'protectionPeriods' ? 20 : 1;

  const changed = valuesOf(first, high, decimals, step).filter((shown) => {
    const register = toRegister(setting, shown, context);
    const isWhole = Number.isInteger(register) && Math.abs(Number(register)) < 2 ** 32;
    return (
      !isWhole || String(toShown(setting, Number(register), context)) !== shown || checkSetting(setting, shown, context)
    );
  });
  expect(changed).toEqual([]);

  const outside = [(first - unit).toFixed(decimals), (high + unit).toFixed(decimals), '', 'abc', '1e3', '--'];
  for (const text of outside) {
    const message = checkSetting(setting, text, context) ?? [];
    const bounds = /^(: )?[[(]?(-?[\d.]+)(?:, ?|-)(-?[\d.]+)[\])]?$/.exec(String(message.at(-1)));
    expect([text, message[0], Number(bounds?.[2]), Number(bounds?.[3])]).toEqual([
      text,
      setting.rangeStyle === 'bare' ? range : 'directConnection.basicParams.range',
      low,
      high,
    ]);
  }

  const middle = ((first + high) / 2).toFixed(decimals);
  const [message] = checkSetting(setting, decimals ? `${middle}1` : `${middle}.5`, context) ?? [];
  const tooFine =
    context.link === 'cloud'
      ? { key: 'reserveDecimalPlaces', xxx: String(decimals) }
      : 'directConnection.pleaseReserve';
  expect(message).toEqual(decimals ? tooFine : 'directConnection.pleaseEnterInteger');
});
