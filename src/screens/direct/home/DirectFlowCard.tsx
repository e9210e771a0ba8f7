import { memo, useState } from 'react';
import { View } from 'react-native';
import { FlowLine } from '@/components/energyFlow/FlowLine';
import { Card } from '@/components/kit/Card';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import type { DirectFlowData, FlowNodeName } from './DirectFlowData';
import { DirectFlowNode, InverterNode } from './DirectFlowNode';
import { strokeColor } from './directFlowTheme';
import { AREA_HEIGHT, directionOf, isGrey, layoutOf, lineOf, xOf } from './flowLayouts';

const hills = [
  { d: 'M0 40Q90 0 180 34T343 20V85H0Z', fill: strokeColor(), opacity: 0.05 },
  { d: 'M0 62Q110 34 200 60T343 50V85H0Z', fill: strokeColor(), opacity: 0.05 },
];

/** What flows where at one inverter, now. */
export const DirectFlowCard = memo(function DirectFlowCard({ powerData }: { powerData: DirectFlowData }) {
  const [width, setWidth] = useState(0);
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content}>
      <Drawing width={343} height={85} paths={hills} fit="none" style={styles.hills} />
      <View style={styles.area} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && <Diagram data={powerData} width={width} />}
      </View>
    </Card>
  );
});

function Diagram({ data, width }: { data: DirectFlowData; width: number }) {
  const layout = layoutOf(data.showNodeArr);
  if (!layout) return null;
  const { inverterY, nodes } = layout;
  const places = Object.entries(nodes) as [FlowNodeName, (typeof nodes)['pvNode'] & {}][];
  return (
    <>
      {places.map(([name, place]) => (
        <View key={name} style={styles.line}>
          <FlowLine
            {...lineOf(place, inverterY, width)}
            direction={directionOf(data, name)}
            color={strokeColor()}
            disabled={isGrey(data, name)}
          />
        </View>
      ))}
      {places.map(([name, place]) => (
        <DirectFlowNode key={name} name={name} data={data} x={xOf(place, width)} y={place[1]} />
      ))}
      <InverterNode x={width / 2} y={inverterY} isOff={places.every(([name]) => isGrey(data, name))} />
    </>
  );
}

const styles = myStyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  content: { padding: 0, overflow: 'hidden' },
  hills: { position: 'absolute', left: 0, bottom: 0, width: '100%', height: 85 },
  // On a wide screen the nodes stay together.
  area: { width: '100%', maxWidth: 480, height: AREA_HEIGHT, alignSelf: 'center' },
  line: { position: 'absolute', pointerEvents: 'none' },
});
