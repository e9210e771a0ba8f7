/*
 * Translates between the registers in which an inverter keeps its periods of the day and the
 * legacy interface's words for them. There are two kinds, charge periods and load times, each
 * described by a Kind that the other functions work from. slotValues reads all periods out of a
 * register bank; slotOrders makes the writes for one period. Periods count from 1, and one bit of
 * a shared enable register per period says whether it is on.
 */
import { timeOfWord } from '@/device/capabilities/timeWords';
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import { chargePeriods } from '@/device/settings/chargePeriods';
import { loadTimes } from '@/device/settings/loadTimes';
import type { SettingCode, SettingContext, SettingDefinition } from '@/device/settings/settingTypes';
import type { TimeGroupForm } from '@/device/settings/timeGroupForm';
import { fieldOf, type GroupField } from '@/device/settings/timeGroups';
import { toRegister } from '@/device/settings/toRegister';
import type { RegisterBank } from '../../inverter/registerBank';
import { type LazyOrder, orderAt } from './orderAt';

/** The periods of the day that an inverter keeps, in the words of the legacy interface. */
interface Kind {
  form: TimeGroupForm;
  /** Under which the device confirms that a period is on or off. */
  flag: string;
  /** Registers without their number, by legacy code. */
  fields: Readonly<Record<string, GroupField>>;
}

const charge: Kind = {
  form: chargePeriods as unknown as TimeGroupForm,
  flag: 'CycleEnableFlag',
  fields: {
    starttime: 'startTime',
    endtime: 'endTime',
    chargedischargeselection: 'chargeType',
    chargingmodeselection: 'chargeModeType',
    powerlimitation: 'chargePowerLimit',
  },
};
const load: Kind = {
  form: loadTimes as unknown as TimeGroupForm,
  flag: 'TimeGroupEnableSwitch',
  fields: { lmStartTime: 'TimeGroupStartTime', lmEndTime: 'TimeGroupEndTime' },
};

export const chargeCodes = Object.keys(charge.fields);

/**
 * Undefined for a code that the kind does not know; slotOrders relies on this to write nothing for
 * it.
 */
const settingOf = ({ form, fields }: Kind, code: string, number: number) =>
  fields[code] && (form.settingsOf(number)[fieldOf(fields[code], number) as SettingCode] as SettingDefinition);

/** What a period says of itself, by legacy code. */
export const slotSettings = [charge, load].flatMap((kind) =>
  Object.keys(kind.fields).map((code): [string, SettingDefinition] => [code, settingOf(kind, code, 1)]),
);

const addressOf = (name: GroupField, number: number) => Number(registerAddressMap[fieldOf(name, number)]);

/**
 * Bit 0 of the word belongs to period 1: a word of 5, binary 101, means that periods 1 and 3 are
 * on.
 */
function held(bank: RegisterBank, kind: Kind) {
  const word = bank.value(Number(registerAddressMap[kind.form.enable]));
  return Array.from({ length: kind.form.count }, (_, index) => {
    const id = index + 1;
    // A period that is off tells nothing of its registers, which may still hold old values.
    if (!((word >> index) & 1)) return { id, enable: false };
    const values = Object.entries(kind.fields).map(([code, name]) => {
      const raw = bank.value(addressOf(name, id));
      return [code, settingOf(kind, code, id).type === 'datePicker' ? timeOfWord(raw) : raw];
    });
    return { id, enable: true, ...Object.fromEntries(values) };
  });
}

/**
 * A charge period that is off becomes null but keeps its place in the list, whereas a load time
 * that is off stays as an object with its id.
 */
export const slotValues = (bank: RegisterBank) => ({
  cycleenableflag: bank.value(Number(registerAddressMap.cycleEnableFlag)),
  ChargeDischargeList: held(bank, charge).map((slot) => (slot.enable ? slot : null)),
  LoadManagerTimeArray: held(bank, load),
});

interface Body {
  timeArrayId: number;
  timeArrayParam: boolean;
  sendSettingItemList: readonly { settingCode: string; value: string }[];
}

/** Saves a period and switches it on, or switches it off. */
export function slotOrders(
  { bank, context }: { bank: RegisterBank; context: SettingContext },
  { timeArrayId: number, timeArrayParam, sendSettingItemList }: Body,
  isDelete = false,
): LazyOrder[] {
  const kind = timeArrayParam ? charge : load;
  const { form, fields, flag } = kind;
  const enable = Number(registerAddressMap[form.enable]);
  // Period 3 has bit 4.
  const bit = 2 ** (number - 1);
  // The other periods share this register, so their bits are kept: with 5 in it, switching on
  // period 2 writes 7 and switching off period 1 writes 4. The bank is read when the order is made
  // and not before, so that changes made in between are not undone.
  const turn: LazyOrder = [
    flag,
    () => orderAt(enable, isDelete ? bank.value(enable) & ~bit : bank.value(enable) | bit),
  ];
  // Switching off clears the bit alone; times and limits stay in their registers.
  if (isDelete) return [turn];
  const sent = sendSettingItemList.map(({ settingCode, value }): LazyOrder => {
    const setting = settingOf(kind, settingCode, number);
    // NaN makes orderAt return no order, so an empty value is not written as 0.
    const raw = setting && value !== '' ? Number(toRegister(setting, value, context)) : Number.NaN;
    return [settingCode, () => (setting ? orderAt(addressOf(fields[settingCode], number), raw) : undefined)];
  });
  const names = sendSettingItemList.map(({ settingCode }) => fields[settingCode]);
  // Fields that the form does not show get its fixed values, except those that were sent, which
  // would otherwise be overwritten.
  const rest = Object.entries(form.unshown)
    .filter(([name]) => !names.includes(name as GroupField))
    .map(([name, raw]): LazyOrder => [name, () => orderAt(addressOf(name as GroupField, number), raw)]);
  // The switch stands last, after the fields of the period that it turns on.
  return [...sent, ...rest, turn];
}
