import type { SingleStationData } from '@/api/stationApi';
import type { FlowDirection } from '@/components/energyFlow/FlowLine.types';

type Power = 'pvPower' | 'meterPower' | 'batteryPower' | 'totalThirdPowerGeneration' | 'totalLoadPower';

/** Number of nodes around the inverter. */
export type DiagramSize = 3 | 4 | 5;

export interface FlowDirections {
  pv: FlowDirection;
  meter: FlowDirection;
  batter: FlowDirection;
  third: FlowDirection;
  load: FlowDirection;
}

const powers: Power[] = ['pvPower', 'meterPower', 'batteryPower', 'totalThirdPowerGeneration', 'totalLoadPower'];

/** A text of null tells that the station has no such node; an absent one does not. */
export function diagramSize(data: SingleStationData): DiagramSize {
  if (powers.every((power) => !data[`${power}Str`])) return 4;
  if (data.totalThirdPowerGenerationStr !== null) return 5;
  return data.batteryPowerStr === null ? 3 : 4;
}

/** Which way the energy runs on each line. A line whose figure is missing rests. */
export function flowDirections(data: SingleStationData, size: DiagramSize): FlowDirections {
  // The large diagram goes by the numbers alone: a station of several producers may lack some of the texts.
  const isKnown = (power: Power) => Number.isFinite(data[power]) && (size === 5 || Boolean(data[`${power}Str`]));

  const direction = (power: Power, whenPositive: FlowDirection, whenNegative: FlowDirection): FlowDirection => {
    const value = data[power];
    if (data.status === 'OFFLINE' || !isKnown(power) || !value) return 'stop';
    return value > 0 ? whenPositive : whenNegative;
  };

  const pv = direction('pvPower', 'toCenter', 'stop');
  // Without a meter and a figure for the load, what the panels give can only go to the grid.
  const goesToGrid = size === 3 && pv === 'toCenter' && !isKnown('meterPower') && !isKnown('totalLoadPower');
  return {
    pv,
    meter: goesToGrid ? 'toSide' : direction('meterPower', 'toSide', 'toCenter'),
    batter: direction('batteryPower', 'toCenter', 'toSide'),
    third: direction('totalThirdPowerGeneration', 'toCenter', 'toSide'),
    load: direction('totalLoadPower', 'toSide', 'toCenter'),
  };
}

/** Whether a battery shows the sign for charging. */
export const isCharging = (power: number | null, soc: number | null): boolean => (power ?? 0) < 0 && (soc ?? 0) < 100;
