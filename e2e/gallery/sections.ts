/*
 * Ties each name usable in the address to the component that draws its page. Gallery looks a page
 * up here by name, and its list takes the keys in the order written, so moving an entry moves its
 * link. The keys go into the link as they stand, without encoding, so they should stay plain
 * letters. Pages come in by static import, so an error thrown while one page module loads can keep
 * the whole gallery from starting. The satisfies check demands a component for each entry yet
 * keeps the exact keys, which a plain Record annotation would widen to string.
 */
import type { ComponentType } from 'react';
import { Buttons } from './sections/Buttons';
import { Cards } from './sections/Cards';
import { Charts } from './sections/Charts';
import { Containers } from './sections/Containers';
import { DeviceLink } from './sections/DeviceLink';
import { DeviceFinder, DeviceScanner } from './sections/Devices';
import { Dialogs } from './sections/Dialogs';
import { EnergyFlow } from './sections/EnergyFlow';
import { Filters, HistoryHead, HistoryHeadTurned, LinkLost } from './sections/Filters';
import { Firmware } from './sections/Firmware';
import { Forms } from './sections/Forms';
import { AppIcons, CustomIcons, LegacyIcons, SvgIcons, WeatherIcons } from './sections/Icons';
import {
  LegacyAccount,
  LegacyEmptyList,
  LegacyForm,
  LegacyList,
  LegacyNotices,
  LegacyQuestions,
  LegacyResult,
} from './sections/Legacy';
import { LegacyDocument, LegacyInputs, LegacyPlatform, LegacyTour, LegacyValidators } from './sections/LegacyExtras';
import { EmptyList, Lists, LongList } from './sections/Lists';
import { Pages } from './sections/Pages';
import { Pickers } from './sections/Pickers';
import { Rows } from './sections/Rows';
import { SettingRows, SettingSheets, SettingTimes } from './sections/Settings';
import { Sheets } from './sections/Sheets';
import { StationFigures, StationFlows, StationPictures } from './sections/Stations';
import { Trees } from './sections/Trees';

/** Name in the address -> page of examples. */
export const sections = {
  buttons: Buttons,
  rows: Rows,
  containers: Containers,
  cards: Cards,
  sheets: Sheets,
  dialogs: Dialogs,
  pickers: Pickers,
  forms: Forms,
  settingRows: SettingRows,
  settingSheets: SettingSheets,
  settingTimes: SettingTimes,
  filters: Filters,
  historyHead: HistoryHead,
  historyHeadTurned: HistoryHeadTurned,
  linkLost: LinkLost,
  lists: Lists,
  emptyList: EmptyList,
  longList: LongList,
  legacyQuestions: LegacyQuestions,
  legacyForm: LegacyForm,
  legacyNotices: LegacyNotices,
  legacyAccount: LegacyAccount,
  legacyResult: LegacyResult,
  legacyList: LegacyList,
  legacyEmptyList: LegacyEmptyList,
  legacyInputs: LegacyInputs,
  legacyValidators: LegacyValidators,
  legacyTour: LegacyTour,
  legacyPlatform: LegacyPlatform,
  legacyDocument: LegacyDocument,
  trees: Trees,
  pages: Pages,
  energyFlow: EnergyFlow,
  stationFlows: StationFlows,
  stationFigures: StationFigures,
  stationPictures: StationPictures,
  charts: Charts,
  deviceLink: DeviceLink,
  deviceFinder: DeviceFinder,
  deviceScanner: DeviceScanner,
  firmware: Firmware,
  customIcons: CustomIcons,
  appIcons: AppIcons,
  legacyIcons: LegacyIcons,
  svgIcons: SvgIcons,
  weatherIcons: WeatherIcons,
} satisfies Record<string, ComponentType>;

/**
 * Follows the keys above, so a new page needs no second entry here. It holds at compile time only:
 * an address is free text, and code that casts to this type must still expect undefined, as for a
 * name like 'foo'.
 */
export type SectionName = keyof typeof sections;
