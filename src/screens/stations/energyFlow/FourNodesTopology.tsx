import { memo } from 'react';
import { CornerTopology } from './CornerTopology';
import { flowDirections } from './flowRules';
import type { TopologyProps } from './TopologyProps';

/** A station with a battery. */
export const FourNodesTopology = memo((props: TopologyProps) => (
  <CornerTopology {...props} directions={flowDirections(props.data, 4)} />
));
