/** Figures as the server words them: two decimals, the unit in a field of its own. */

export const kilo = (value: number): string => (value / 1000).toFixed(2);

/** `{name: "5.16", nameUnit: "kW"}`; an unknown power is an empty text. */
export function power(name: string, watts: number | null): Record<string, string> {
  return { [name]: watts === null ? '' : kilo(watts), [`${name}Unit`]: 'kW' };
}

interface EnergyUnit {
  unit: string;
  size: number;
}

export function energyUnit(wattHours: number): EnergyUnit {
  return wattHours < 1_000_000 ? { unit: 'kWh', size: 1000 } : { unit: 'MWh', size: 1_000_000 };
}

export function energy(name: string, wattHours: number): Record<string, string> {
  const { unit, size } = energyUnit(wattHours);
  return { [name]: (wattHours / size).toFixed(2), [`${name}Unit`]: unit };
}

/** Cuts a sum in two so that the shown parts and the shown percentages add up to it. */
export function split(whole: number, part: number, { size }: EnergyUnit) {
  const hundredths = Math.round((whole / size) * 100);
  const first = Math.round((part / size) * 100);
  const percent = whole > 0 ? Math.round((part / whole) * 10_000) : 0;
  return {
    whole: (hundredths / 100).toFixed(2),
    part: { amount: (first / 100).toFixed(2), percent: (percent / 100).toFixed(2) },
    rest: {
      amount: ((hundredths - first) / 100).toFixed(2),
      percent: ((whole > 0 ? 10_000 - percent : 0) / 100).toFixed(2),
    },
  };
}

/** "1,234.5" */
export const grouped = (value: number): string => value.toLocaleString('en', { maximumFractionDigits: 2 });
