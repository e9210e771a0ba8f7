import { memo } from 'react';
import { Line } from '@/components/energyFlow/DiagramParts';
import { lineFromAbove } from '@/components/energyFlow/diagramLines';
import { CornerTopology } from './CornerTopology';
import { flowDirections } from './flowRules';
import { ThirdNode } from './nodes';
import type { TopologyProps } from './TopologyProps';

/** A station with producers beside its inverters. */
export const FiveNodesTopology = memo(function FiveNodesTopology({ data, width }: TopologyProps) {
  const directions = flowDirections(data, 5);
  return (
    <>
      <Line
        line={lineFromAbove}
        colorKey="third"
        direction={directions.third}
        offline={data.status === 'OFFLINE'}
        style={{ top: 131.5, left: width / 2 - 1.5 }}
      />
      <CornerTopology data={data} width={width} directions={directions} />
      <ThirdNode data={data} style={{ top: 72, left: width / 2 - 35 }} origin={{ x: 0, y: -83.5 }} />
    </>
  );
});
