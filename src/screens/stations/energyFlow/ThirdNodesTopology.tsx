import { memo } from 'react';
import { Inverter, Line } from '@/components/energyFlow/DiagramParts';
import { cornerLine, lineFromBelow } from '@/components/energyFlow/diagramLines';
import { flowDirections } from './flowRules';
import { LoadNode, MeterNode, PvNode } from './nodes';
import { sideSpace } from './sideSpace';
import type { TopologyProps } from './TopologyProps';

/** A station of panels, grid and load. */
export const ThirdNodesTopology = memo(function ThirdNodesTopology({ data, width }: TopologyProps) {
  const offline = data.status === 'OFFLINE';
  const directions = flowDirections(data, 3);
  const space = sideSpace(width);
  const lineWidth = width / 2 - space - 89;
  const aside = lineWidth + 35;
  const side = 22 + space;
  const lineSide = side + 33.5;
  const middle = { left: width / 2 - 1.5 };

  return (
    <>
      <Line
        line={cornerLine(lineWidth, 33, 'left')}
        colorKey="pv"
        direction={directions.pv}
        offline={offline}
        style={{ top: 145.5, left: lineSide }}
      />
      <Line
        line={cornerLine(lineWidth, 33, 'right')}
        colorKey="meter"
        direction={directions.meter}
        offline={offline}
        style={{ top: 145.5, right: lineSide }}
      />
      <Line
        line={lineFromBelow}
        colorKey="load"
        direction={directions.load}
        offline={offline}
        style={{ bottom: 93, ...middle }}
      />
      <Inverter top={155} offline={offline} />
      <PvNode data={data} style={{ top: 86, left: side }} origin={{ x: -aside, y: -74 }} />
      <MeterNode data={data} style={{ top: 86, right: side }} origin={{ x: aside, y: -74 }} />
      <LoadNode data={data} style={{ bottom: 30, left: width / 2 - 35 }} origin={{ x: 0, y: 110 }} />
    </>
  );
});
