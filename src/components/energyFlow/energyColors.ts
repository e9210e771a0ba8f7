import { has } from '@/theme/has';
import { ink } from '@/theme/ink';

export type EnergySource = 'pv' | 'meter' | 'load' | 'batter' | 'third';

const isPlain = has('oneColorDiagrams');
const brand = '#676CC4';

const sources: Record<EnergySource, string> = {
  pv: '#61E9FF',
  meter: '#43A583',
  load: '#F67E0C',
  batter: '#71C450',
  third: '#5191DB',
};

/** The colour that an energy source has in every energy-flow diagram. */
export const strokeColor = (colorKey: EnergySource = 'pv'): string => (isPlain ? brand : sources[colorKey]);

/** The line on which the energy runs. */
export const strokeBgColor = (): string => (isPlain ? brand : '#CCC');

/** The charge of a battery, from top to bottom. */
export const batteryColor = (): readonly [string, string] => (isPlain ? [brand, '#D2625F'] : ['#92E173', '#6AB64B']);

/** Letters on top of that charge. */
export const onBatteryColor = (): string => (isPlain ? ink.paper : ink.strong);
