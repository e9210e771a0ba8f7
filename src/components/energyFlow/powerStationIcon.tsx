/*
 * Draws the icons once, when the module loads, and hands out the same record of elements on every
 * call. The source colours come from strokeColor, which answers with a single colour where
 * diagrams are plain, so an edition's choice is settled before the first call and later renders
 * reuse the elements.
 */
import type { ReactElement } from 'react';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';
import { strokeColor } from './energyColors';
import {
  BatteryPicture,
  GeneratorPicture,
  HousePicture,
  InverterPicture,
  PanelPicture,
  PylonPicture,
} from './NodePictures';
import { RowPicture } from './RowPicture';

/**
 * The same in every edition. The grey battery uses it for shell and charge alike.
 */
const grey = '#B4B8C2';
const isPlain = has('oneColorDiagrams');
// The line's light blue is too pale for a drawing.
const panelColor = isPlain ? strokeColor('pv') : mix(strokeColor('pv'), '#0a5c9c', 0.4);
/**
 * Without an argument strokeColor falls back to 'pv', which makes no difference here because the
 * plain edition has one colour for all sources. There the shell is mixed with black; otherwise the
 * battery's own green is mixed with the paper colour.
 */
const shellColor = isPlain ? mix(strokeColor(), '#000000', 0.45) : mix(strokeColor('batter'), ink.paper, 0.7);
/**
 * Spread into the four coloured battery drawings, so that empty and full, normal and big differ
 * only in `isFull` and `size`.
 */
const battery = { color: strokeColor('batter'), shellColor };

/**
 * `satisfies` checks that each value is an element but keeps the exact keys in the type, so a
 * misspelt key fails to compile where it is read. The inverter takes the theme's button colour, as
 * it is no energy source.
 */
const icons = {
  inverterNode: <InverterPicture color={appTheme.buttonColor} />,
  inverterGray: <InverterPicture color={grey} />,

  pvNode: <PanelPicture color={panelColor} />,
  pvGray: <PanelPicture color={grey} />,
  pvNodeBig: <PanelPicture color={panelColor} size={64} />,

  meterNode: <PylonPicture color={strokeColor('meter')} />,
  meterGray: <PylonPicture color={grey} />,
  meterNodeBig: <PylonPicture color={strokeColor('meter')} size={64} />,

  batteryNode_0: <BatteryPicture {...battery} />,
  batteryNode_100: <BatteryPicture {...battery} isFull />,
  betteryGray: <BatteryPicture color={grey} shellColor={grey} />,
  batteryNode_0_big: <BatteryPicture {...battery} size={64} />,
  batteryNode_100_big: <BatteryPicture {...battery} isFull size={64} />,

  loadNode: <HousePicture color={strokeColor('load')} />,
  loadGray: <HousePicture color={grey} />,
  chargeNode: <RowPicture icon="icon_app_EVcharger_74" color={strokeColor('load')} />,
  general_consumption: <RowPicture icon="icon_app_station-consumption_20" color={strokeColor('load')} />,
  loadNodeTotal: <RowPicture icon="icon_app_bulk_24" color={strokeColor('load')} />,

  thirdNode: <GeneratorPicture color={strokeColor('third')} />,
  thirdGray: <GeneratorPicture color={grey} />,
  diesel_generator: <RowPicture icon="a-icon_app_Dieselgenerator_74" color={strokeColor('third')} />,
  third_Tarty_prodution: <RowPicture icon="a-icon_app_station-particularpurpose_20" color={strokeColor('third')} />,
  thirdNodeTotal: <RowPicture icon="icon_app_bulk_24" color={strokeColor('third')} />,
} satisfies Record<string, ReactElement>;

/** The drawings of the energy-flow diagram in the colours of this edition. */
export const powerStationIcon = () => icons;
