import { BatteryBar } from '@/components/energyFlow/BatteryBar';
import { FlowLine } from '@/components/energyFlow/FlowLine';
import type { FlowDirection } from '@/components/energyFlow/FlowLine.types';
import appTheme from '@/theme/appTheme';
import { Example, Examples } from '../Examples';

const directions: FlowDirection[] = ['toCenter', 'toSide', 'stop', ''];
const line = { width: 200, height: 62, path: 'M1.5,1.5v53c0,3.3,2.7,6,6,6h190', length: 253 };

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
  </Examples>
);
