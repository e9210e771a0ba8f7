import { memo, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import { FlowCardNode, InverterNode } from './FlowCardNode';
import type { FlowColors, FlowData, FlowNodeName } from './FlowData';
import { FlowLine } from './FlowLine';
import { strokeColor } from './flowCardPictures';
import { AREA_HEIGHT, directionOf, type FlowLayout, isGrey, isUnheard, layoutOf, lineOf, xOf } from './flowLayouts';

const hills = (fill: string) => [
  { d: 'M0 40Q90 0 180 34T343 20V85H0Z', fill, opacity: 0.05 },
  { d: 'M0 62Q110 34 200 60T343 50V85H0Z', fill, opacity: 0.05 },
];

interface DiagramProps {
  powerData: FlowData;
  colors?: FlowColors;
  /** If not the usual one for these nodes. */
  layout?: FlowLayout;
}

/** What flows where around an inverter, now. */
export const FlowCard = memo(function FlowCard({
  children,
  layout,
  ...diagram
}: DiagramProps & {
  /** Stands under the diagram. */
  children?: ReactNode;
}) {
  const [width, setWidth] = useState(0);
  const places = layout ?? layoutOf(diagram.powerData.showNodeArr);
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content}>
      <Drawing
        width={343}
        height={85}
        paths={hills(diagram.colors?.inverterNode ?? strokeColor())}
        fit="none"
        style={styles.hills}
      />
      <View
        style={[styles.area, { height: places?.height ?? AREA_HEIGHT }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && places && <Diagram {...diagram} layout={places} width={width} />}
      </View>
      {children}
    </Card>
  );
});

function Diagram({
  powerData: data,
  colors = {},
  layout,
  width,
}: DiagramProps & { layout: FlowLayout; width: number }) {
  const { inverterY, nodes } = layout;
  const places = Object.entries(nodes) as [FlowNodeName, (typeof nodes)['pvNode'] & {}][];
  return (
    <>
      {places.map(([name, place]) => (
        <View key={name} style={styles.line}>
          <FlowLine
            {...lineOf(place, layout, width)}
            direction={directionOf(data, name)}
            color={colors[name] ?? strokeColor()}
            disabled={isUnheard(data, name)}
          />
        </View>
      ))}
      {places.map(([name, place]) => (
        <FlowCardNode key={name} name={name} data={data} color={colors[name]} x={xOf(place, width)} y={place[1]} />
      ))}
      <InverterNode
        x={width / 2}
        y={inverterY}
        color={colors.inverterNode}
        isOff={data.isInverterOff ?? places.every(([name]) => isGrey(data, name))}
        value={data.onlyShown && data[data.onlyShown]}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  content: { padding: 0, overflow: 'hidden' },
  hills: { position: 'absolute', left: 0, bottom: 0, width: '100%', height: 85 },
  // On a wide screen the nodes stay together.
  area: { width: '100%', maxWidth: 480, alignSelf: 'center' },
  line: { position: 'absolute', pointerEvents: 'none' },
});
