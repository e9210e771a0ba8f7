import type { FlowDirection } from './FlowLine.types';

export type FlowNodeName = 'pvNode' | 'meterNode' | 'loadNode' | 'batteryNode' | 'thirdNode' | 'chargePipeNode';

/** Colours of nodes and their lines, where they are not all in the edition's. */
export type FlowColors = Partial<Record<FlowNodeName | 'inverterNode', string>>;

export interface FlowNodeValue {
  /** The power in kW, without a sign; nothing is shown for null. */
  viewData: string | null;
  /** Of `viewData`, if not kW. */
  unit?: string;
  /** Its sign tells the direction: positive is what panels produce, the grid takes, a battery gives or a load uses. */
  originData: number;
  /** Where its energy runs, if the sign doesn't tell. */
  direction?: FlowDirection;
  /** Its picture is grey, whatever it tells. */
  isOff?: boolean;
}

/** What the energy-flow diagram of one inverter shows. A node that is null is there, but tells nothing. */
export interface FlowData extends Partial<Record<FlowNodeName, FlowNodeValue | null>> {
  showNodeArr: readonly FlowNodeName[];
  /** "OFFLINE" draws everything grey. */
  stationStatus?: string;
  /** The inverter is grey; if not told, whenever all around it are. */
  isInverterOff?: boolean;
  /** Its power stands under the inverter, and no other one is shown. */
  onlyShown?: FlowNodeName;
  /** State of charge in percent. */
  soc: number | null;
  /** Whether a press on the battery explains its percentage. */
  showSocDesc?: boolean;
  /** In place of the usual explanation. */
  socDesc?: string;
}
