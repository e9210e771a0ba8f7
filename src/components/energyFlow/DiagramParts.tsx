import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { DiagramLine } from './diagramLines';
import { type EnergySource, strokeBgColor, strokeColor } from './energyColors';
import { FlowLine } from './FlowLine';
import type { FlowDirection } from './FlowLine.types';
import { powerStationIcon } from './powerStationIcon';

interface LineProps {
  line: DiagramLine;
  colorKey: EnergySource;
  direction: FlowDirection;
  offline: boolean;
  style: ViewStyle;
}

/** A line at its place in the diagram. */
export const Line = ({ line, colorKey, direction, offline, style }: LineProps) => (
  <View style={[styles.line, style]}>
    <FlowLine
      {...line}
      direction={direction}
      color={strokeColor(colorKey)}
      trackColor={strokeBgColor()}
      disabled={offline}
      roundTrack
    />
  </View>
);

/** The inverter in the middle of every diagram. */
export const Inverter = ({ top, offline }: { top: number; offline: boolean }) => (
  <View style={[styles.inverter, { top }]} aria-hidden>
    {offline ? powerStationIcon().inverterGray : powerStationIcon().inverterNode}
  </View>
);

const styles = StyleSheet.create({
  line: { position: 'absolute', pointerEvents: 'none' },
  inverter: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
});
