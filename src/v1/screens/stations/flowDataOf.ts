import type { FlowData, FlowNodeValue } from '@/components/energyFlow/FlowData';
import type { PowerFlowNodeV1, PowerFlowV1, StationDataV1 } from '@/v1/api/station';
import { OFFLINE, runTypes } from '@/v1/stations/stationCodes';

const keys = {
  pvNode: 'inputNode',
  meterNode: 'meterNode',
  loadNode: 'loadNode',
  batteryNode: 'batteryNode',
  thirdNode: 'thirdNode',
} as const;

type Name = keyof typeof keys;

const ofGrid: Name[] = ['pvNode', 'meterNode'];
const ofHouse: Name[] = [...ofGrid, 'loadNode'];
const ofStorage: Name[] = [...ofHouse, 'batteryNode'];

/** What stands around the inverter; nothing where the kind of station is not known. */
function namesOf(runType: number | undefined, nodes: PowerFlowV1): Name[] {
  switch (runType) {
    case runTypes.grid:
      return ofGrid;
    case runTypes.exportLimited:
      return ofHouse;
    case runTypes.storage:
    case runTypes.parallel:
    case runTypes.masterAndSlaves:
      return 'thirdNode' in nodes ? [...ofStorage, 'thirdNode'] : ofStorage;
    default:
      return [];
  }
}

/** The server's codes: 1 into the inverter, 2 out of it. The diagram counts as positive what producers give and others take. */
function signOf(name: Name, { flowDirection, working }: PowerFlowNodeV1): number {
  if (name === 'thirdNode') return working ? 1 : 0;
  if (flowDirection !== 1 && flowDirection !== 2) return 0;
  const isTaking = name === 'meterNode' || name === 'loadNode';
  return (flowDirection === 2) === isTaking ? 1 : -1;
}

function nodeOf(name: Name, node: PowerFlowNodeV1): FlowNodeValue | null {
  // The figures of a meter or another producer that has stopped would mislead.
  if (node.working === false && (name === 'meterNode' || name === 'thirdNode')) return null;
  const { currentData, currentDataUnit: unit = '' } = node;
  const isKnown = currentData !== null && currentData !== undefined && currentData !== '';
  return { viewData: isKnown ? String(currentData) : null, unit, originData: signOf(name, node) };
}

/** What flows in a station now, as its diagram draws it. */
export function flowDataOf({
  stationRunType: runType,
  stationRunStatus = OFFLINE,
  dataNodeMap,
  allIsKordametBattery: isCommonCharge = true,
}: StationDataV1): FlowData {
  const nodes = dataNodeMap ?? {};
  const names = namesOf(runType, nodes);
  const charge = nodes.batteryNode?.otherData;
  // Of several batteries it is a mean, which says nothing unless they are of one make.
  const hasCharge = (runType === runTypes.storage || isCommonCharge) && charge !== null && charge !== undefined;
  return {
    ...Object.fromEntries(names.map((name) => [name, nodeOf(name, nodes[keys[name]] ?? {})])),
    showNodeArr: names,
    stationStatus: stationRunStatus === OFFLINE ? 'OFFLINE' : '',
    soc: hasCharge ? Number(charge) : null,
    showSocDesc: isCommonCharge,
  };
}
