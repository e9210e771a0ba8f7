/*
 * Draws flow lines, battery bars and whole flow cards from fixed figures, one example per
 * direction, charge level or set of nodes. The cards share one set of power data and differ in the
 * nodes they list. The last card adds the offline status to the full set.
 */
import { BatteryBar } from '@/components/energyFlow/BatteryBar';
import { FlowCard } from '@/components/energyFlow/FlowCard';
import type { FlowData, FlowNodeName } from '@/components/energyFlow/FlowData';
import { FlowLine } from '@/components/energyFlow/FlowLine';
import type { FlowDirection } from '@/components/energyFlow/FlowLine.types';
import appTheme from '@/theme/appTheme';
import { Example, Examples } from '../Examples';

const directions: FlowDirection[] = ['toCenter', 'toSide', 'stop', ''];
/**
 * length has to follow path: 53 down, about 9.4 round the corner and 190 across make 252.4, given
 * as 253. The line ends at 197.5 by 60.5, inside the 200 by 62 area.
 */
const line = { width: 200, height: 62, path: 'M1.5,1.5v53c0,3.3,2.7,6,6,6h190', length: 253 };

/**
 * viewData is text without a sign, originData the signed number: '0.70' goes with -0.7. The empty
 * showNodeArr is replaced for each card.
 */
const flows: FlowData = {
  showNodeArr: [],
  soc: 64,
  showSocDesc: true,
  pvNode: { viewData: '3.20', originData: 3.2 },
  meterNode: { viewData: '0.70', originData: -0.7 },
  loadNode: { viewData: '4.10', originData: 4.1 },
  batteryNode: { viewData: '1.00', originData: -1 },
  thirdNode: { viewData: '1.20', originData: 1.2 },
  chargePipeNode: null,
};
/**
 * The example titles give only the count, so 4 and 5 occur twice; the keys join the names and stay
 * distinct. The offline card takes the last entry by its index, 6, so keep that in step when
 * adding a layout.
 */
const layouts: FlowNodeName[][] = [
  ['pvNode', 'meterNode'],
  ['pvNode', 'meterNode', 'loadNode'],
  ['pvNode', 'meterNode', 'loadNode', 'batteryNode'],
  ['pvNode', 'meterNode', 'loadNode', 'chargePipeNode'],
  ['pvNode', 'meterNode', 'loadNode', 'batteryNode', 'thirdNode'],
  ['pvNode', 'meterNode', 'loadNode', 'batteryNode', 'chargePipeNode'],
  ['pvNode', 'meterNode', 'loadNode', 'batteryNode', 'thirdNode', 'chargePipeNode'],
];

export const EnergyFlow = () => (
  <Examples>
    {directions.map((direction) => (
      <Example key={direction} title={`FlowLine "${direction}"`}>
        <FlowLine {...line} direction={direction} color={appTheme.buttonColor} roundTrack />
      </Example>
    ))}
    <Example title="FlowLine disabled">
      <FlowLine {...line} direction="toCenter" color={appTheme.buttonColor} disabled />
    </Example>
    {[null, 0, 3, 60, 100].map((soc) => (
      <Example key={soc} title={`BatteryBar ${soc}`}>
        <BatteryBar width={60} height={34} unknownWidth={48} soc={soc} colors={['#676CC4', '#D2625F']} />
      </Example>
    ))}
    {layouts.map((showNodeArr) => (
      <Example key={showNodeArr.join()} title={`FlowCard ${showNodeArr.length}`}>
        <FlowCard powerData={{ ...flows, showNodeArr }} />
      </Example>
    ))}
    <Example title="FlowCard offline">
      <FlowCard powerData={{ ...flows, showNodeArr: layouts[6], stationStatus: 'OFFLINE' }} />
    </Example>
  </Examples>
);
