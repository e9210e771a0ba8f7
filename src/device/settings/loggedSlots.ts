import { registerAddressMap } from '../protocol/registerAddressMap';
import { coverterCmd, type RelayBody } from './relayBody';
import { slotOf, type ToUSlot } from './timePlan';

const slotFields = [
  'toUStartTime',
  'toUEndTime',
  'toUWorkMode',
  'toUParameter3',
  'toUParameter4',
  'toUParameter5',
] as const;

/** The log's names of a slot's registers, in small letters: it writes them in more than one way. */
const addresses = new Map(slotFields.map((field) => [field.toLowerCase(), registerAddressMap[field]]));

const addressOf = (name: string) =>
  name === 'TOUParameter1' ? registerAddressMap.toUUpPower : addresses.get(name.toLowerCase());

/** A parameter that was left out is 0 in the device. */
const leftOut = coverterCmd({ toUUpPower: 0, toUParameter3: 0, toUParameter4: 0, toUParameter5: 0 });

/** The slots of a time-of-use plan as the operation log keeps them: hex texts by name. */
export const loggedSlots = (params: readonly Record<string, string>[] | null | undefined): ToUSlot[] =>
  (params ?? []).map((logged, place) => {
    const registers: RelayBody = { ...leftOut };
    for (const [name, hex] of Object.entries(logged)) {
      const address = addressOf(name);
      if (address) registers[address] = hex;
    }
    return slotOf(registers, place);
  });
