import { Inverter, Line } from '@/components/energyFlow/DiagramParts';
import { cornerLine } from '@/components/energyFlow/diagramLines';
import type { FlowDirections } from './flowRules';
import { BatteryNode, LoadNode, MeterNode, PvNode } from './nodes';
import { sideSpace } from './sideSpace';
import type { TopologyProps } from './TopologyProps';

const sources = [
  { colorKey: 'pv', side: 'left', isBelow: false },
  { colorKey: 'meter', side: 'right', isBelow: false },
  { colorKey: 'batter', side: 'left', isBelow: true },
  { colorKey: 'load', side: 'right', isBelow: true },
] as const;

/** The inverter with a node in each corner. */
export function CornerTopology({ data, width, directions }: TopologyProps & { directions: FlowDirections }) {
  const offline = data.status === 'OFFLINE';
  const space = sideSpace(width);
  const lineWidth = width / 2 - space - 83;
  const aside = lineWidth + 32;
  const side = 16 + space;

  return (
    <>
      {sources.map(({ colorKey, side: edge, isBelow }) => (
        <Line
          key={colorKey}
          line={cornerLine(lineWidth, 53, edge, isBelow)}
          colorKey={colorKey}
          direction={directions[colorKey]}
          offline={offline}
          style={{ [isBelow ? 'bottom' : 'top']: isBelow ? 83.5 : 131.5, [edge]: side + 33.5 }}
        />
      ))}
      <Inverter top={170} offline={offline} />
      <PvNode data={data} style={{ top: 72, left: side }} origin={{ x: -aside, y: -83.5 }} />
      <MeterNode data={data} style={{ top: 72, right: side }} origin={{ x: aside, y: -83.5 }} />
      <BatteryNode data={data} style={{ bottom: 20, left: side }} origin={{ x: -aside, y: 112.5 }} />
      <LoadNode data={data} style={{ bottom: 20, right: side }} origin={{ x: aside, y: 112.5 }} />
    </>
  );
}
