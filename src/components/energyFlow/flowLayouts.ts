import type { DiagramLine } from './diagramLines';
import type { FlowData, FlowNodeName } from './FlowData';
import type { FlowDirection } from './FlowLine.types';

export const AREA_HEIGHT = 242;

/** How far the nodes at the sides stand from the edge. */
const SIDE = 62;

/** The line from a node in a corner leaves it upright, or with `across` sideways. */
type Place = readonly [column: 'left' | 'centre' | 'right', y: number, across?: 'across'];

/** Where the centres of the nodes are. */
export interface FlowLayout {
  /** Of the whole diagram, if not as usual. */
  height?: number;
  inverterY: number;
  nodes: Partial<Record<FlowNodeName, Place>>;
}

const upper = { pvNode: ['left', 46], meterNode: ['right', 46] } as const;
const lower = { loadNode: ['right', 196], batteryNode: ['left', 196] } as const;
const above = { thirdNode: ['centre', 46] } as const;
const below = { chargePipeNode: ['centre', 196] } as const;

const layouts = {
  two: { inverterY: 121, nodes: { pvNode: ['left', 121], meterNode: ['right', 121] } },
  three: { inverterY: 66, nodes: { pvNode: ['left', 66], meterNode: ['right', 66], loadNode: ['centre', 176] } },
  four: { inverterY: 121, nodes: { ...upper, ...lower } },
  fourWithCharger: { inverterY: 121, nodes: { ...upper, loadNode: lower.loadNode, chargePipeNode: lower.batteryNode } },
  fiveWithProducer: { inverterY: 121, nodes: { ...upper, ...lower, ...above } },
  fiveWithCharger: { inverterY: 121, nodes: { ...upper, ...lower, ...below } },
  six: { inverterY: 121, nodes: { ...upper, ...lower, ...above, ...below } },
} satisfies Record<string, FlowLayout>;

/** The first row that fits: how many nodes there are, and one that is among them. */
const choices: readonly (readonly [count: number, member: FlowNodeName | undefined, layout: keyof typeof layouts])[] = [
  [2, undefined, 'two'],
  [3, undefined, 'three'],
  [4, 'batteryNode', 'four'],
  [4, 'chargePipeNode', 'fourWithCharger'],
  [5, 'thirdNode', 'fiveWithProducer'],
  [5, 'chargePipeNode', 'fiveWithCharger'],
  [6, undefined, 'six'],
];

export function layoutOf(names: readonly FlowNodeName[]): FlowLayout | undefined {
  const choice = choices.find(([count, member]) => names.length === count && (!member || names.includes(member)));
  return choice && layouts[choice[2]];
}

export const xOf = ([column]: Place, width: number) => ({ left: SIDE, centre: width / 2, right: width - SIDE })[column];

const BEND = 6;
const BEND_LENGTH = 9.42;
/** So far beside its middle the lines from the corners reach the inverter. */
const APART = 8;

/** The line from a node to the inverter, in the coordinates of the whole diagram. */
export function lineOf(
  place: Place,
  { inverterY, height = AREA_HEIGHT }: Omit<FlowLayout, 'nodes'>,
  width: number,
): DiagramLine {
  const box = { width, height };
  const [x, y, middle] = [xOf(place, width), place[1], width / 2];
  if (x === middle) return { ...box, path: `M${x},${y}V${inverterY}`, length: Math.abs(inverterY - y) };
  const across = Math.abs(middle - x);
  if (y === inverterY) return { ...box, path: `M${x},${y}H${middle}`, length: across };

  const [right, down] = [Math.sign(middle - x), Math.sign(inverterY - y)];
  if (place[2]) {
    const turn = middle - right * APART;
    const bend = `Q${turn},${y},${turn},${y + down * BEND}`;
    const length = across - APART + Math.abs(inverterY - y) - 2 * BEND + BEND_LENGTH;
    return { ...box, path: `M${x},${y}H${turn - right * BEND}${bend}V${inverterY}`, length };
  }
  const end = inverterY - down * APART;
  const bend = `Q${x},${end},${x + right * BEND},${end}`;
  const length = Math.abs(end - y) + across - 2 * BEND + BEND_LENGTH;
  return { ...box, path: `M${x},${y}V${end - down * BEND}${bend}H${middle}`, length };
}

const directions: Record<FlowNodeName, readonly [whenPositive: FlowDirection, whenNegative: FlowDirection]> = {
  pvNode: ['toCenter', 'stop'],
  meterNode: ['toSide', 'toCenter'],
  loadNode: ['toSide', 'stop'],
  batteryNode: ['toCenter', 'toSide'],
  thirdNode: ['toCenter', 'toSide'],
  chargePipeNode: ['toSide', 'stop'],
};

/** What a node told before doesn't count. */
export const isUnheard = ({ stationStatus, ...data }: FlowData, name: FlowNodeName): boolean =>
  stationStatus === 'OFFLINE' || data[name] === null;

export const isGrey = (data: FlowData, name: FlowNodeName): boolean => isUnheard(data, name) || !!data[name]?.isOff;

export function directionOf(data: FlowData, name: FlowNodeName): FlowDirection {
  const { originData: flow = 0, direction } = data[name] ?? {};
  if (isUnheard(data, name)) return 'stop';
  if (direction || !flow) return direction ?? 'stop';
  return directions[name][flow > 0 ? 0 : 1];
}
