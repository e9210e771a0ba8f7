import { type DescribedField, registerDescriptorMap } from './registerDescriptorMap';

/** Names whose register answers under another name. */
const aliases = { PpvInput_Grid: '11016', telligenceMotionSwitch: '21039' } as const;

export type RegisterField = Exclude<DescribedField, 'SOC_RESET' | 'IntelligenceMotionSwitch'> | keyof typeof aliases;

function addressesByName(): Record<string, string> {
  const addresses: Record<string, string> = {};
  for (const [address, descriptor] of Object.entries(registerDescriptorMap)) {
    const name = descriptor.split('::')[1];
    if (name) addresses[name] = address;
  }
  delete addresses.SOC_RESET;
  delete addresses.IntelligenceMotionSwitch;
  return { ...addresses, ...aliases };
}

/**
 * Field name to first address, as five-digit text. Entries run from low to high addresses, so a name that stands at
 * two registers leads to the higher one.
 */
export const registerAddressMap = addressesByName() as Readonly<Record<RegisterField, string>>;
