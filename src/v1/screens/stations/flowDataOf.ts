import type { FlowData, FlowNodeName, FlowNodeValue } from '@/components/energyFlow/FlowData';
import type { FlowLayout } from '@/components/energyFlow/flowLayouts';
import type { PowerFlowNodeV1, PowerFlowV1, StationDataV1 } from '@/v1/api/station';
import { OFFLINE, RUNNING, runTypes } from '@/v1/stations/stationCodes';

type Test = (node: PowerFlowNodeV1, status: number) => boolean;

interface Rule {
  /** Whether its picture has its colour. */
  isLit: Test;
  /** Whether its power is told, if not always. */
  isTold?: Test;
  /** Whether energy may run to it, if not always. */
  mayTake?: Test;
}

type Diagram = Partial<Record<FlowNodeName, Rule>>;

const keys: Partial<Record<FlowNodeName, keyof PowerFlowV1>> = {
  pvNode: 'inputNode',
  meterNode: 'meterNode',
  loadNode: 'loadNode',
  batteryNode: 'batteryNode',
  thirdNode: 'thirdNode',
};

const isHeard: Test = (_, status) => status !== OFFLINE;
const works: Test = ({ working }) => !!working;
const worksInRun: Test = (node, status) => status === RUNNING && works(node, status);
const never: Test = () => false;

const ofGrid: Diagram = {
  pvNode: { isLit: (node, status) => works(node, status) && isHeard(node, status), isTold: isHeard, mayTake: never },
  meterNode: { isLit: ({ working }, status) => status === RUNNING && working !== false },
};

const exportLimited: Diagram = {
  pvNode: { isLit: ({ currentData }) => !!Number(currentData), mayTake: never },
  meterNode: { isLit: worksInRun },
  loadNode: { isLit: isHeard },
};

const storage: Diagram = {
  pvNode: { isLit: isHeard, mayTake: never },
  // The figures of a meter that has stopped would mislead.
  meterNode: { isLit: worksInRun, isTold: works, mayTake: works },
  loadNode: { isLit: isHeard },
  batteryNode: { isLit: works },
};

const withProducer: Diagram = {
  ...storage,
  thirdNode: { isLit: (node, status) => isHeard(node, status) && node.working !== false },
};

function diagramOf(runType: StationDataV1['stationRunType'], nodes: PowerFlowV1): Diagram {
  switch (runType) {
    case runTypes.grid:
      return ofGrid;
    case runTypes.exportLimited:
      return exportLimited;
    case runTypes.storage:
    case runTypes.parallel:
    case runTypes.masterAndSlaves:
      return 'thirdNode' in nodes ? withProducer : storage;
    default:
      return {};
  }
}

const cross = { batteryNode: ['left', 150], meterNode: ['right', 150], loadNode: ['centre', 260] } as const;

/** With storage the nodes stand crosswise; another producer shares the upper side with the panels. */
export function placesOf({ showNodeArr: names }: FlowData): FlowLayout | undefined {
  if (!names.includes('batteryNode')) return undefined;
  const above: FlowLayout['nodes'] = names.includes('thirdNode')
    ? { pvNode: ['left', 40, 'across'], thirdNode: ['right', 40, 'across'] }
    : { pvNode: ['centre', 40] };
  return { height: 300, inverterY: 150, nodes: { ...above, ...cross } };
}

/** The server's codes: 1 into the inverter, 2 out of it. Another producer has none. */
function directionOf(name: string, node: PowerFlowNodeV1, { mayTake }: Rule, status: number) {
  if (name === 'thirdNode') return node.working ? 'toCenter' : 'stop';
  if (node.flowDirection === 1) return 'toCenter';
  return node.flowDirection === 2 && (mayTake?.(node, status) ?? true) ? 'toSide' : 'stop';
}

function nodeOf(name: string, node: PowerFlowNodeV1, rule: Rule, status: number): FlowNodeValue {
  const { currentData, currentDataUnit: unit = '' } = node;
  const direction = directionOf(name, node, rule, status);
  const isTaking = name === 'meterNode' || name === 'loadNode';
  return {
    viewData: (rule.isTold?.(node, status) ?? true) ? String(currentData ?? '') || '--' : null,
    unit,
    originData: direction === 'stop' ? 0 : (direction === 'toSide') === isTaking ? 1 : -1,
    direction,
    isOff: !rule.isLit(node, status),
  };
}

/** What flows in a station now, as its diagram draws it; no nodes where the kind of station is not known. */
export function flowDataOf({
  stationRunType: runType,
  stationRunStatus: status = OFFLINE,
  dataNodeMap,
  allIsKordametBattery: isCommonCharge = true,
}: StationDataV1): FlowData {
  const nodes = dataNodeMap ?? {};
  const rules = Object.entries(diagramOf(runType, nodes)) as [FlowNodeName, Rule][];
  const charge = Number.parseFloat(String(nodes.batteryNode?.otherData));
  // Of several batteries it is a mean, which says nothing unless they are of one make.
  const hasCharge = (runType === runTypes.storage || isCommonCharge) && Number.isFinite(charge);
  return {
    ...Object.fromEntries(rules.map(([name, rule]) => [name, nodeOf(name, nodes[keys[name]!] ?? {}, rule, status)])),
    showNodeArr: rules.map(([name]) => name),
    isInverterOff: status === OFFLINE,
    onlyShown: runType === runTypes.grid ? 'pvNode' : undefined,
    soc: hasCharge ? charge : null,
    showSocDesc: isCommonCharge,
  };
}
