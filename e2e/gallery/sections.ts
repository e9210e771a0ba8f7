import type { ComponentType } from 'react';
import { Buttons } from './sections/Buttons';
import { Containers } from './sections/Containers';
import { EnergyFlow } from './sections/EnergyFlow';
import { AppIcons, CustomIcons, SvgIcons, WeatherIcons } from './sections/Icons';
import { Pages } from './sections/Pages';
import { Rows } from './sections/Rows';
import { Sheets } from './sections/Sheets';

/** Name in the address -> page of examples. */
export const sections = {
  buttons: Buttons,
  rows: Rows,
  containers: Containers,
  sheets: Sheets,
  pages: Pages,
  energyFlow: EnergyFlow,
  customIcons: CustomIcons,
  appIcons: AppIcons,
  svgIcons: SvgIcons,
  weatherIcons: WeatherIcons,
} satisfies Record<string, ComponentType>;

export type SectionName = keyof typeof sections;
